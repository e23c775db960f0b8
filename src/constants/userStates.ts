import {namesAsValues, type ValueOf} from './namesAsValues';

/** The payment state behind the header of the home screen. These states also reach the analytics service. */
export const USER_STATE_DASHBOARD = {
  ...namesAsValues(
    'AUTOPAY_MIN_PAY',
    'AUTOPAY_STATEMENT',
    'CARD_ACTIVE',
    'CURRENT',
    'CURRENT_PENDING',
    'FIRST_SPEND',
    'FIRST_SPEND_NO_ACCOUNT',
    'INACTIVE',
    'LESS_THAN_MIN_PAY',
    'LESS_THAN_MIN_PAY_PAST_DUE',
    'MIN_PAY',
    'OVERDUE',
    'PAYMENT_PAST_DUE',
    'SETTLEMENT_OFFER_ELIGIBLE',
    'UPCOMING_PAYMENT',
  ),
  /** The one state whose text differs from its name; reports are built on the text. */
  NO_STATEMENT_AUTOPAY_ON: 'FIRST_SPEND_AUTOPAY_ON',
} as const;
export type USER_STATE_DASHBOARD = ValueOf<typeof USER_STATE_DASHBOARD>;

/** State of the payments header card. */
export const USER_STATE_PAYMENTS_HEADER = namesAsValues(
  'AUTOPAY_ON',
  'AUTOPAY_SCHEDULED',
  'MIN_PAY_NOT_SATISFIED',
  'MULTIPLE_PAYMENTS',
  'NOTHING_DUE',
  'OVERDUE',
  'PAY_MORE',
  'PAYMENT_DUE',
  'PAYMENT_DUE_TODAY',
);
export type USER_STATE_PAYMENTS_HEADER = ValueOf<typeof USER_STATE_PAYMENTS_HEADER>;

/** State of the home screen's pay button. */
export const USER_STATE_PAY_BUTTON = namesAsValues('HIDDEN', 'PAY', 'PAY_EARLY', 'PAY_MORE', 'PAY_NOW');
export type USER_STATE_PAY_BUTTON = ValueOf<typeof USER_STATE_PAY_BUTTON>;
