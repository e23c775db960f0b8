import type {ReactNode} from 'react';
import {richText} from './richText';

const replacementByTovra1Ardo =
  'We are replacing your Tovra 2 account with a Tovra 1 Ardo account, which charges fees.';

const optOutIfUnwanted = (optOutLink: ReactNode) =>
  richText(
    'These changes are optional. If you do not wish to accept these changes, you may opt out and ',
    optOutLink,
    '.',
  );

/** New terms of a card programme, and closing the account instead of accepting them. */
export const repricingTexts = {
  memberRepricing: {
    accountNoticeCard: {
      activationDescription:
        'Effective August 1, 2023, your Tovra 2 account has been replaced with a Tovra 1 Ardo account.',
      activationDescription2:
        'We will notify you when your new Tovra 1 Ardo card is on its way. In the interim, you may continue to use your current card for transactions under the new terms.',
      activationTitle: 'Your account has been replaced with Tovra 1 Ardo',
      dismiss: 'Dismiss',

      // No page shows these now.
      activateNow: 'Activate now',
      activationLink: (contactLink: ReactNode) =>
        richText('If you haven’t received your card by August 15th, please ', contactLink, '.'),
      activationLinkText: 'contact us',
      cashbackReminder1: 'Your new account will continue to earn ',
      cashbackReminder2: '1–1.5% cash back rewards.',
      cashLikeTransactionsDescription: (explanationLink: ReactNode) =>
        richText(
          'We are expanding the types of purchases permitted on your account, and we are adding a transaction fee on purchases that are ',
          explanationLink,
          '.',
        ),
      continueToHome: 'Continue to home',
      description1forFullRollout:
        'We are updating the terms of your account, which charges a new $8 monthly membership fee, and a transaction fee for cash-like transactions.',
      description1forPilotRollout: 'We are updating the terms of your account, which charges new fees.',
      description1forTovra2: replacementByTovra1Ardo,
      description2: 'Please view Change in Terms Notice below for full information.',
      description3: optOutIfUnwanted,
      notViewed: 'You have not viewed this notice yet.',
      terms: 'Change in Terms Notice',
      timestamp: (date: string) => `Viewed on ${date}`,
      title: 'Account notice',
      toastNotification:
        'Account notice dismissed. You may view your change in terms notice on the Settings page.',
    },
    memberRepricingScreen: {title: 'Account Notice'},
    pendingCTA: {title: 'Your account has been deactivated and is pending closure.'},
    policiesAndTerms: {
      chaAlert: 'Updated',
      citAlert: 'New',
    },

    // No page shows these now.
    accountClosureModal: {
      alertMessage: 'Are you sure you wish to close your account?',
      cancel: 'No, cancel',
      confirm: 'Yes, confirm',
      descriptionFullRollout:
        'Please confirm you acknowledge and consent to closing your account. You will not be able to undo this action.',
      descriptionPilotGroup:
        'Please confirm you acknowledge the terms of cancellation to continue. You will not be able to undo this action.',
      modalButton: 'Close my account',
      termsCltandFullRollout: 'I acknowledge and consent.',
      termsPilotGroup: 'I understand.',
      title: 'Close your account',
    },
    cashLikeTransactionsModal: {
      description1:
        'Cash-like transactions include payments made through peer-to-peer payment services, and purchases of gift cards and other money transfer services. For full details, see the Change in Terms.',
      description2:
        'Cash-like transactions will incur a fee. Either $10 or 3% of the amount of each transaction, whichever is greater.',
      title: 'What are cash-like transactions?',
    },
    dashboardCTA: {
      link: 'View details',
      title: 'We’re updating the terms of your Tovra card. ',
      tovra2Link: 'View details or opt out.',
      tovra2Title:
        'On Aug 1, your account will be replaced with a Tovra 1 Ardo account, which charges fees. ',
    },
    settingsCard: {
      bullet1: 'You will no longer be able to use your card.',
      bullet2:
        'You will still need to pay at least the minimum payment due until your balance is paid in full.',
      bullet3: 'Interest will continue to accrue on that balance as normal.',
      description1: (changeInTermsLink: ReactNode) =>
        richText(
          'We’re updating the terms of your Tovra membership effective Jul 1, 2023 and ask you to view the ',
          changeInTermsLink,
          ' Notice to see what’s changing.',
        ),
      description2: (optOutLink: ReactNode) =>
        richText('If you do not wish to accept these changes, you may opt out and ', optOutLink, '.'),
      linkText1: 'Change in Terms',
      linkText2: 'Close Your Account',
      linkText3: 'cash-like transactions',
      modalDescription: 'We’re sad to see you go. After opting out:',
      modalDescription2: 'Are you sure you wish to close your account?',
      modalHeader: 'Opt out and close your account',
      modalSubmitButton: 'Continue',
      title: 'Changes to your account',
      tovra2Description1: replacementByTovra1Ardo,
      tovra2Description2: (changeInTermsLink: ReactNode) =>
        richText('Please view ', changeInTermsLink, ' Notice below for full information.'),
      tovra2Description3: optOutIfUnwanted,
    },
  },
} as const;
