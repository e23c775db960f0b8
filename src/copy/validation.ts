import {ACCOUNT_NUMBER_MAX_LENGTH, ACCOUNT_NUMBER_MIN_LENGTH} from '#/constants/payments';
import {MAX_PHONE_LENGTH} from '#/constants/signIn';

/** What form validation shows under a field. */
export const validationTexts = {
  validation: {
    accountNumber: `Your account number must be between ${ACCOUNT_NUMBER_MIN_LENGTH} and ${ACCOUNT_NUMBER_MAX_LENGTH} digits`,
    address: 'Address cannot include special characters',
    allFieldsRequired: 'All fields are required',
    bankAccountType: 'Choose an account type to continue',
    emailMatch: 'Emails must match',
    existingNickname: 'You already have an account with the same nickname. Please choose another nickname.',
    institutionName: 'Enter bank name to continue',
    length: (count: number, unit = 'character') => `Must be ${count} ${unit}${count > 1 ? 's' : ''}.`,
    minLength: (count: number, unit = 'character') =>
      `Must be at least ${count} ${unit}${count > 1 ? 's' : ''}.`,
    oneDigit: 'Must contain one number',
    passwordMatch: 'Passwords must match',
    poBox: 'May not be a PO Box',
    requiredWithPrefix: (label: string) => `${label} required`,
    routingNumber: 'Routing number must be 9 digits',
    unmatchingAccountNumbers: "Account numbers don't match.",
    zipCode: 'Zip code must be 5 digits',

    // No page shows these now.
    digits: 'Must be all numbers.',
    phone: (count = MAX_PHONE_LENGTH) => `Must be a valid phone number (${count} numbers long)`,
  },
} as const;
