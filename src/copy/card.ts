import type {ReactNode} from 'react';
import {richText} from './richText';

/** Activating, freezing and unblocking the card. */
export const cardTexts = {
  closedAccount: 'Your account has been closed. ',
  fraudBlockedCardNotification: 'Verify your identity and unblock your card',
  freezeCardSettingsCardLabel: 'Freeze my card',
  frozenCardNotification: 'Your card is frozen',
  suspendedCardNotification: 'Your card is suspended',
  unfreezeCardSettingsCardLabel: 'Unfreeze my card',
  unfrozenCardNotification: 'Your card is now ready to use!',

  activation: {
    errorMessage: 'Unable to activate your card. Please contact us.',

    // No page shows these now.
    title: 'Activate your card',
  },
  cardSuspendedNotification: {
    body: 'You won’t be able to make purchases until you pay at least the Past Due amount and your payment posts.',
    header: 'Your card is now suspended',
    keepSuspended: 'Keep card suspended',
    makeAPayment: 'Make a payment',
  },
  freezeCardModalCopy: {
    body: 'If you’ve misplaced your Tovra card, keep your account safe by freezing it. When frozen, we’ll stop any new purchases made-in person, online, or via telephone. Meanwhile, you can continue to use your card for digital wallet transactions and recurring, card-on-file bill payments.\n\n',
    cancelButtonLabel: "No, don't freeze my card",
    confirmButtonLabel: 'Yes, freeze my card',
    header: 'Freeze your card?',
  },
  freezeCardModalHelp: {
    FAQs: (faqLink: ReactNode) => richText('For more information, see our ', faqLink, '.'),
    linkText: 'FAQs',
    phone: (phoneLink: ReactNode) =>
      richText(
        'If your card has been lost or stolen, give us a call at ',
        phoneLink,
        ' and we’ll send you a replacement.\n\n',
      ),
  },
  identityVerification: {
    contact: {
      body: 'Your identity must be verified before you can go on: please call us, or write to us.',
      header: 'Verify your identity',
    },

    // No page shows these now.
    complete: {
      body: 'Success! We have verified your identity and you can now use your card.',
      buttonLabel: 'Take me to my account',
      header: "You're good to go!",
      subtitle:
        "However, if your account is past due you'll still need to make at least the minimum payment before you can use your card again.",
    },
    incomplete: {
      body: 'Help us make sure you are you. Please verify your identity, so that we can unfreeze your Tovra card.',
      buttonLabel: 'Verify now',
      header: 'Action Required!',
    },
    subtext: 'Your information is encrypted and securely transmitted using SSL.',
  },
  unfreezeCardModalCopy: {
    body: 'When you unfreeze your card, you can start using Tovra again to make purchases.\n\n',
    cancelButtonLabel: 'No, keep my card frozen',
    confirmButtonLabel: 'Yes, unfreeze my card',
    header: 'Unfreeze your card?',
  },
  verifyIdentity: {
    modal: {
      body: 'Verify your identity and start using your Tovra card within minutes.',
      cancelButtonLabel: 'Skip and keep card blocked',
      confirmButtonLabel: 'Verify now',
      header: 'Action Required!',
    },
  },
} as const;
