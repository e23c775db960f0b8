import type {ReactNode} from 'react';
import {UNKNOWN_AMOUNT} from '#/services/format';
import {GENERIC_ERROR_MESSAGE} from './messages';
import {richText} from './richText';

export const commonTexts = {
  activity: 'Activity',
  amount: 'Amount',
  areYouEnjoyingTovra: 'Are you enjoying Tovra?',
  appReview: {
    enjoy: 'Yes, Tovra is great!',
    explain: "No, I'll explain why",
    noThanks: 'No thanks',
    rate: 'Yes, sure!',
    rateOnPlayStore: 'Want to rate us on the Play Store?',
  },
  back: 'Back',
  cancel: 'Cancel',
  cardProgram: 'Card program',
  cashBack: 'Cash back',
  comingSoon: 'COMING IN THE FUTURE',
  confirmation: 'Confirmation',
  confirming: 'Confirming...',
  creditLimit: 'Credit limit',
  currentBalance: 'Current Balance',
  done: 'Done',
  edit: 'Edit',
  email: 'Email',
  emptyPlaceholder: UNKNOWN_AMOUNT,
  from: 'From',
  genericError: GENERIC_ERROR_MESSAGE,
  getStarted: 'Get started',
  gotIt: 'Got it',
  invalid: 'invalid',
  invalidCashback: 'Invalid amount',
  invalidEmail: 'Invalid email',
  learnMore: 'Learn\u00a0more',
  loading: 'Loading...',
  longWait: "This takes longer than usual. You can close this, and we'll tell you how it went.",
  next: 'Next',
  nickname: 'Nickname',
  offline: "You're offline. What is missing here will load once you're connected again.",
  ok: 'OK',
  phone: 'Phone',
  push: 'Push',
  refresh: 'Refresh',
  required: 'Required',
  save: 'Save',
  saving: 'Saving...',
  slowPage: 'This takes longer than usual. Please check your connection.',
  termsAndConditions: 'terms and conditions',
  today: 'Today',
  total: 'Total',
  updating: 'Updating...',
  when: 'When',

  /** What the kit's controls say to screen readers. */
  controls: {
    dismiss: 'Dismiss',
    goesTo: (address: string) => `Goes to ${address}`,
    loading: 'Loading',
    picture: (number: number, total: number) => `Picture ${number} of ${total}`,
    progress: 'Progress',
    reset: 'Reset',
    showLess: 'Show less',
    showMore: 'Show more',
    toggle: (label: string, isOn: boolean) => `${label}. ${isOn ? 'On' : 'Off'}. Tap to toggle.`,
  },
  cta: {
    cancel: 'Cancel',
    close: 'Close',
    continue: 'Continue',
    showMore: 'Show more',
    showMoreItems: 'Show more items',

    // No page shows these now.
    skip: 'Skip',
  },
  feedback: {
    fyi: (emailLink: ReactNode) =>
      richText(
        'FYI -- this feedback won’t go to our support team. For help with your account, email us at',
        ' ',
        emailLink,
        '.',
      ),
    notConfirmed: "We couldn't confirm your feedback. Please try again.",
    placeholder: 'Let us know how we can improve',
    /** What the faces say to screen readers. */
    rating: (rating: number) => `${rating} out of 5`,
    sent: 'Your feedback has been sent.',
    submit: 'Submit',
    submitFeedback: 'Submit feedback',
    title: 'Send us feedback',
    writeComments: 'Write your comments here',
  },
  images: {logoAlt: 'Tovra logo'},

  // No page shows these now.
  addNow: 'Add now',
  footerText:
    '© Tovra. All rights reserved. Visa is a registered trademark of Visa International Service Association.',
  latest: 'latest',
  recommended: 'RECOMMENDED',
  returned: 'Returned',
} as const;
