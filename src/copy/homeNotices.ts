import type {ReactNode} from 'react';
import {richText} from './richText';

/** Payment status, reminders and account notices at the top of the home screen. */
export const homeNoticeTexts = {
  accountNotice: {
    settlementOffer: {
      buttons: {
        contact: 'Contact customer service',
        dismiss: 'Dismiss',
      },
      currentBalance: 'Current balance',
      p1: 'We know paying bills can be overwhelming. To make things easier, we can work with you to pay off your account for a fraction of what you currently owe.',
      p2: (offerEndDate?: string | null) =>
        `${offerEndDate ? `This offer is valid until ${offerEndDate}. ` : ''}Accepting this offer will report your account to the credit bureaus as "closed at customer request."`,
      p3: (phoneLink: ReactNode, emailLink: ReactNode) =>
        richText(
          'Call us at ',
          phoneLink,
          ' if you’re interested in this offer. For any additional questions, email us at ',
          emailLink,
        ),
      title: 'Settlement offer',
      youPay: 'You pay',
    },
    title: 'Account notice',
  },
  bankRelinkingModal: {
    close: 'Close',
    description:
      'We noticed one of your bank accounts is no longer linked. Relink your accounts to help us consider you for credit limit increases, make smooth payments, and see financial insights.',
    relink: 'Relink',
    title: 'Your account needs attention',
  },
  headerNotification: {
    activate: 'Activate',
    addNow: 'Add now',
    autopayOn: 'AutoPay is on',
    autopayScheduled: 'AutoPayment is scheduled',
    daysOverdue: (days: number) => `Your payment is ${countDays(days)} past due.`,
    dueDate: (dueDate: string) => `Your payment is due ${dueDate}.`,
    firstDueDate: (dueDate: string) => `Your first payment will be due ${dueDate}.`,
    gotYourCard: (isReissued: boolean) => `Got your ${isReissued ? 'new ' : ''}card?`,
    lessThanMinPaidAndOverdue: (isScheduled: boolean) =>
      `Past due amount ${isScheduled ? 'scheduled' : 'paid'}`,
    manage: 'Manage',
    meetMinimumNoAmount: 'Pay more to meet your minimum due.',
    minPaid: 'Minimum payment paid.',
    minScheduled: 'Minimum payment scheduled.',
    multiplePayments: (count: number) => `${count} payments scheduled`,
    nextDueDate: (dueDate: string) => `Your next payment is due ${dueDate}.`,
    nothingDue: 'You have nothing due.',
    nothingDueFirstDueDate: (dueDate: string) =>
      `You have nothing due. Your first payment will be due ${dueDate}.`,
    overdue: 'Your payment is past due.',
    paymentDueDefault: 'Your payment is due.',
    paymentDueInDays: (days: number) => `Your payment is due in ${countDays(days)}.`,
    paymentDueToday: 'Your payment is due today.',
    payMoreThanMin: (dueDate: string) => `Your payments do not meet the minimum due. Pay more by ${dueDate}.`,
    payMoreThanMinScheduled: (dueDate: string) =>
      `Your scheduled payment does not meet the minimum due. Pay more by ${dueDate}.`,
    planAhead: 'Plan ahead. Add a payment account now.',
    recurringPayments: "You're all set for recurring payments.",
    reduceInterest: 'To reduce interest, pay more.',
    scheduledPayment: '1 payment scheduled',
    setThisMonth: "You're all set this month.",
    statementDue: (statementLabel: string) => `Your ${statementLabel} statement is available.`,
    unfreeze: 'Unfreeze',
    verify: 'Verify',
    viewSettlementOffer: 'View settlement offer',
    welcome: 'Welcome!',
    welcomeName: (firstName: string) => `Welcome, ${firstName}!`,

    // No page shows these now.
    meetMinimum: (amount: string) => `Pay ${amount} more to meet your minimum.`,
  },
  reminderBarCTA: {
    makePayment: {
      text: (amount: string, month: string) => `Pay $${amount} to hit the ${month} goal`,
      title: 'Reminder: Make a payment',
    },

    // No page shows these now.
    creditUtilization: {
      text: 'What the heck is that?',
      title: 'Pro tip: Keep Utilization under 30%',
    },
    linkAccounts: {
      text: 'See your finances in one place',
      title: 'Pro tip: Link your accounts to Tovra',
    },
  },
} as const;

function countDays(days: number) {
  return `${days} ${days > 1 ? 'days' : 'day'}`;
}
