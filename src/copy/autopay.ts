import {format} from 'date-fns/format';
import {isSameMonth} from 'date-fns/isSameMonth';
import type {ReactNode} from 'react';
import {DATE_FORMAT_ORDINAL, DATE_FORMAT_SHORT_EASY} from '#/constants/dateFormats';
import type {AmountType} from '#/constants/payments';
import {formatDollarsDisplay} from '#/services/format';
import {richText} from './richText';

const amountTypes: Readonly<Partial<Record<AmountType, string>>> = {
  CURRENT_BALANCE: 'Current Balance',
  MINIMUM_PAYMENT: 'Minimum Payment',
  STATEMENT_BALANCE: 'Statement Balance',
};

const amountTypeDescriptions: typeof amountTypes = {
  CURRENT_BALANCE: 'The total amount you currently owe excluding pending purchases.',
  MINIMUM_PAYMENT: 'This amount is the minimum you must pay to be in good standing.',
  STATEMENT_BALANCE: 'This amount is the total balance on your most recent statement.',
};

export const autopayTexts = {
  autopayDisabledNotification: 'AutoPay has been turned off.',
  autopayDisclaimerText: (buttonLabel = 'Done', termsLink: ReactNode) =>
    richText(
      `By selecting "${buttonLabel}," you authorize Tovra to make withdrawals from your account, as provided in the `,
      termsLink,
    ),
  autopayNotificationUpdated: 'Your AutoPay settings have been saved!',
  autopayNotConfirmed: "We couldn't confirm your AutoPay settings. Please try again.",
  autopayTurnOff: 'Turn off AutoPay',

  autopay: {
    amountTypeDescriptions,
    amountTypes,
    amountTypeTitle: 'Select monthly payment',
    customAmount: {
      confirmPayAtLeastMinimum: {
        description:
          'If you turn this off, your monthly payments may not be high enough to keep your account in good standing.',
        heading: 'Heads up!',
        keepOn: "I'll keep it on",
        turnOff: 'Turn off?',
      },
      label: 'Custom Amount',
      payAtLeastMinimum: 'Pay at least the minimum',
      validation: {
        minimum: 'The minimum amount you can pay is $1',
        moreThanAllocatedCreditLimit: (creditLimit?: number | null) =>
          `Cannot exceed your ${creditLimit ? formatDollarsDisplay(creditLimit) : ''} credit limit`,
        typeError: 'Custom amount must be a number.',

        // No page shows these now.
        positive: 'Custom amount must be a positive number.',
        required: 'An amount is required',
      },
    },
    dayOfMonth: (day: number) => `${format(new Date(2000, 0, day), DATE_FORMAT_ORDINAL)} of the month`,
    disable: {
      cancel: "I'll keep it on",
      submit: 'Yes, turn it off',
      subtitle: 'Keep AutoPay on to make sure you never miss scheduling a payment.',
      title: 'Turn off AutoPay?',
    },
    disabledAutoPayDescription: 'Turn on to schedule recurring payments',
    dueDate: 'Due date',
    every: 'every',
    from: 'from',
    intro: {
      cancel: "I'll remember to pay",
      submit: 'Set up AutoPay',
      subtitle: 'Schedule recurring payments with AutoPay to help you never miss a payment.',
      title: 'Pay on time, every time',
    },
    loadingError: 'Unable to load payment settings at this time.',
    nextPaymentDate: (date: Date) => `Next payment will be on ${format(date, DATE_FORMAT_SHORT_EASY)}.`,
    nextPaymentDateRange: (start: Date, end: Date) => {
      const endFormat = isSameMonth(start, end) ? DATE_FORMAT_ORDINAL : DATE_FORMAT_SHORT_EASY;
      return `Because of your timezone, your next payment will be processed between ${format(start, DATE_FORMAT_SHORT_EASY)} and ${format(end, endFormat)}.`;
    },
    pay: 'Pay',
    paying: 'Paying',
    paymentDateTitle: 'Choose AutoPay date',
    paymentSourceTitle: 'Select payment account',
    summaryTitle: 'AutoPay Setup',
    termsLinkText: 'AutoPay Terms',
    title: 'AutoPay',
    turningOff: 'Turning AutoPay off...',
    whenLabel: 'Every',

    // No page shows these now.
    chooseAccount: 'Choose an account',
    keepOff: 'Keep it off',
    keepOn: 'Keep it on',
    onboardingTitle: 'Set up AutoPay',
    payFrom: 'Pay from',
    selectAccount: 'Select account',
    turnOff: 'Turn off',
    turnOn: 'Turn on',
    updateError: 'An error has occurred!',
  },
  autoPayStatus: {
    formattedPaymentDate: (date: string) => (date ? ` | ${date}` : ''),
    message: {
      none: null,
      wontRunBecauseAlreadyPaid: 'Due to your recent payment, AutoPay will not run until next month.',
      wontRunForNewUser: 'AutoPay will run the month following your first spending activity.',
      wontRunThisMonthForSelectedDate:
        "AutoPay will not run until next month. Please schedule a one-time payment for this month, if you haven't already.",
    },
    off: 'AutoPay off',
    on: 'AutoPay on',
    setUp: 'Set up',
  },

  // No page shows these now.
  autopayOffConfirmBody:
    'We recommend setting up recurring payments so you never miss a bill or damage your credit score. You can always cancel or change the amount before you pay.',
  autopayOffConfirmHeader: 'Are you sure you want AutoPay off?',
} as const;
