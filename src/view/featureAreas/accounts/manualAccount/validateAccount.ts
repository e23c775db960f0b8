import type {TypedBankAccount} from '#/api/bankAccounts';
import {ACCOUNT_NUMBER_MAX_LENGTH, ACCOUNT_NUMBER_MIN_LENGTH} from '#/constants/payments';
import {copy} from '#/copy/copy';

export type AccountValues = Required<TypedBankAccount>;

interface AccountRules {
  /** Whether the back-end wants to know the bank and the kind of account too. */
  needsBank: boolean;
  /** Those that the linked accounts have already. */
  takenNicknames: readonly (string | null | undefined)[];
}

const texts = copy.validation;
const ACCOUNT_NUMBER = new RegExp(`^\\d{${ACCOUNT_NUMBER_MIN_LENGTH},${ACCOUNT_NUMBER_MAX_LENGTH}}$`);

/** What is wrong with an account as typed in, in the order in which the fields stand: the form shows the first error. */
export function validateAccount(
  {
    accountNumber,
    bankAccountType,
    confirmAccountNumber,
    institutionName,
    nickname,
    ownerName,
    routingNumber,
  }: AccountValues,
  {needsBank, takenNicknames}: AccountRules,
): Partial<Record<keyof AccountValues, string>> {
  const isTaken = nickname !== '' && takenNicknames.includes(nickname);
  return {
    ...(!ownerName.trim() && {ownerName: texts.allFieldsRequired}),
    ...(!/^\d{9}$/.test(routingNumber) && {routingNumber: texts.routingNumber}),
    ...(!ACCOUNT_NUMBER.test(accountNumber) && {accountNumber: texts.accountNumber}),
    ...(confirmAccountNumber !== accountNumber && {confirmAccountNumber: texts.unmatchingAccountNumbers}),
    ...(isTaken && {nickname: texts.existingNickname}),
    ...(needsBank && !institutionName.trim() && {institutionName: texts.institutionName}),
    ...(needsBank && !bankAccountType && {bankAccountType: texts.bankAccountType}),
  };
}
