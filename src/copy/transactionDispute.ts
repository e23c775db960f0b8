import {type ComponentType, createElement, type ReactNode} from 'react';
import {SUPPORT_PHONE_NUMBER_STRING} from '#/services/externalLinks';
import {richText} from './richText';

export const transactionDisputeTexts = {
  transactionDispute: {
    callTovra: {
      cta: `Call ${SUPPORT_PHONE_NUMBER_STRING}`,
      subtitle: {
        /** Where nothing can be frozen, as with a card that is blocked already. */
        call: (phoneNumber: ReactNode) =>
          richText('Give us a call at ', phoneNumber, ' to review your purchases and get a new card.'),
        freeze: (phoneNumber: ReactNode) =>
          richText(
            'Temporarily freeze your card to immediately block any new purchases. Then, give us a call at ',
            phoneNumber,
            ' to review your purchases and get a new card.',
          ),
        unfreeze: (phoneNumber: ReactNode) =>
          richText(
            'Your card is now frozen. Give us a call at ',
            phoneNumber,
            ' to review your purchases and get a new card.',
          ),
      },
      title: 'Call Tovra',
    },
    index: {
      cantDisputeOld: (phoneNumber: ReactNode) =>
        richText('This purchase cannot be disputed in-app. Please call ', phoneNumber, '.'),
      cantDisputePending:
        'This purchase is still pending and can be disputed once it posts. Please contact the merchant to resolve any issues before then.',
      doNotRecognize: "I don't recognize this purchase",
      footer: (HelpLink: ComponentType<{children: ReactNode}>) =>
        richText(createElement(HelpLink, null, 'Learn more'), ' about how disputes work at Tovra'),
      recognize: "I recognize this purchase, but there's an issue",
      title: 'Contact Tovra',
    },
  },
} as const;
