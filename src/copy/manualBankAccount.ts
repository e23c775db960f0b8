import type {ReactNode} from 'react';
import {richText} from './richText';

/** Adding a bank account by its numbers, and the documents that prove whose it is. */
export const manualBankAccountTexts = {
  bankAccountVerificationErrors: {
    accountCannotBeUsed: (helpLink: ReactNode) =>
      richText('This account cannot be used to make payments. ', helpLink, '.'),
    accountClosed: 'This account cannot be added because it is closed.',
    accountFrozen: 'Account cannot be added because it is frozen. Please unfreeze the account and try again.',
    alreadyTried: "You've tried this account and it can't be added.",
    existingAccount: "You've already added this account.",
    genericError: (supportLink: ReactNode) =>
      richText("There's an issue with this account. Please ", supportLink, '.'),
    insufficientFunds: 'Account does not have enough money in it to be added right now.',
    invalidAccountNumber: 'Routing and/or account number is incorrect.',
    invalidAccountNumberFormat: 'Account number entered incorrectly.',
    invalidRoutingNumber: 'Routing number is not valid.',
    prepaidDebit: 'Prepaid debit accounts cannot be used for payments.',
    tooManyRequests: "You've tried too many times. Please try again in an hour.",
  },
  camera: {
    permissionNeeded: 'You need to allow camera permissions to use the camera!',
    retake: 'Retake',
    switchCamera: 'Switch camera',
    takePicture: 'Take a picture',
    usePhoto: 'Use photo',
  },
  documentPreview: {
    instructions: 'Please make sure your account information and name are visible.',
    looksGood: 'Looks good!',
    title: 'Document Preview',
    uploading: 'Uploading',
  },
  manuallyAddAccount: {
    accountNumber: 'Account number',
    accountOwnerName: 'Account owner name',
    accountType: 'Account type',
    checking: 'Checking',
    confirmAccountNumber: 'Confirm account number',
    contactSupport: 'contact support',
    disclosurev2: 'The account must be held with a US institution. You must be an authorized user.',
    explanation: 'Manually added accounts can only be used to make payments.',
    findInfov2: 'Where can I find my bank account info?',
    header: 'Enter your account details',
    helpAccountNumber: 'Unique account number is on the right.',
    helpBody: "These numbers are found along the bottom of your bank's check.",
    helpHeader: 'Account and routing numbers',
    helpRoutingNumber: 'Routing number is the 9 digit number on the left.',
    institutionNamev2: 'Bank name',
    learnMore: 'Learn more',
    nicknameDuplicateError:
      'You already have an account with the same nickname. Please choose another nickname.',
    nicknameHeader: 'Nickname for this account',
    notConfirmed: "We couldn't confirm your bank account. Please try again.",
    routingNumberv2: 'Routing number',
    savings: 'Savings',

    // No page shows these now.
    disclosure:
      'You must be an authorized user of this account. Only U.S. depository institutions are currently supported.',
    findInfo: 'Where do I find this?',
    firstName: 'First name',
    institutionName: 'Institution name',
    lastName: 'Last name',
    routingNumber: 'Routing number (9 digits)',
  },
  verificationRequired: {
    cancel: 'Cancel',
    chooseFileManually: 'choose a file manually',
    chooseFromLibrary: 'Choose from Library',
    dragAFileOr: 'Drop a file here to upload or ',
    fileTooLarge: 'This file is too large. Please choose a smaller one.',
    great: 'Great',
    instructions: (accountName: ReactNode) =>
      richText(
        'Upload an image of a voided check or statement from your ',
        accountName,
        ' account. Please make sure the account information and name are visible.',
      ),
    notConfirmed: "We couldn't confirm your document. Please try again.",
    photosPermissionNeeded: 'You need to allow camera roll permissions to upload documents!',
    removeFile: 'Remove file',
    takePhoto: 'Take Photo',
    tapToUploadDocument: 'Tap to upload document',
    uploadDocument: 'Upload document',
    uploadSucceededInstructions: 'We’ll send you an email update in the next 2 business days.',
    uploadSucceededTitle: 'We’ve got your document!',
    verificationRequired: 'Verification required',
    wrongKindOfFile: 'We can’t take this kind of file. Please choose a picture or a PDF.',
  },

  // No page shows these now.
  linkAccountManuallySubtitle: 'Use your account and routing numbers',
  linkAccountManuallyTitle: 'Add account manually',
} as const;
