import type {ReactNode} from 'react';
import {richText} from './richText';

/** Linking bank accounts and managing the linked ones. */
export const linkedAccountTexts = {
  addAccount: 'Add an account',
  addBankAccountSuccess: 'Your bank account has been added.',
  addConnectionSuccess: 'Your bank accounts have been added',
  addingAccount: 'Adding your account...',
  aggregatorConnectionError: "Sorry, we can't connect. Please try another account.",
  aggregatorLoadTimeout: "Sorry, that didn't work. Please try again.",
  /** Linked twice, its money would count twice. */
  connectionNotConfirmed: "We couldn't confirm your bank. Please check your accounts before you try again.",
  manuallyAddedAccounts: 'Manually Added Accounts',
  manuallyAddedAccountsError: 'We were not able to get your manually added accounts.',
  removeAccount: 'Remove this account',

  accountManagement: {
    confirmationUnhidden: 'Your account(s) are now visible',
    confirmationUpdated: 'Your account has been updated',
    deleteBankAccountConfirmation: {
      body: (institutionName: string) =>
        `By removing ${institutionName} you will no longer be able to make payments from this account. You can always add it again using the ‘Add another account’ option.`,
      cta: 'Yes, remove this account',
      header: 'Are you sure you want to remove this account?',
    },
    deleteBankAccountNotification: 'Your account is now removed',
    deleteConnectionConfirmation: {
      /** The list of the connection's accounts follows it. */
      body: (institutionName: string) =>
        `If you remove ${institutionName}, you will not be able to view or pay from the following accounts:`,
      cta: 'Yes, remove these accounts',
      header: (institutionName: string) => `Are you sure you want to remove ${institutionName}?`,
    },
    deleteConnectionNotification: 'Your accounts are now removed',
    disconnectAutopay: {
      bodyHide:
        'This account is currently being used with AutoPay. If you’d like to hide it, please turn off AutoPay.',
      bodyRemove:
        'This account is currently being used with AutoPay. If you’d like to remove it, please turn off AutoPay.',
      header: 'This account is connected to AutoPay',
    },
    disconnectConnectedPayment: {
      bodyHide:
        'This account is currently being used to schedule a payment. If you’d like to hide it you’ll need to cancel the payment first.',
      bodyRemove:
        'This account is currently being used to schedule a payment. If you’d like to remove it you’ll need to cancel the payment first.',
      header: 'This account is scheduled to make a payment',
    },
    displayInApp: 'Display in app',
    hiddenAccountModalDisclaimer:
      'These accounts won’t be displayed in your accounts summary, and can’t be used to make payments. Tap the switch to make the account(s) visible.',
    hiddenAccounts: 'View hidden accounts',
    noHiddenAccountsModal: {
      bottomCopy: 'Hide a bank account by tapping the account name.',
      topCopy:
        "Any accounts you hide will appear here. Hidden accounts won't be displayed in your accounts summary, and can't be used to make payments.",
    },
    remove: (institutionName: string) => `Remove ${institutionName}`,
    removeAccounts: 'Remove accounts',
  },
  accounts: {
    account: 'Account',
    assets: 'Assets',
    balance: 'Balance',
    categories: {Cash: 'Cash', Credit: 'Credit', Investments: 'Investments', Loans: 'Loans'},
    creditLineUpgradeWidget: {
      cta: "Let's do it",
      newLimit: (amount: string) => `${amount} new limit`,
      range: 'New limit range',
      subtitle: (expiryDate: string) => `Available until ${expiryDate}`,
      title: 'Increase your credit limit',
    },
    debt: 'Debt',
    doubleBalances: 'Some accounts seem to be linked twice.',
    feedback: 'What do you think of the Accounts page?',
    feedbackModalTitle: 'What do you think about the Accounts page?',
    here: 'here',
    inReview: 'In review',
    missingBalances: 'Some balances are missing.',
    noneConnected: 'No bank accounts connected',
    notLinked: 'Not linked',
    summary: 'Summary',
    uploadMoreDocs: (uploadLink: ReactNode) =>
      richText('If you need to upload more documents, tap ', uploadLink, '.'),
    zentUpgradeLink: 'Check out Zent',
    zentUpgradeText: 'There is another way to increase your credit limit.',
    zentUpgradeTextBankLinked: 'Get a line increase.',
  },
  addBankAccount: {
    addABankAccount: 'Add a bank account',
    backToPayment: 'Back to your payment',
    incomeVerificationDescription: 'Please link all bank accounts where you receive income.',
    incomeVerificationSignIn: 'Sign in to your bank',
    linkYourBankAccount: 'Link your bank through Plaid to verify your income',

    // No page shows these now.
    description: 'Link your bank to make payments and see your balances in one place.',
    manuallyAdd: 'Add account manually',
    signIn: 'Sign in to your bank',
    supportedBanks: '+14,000 banks are supported',
  },

  // No page shows these now.
  addAccountErrorBody:
    "Sorry, it looks like we're having some trouble adding accounts. Please try again later.",
  linkAccountsDisclosure1: 'Your credentials are encrypted and never stored by Tovra.',
  linkAccountsDisclosure2: 'You can remove a linked account at any time.',
  linkedAccounts: 'Linked accounts',
  linkYourAccount: 'Link your account',
  linkYourAccountSubtitle:
    'Allow Tovra to analyze your account data over time to provide you with insights and budgeting tools, and determine your elegibility for products and services.',
} as const;
