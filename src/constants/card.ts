import {namesAsValues, type ValueOf} from './namesAsValues';

/** The card processor's codes. Freezing a card sends `LOST_CARD`, unfreezing sends `OPEN`. */
export const CardStatusCode = {
  CARD_REISSUE: 'R',
  CLOSED: 'F',
  FRAUD_BLOCK: 'S',
  INACTIVE: 'I',
  ISSUED_INACTIVE: 'A',
  LOST_CARD: 'C',
  LOST_NOT_CAPTURED: 'G',
  NO_WITHDRAWALS: 'E',
  OPEN: 'B',
  STOLEN_CARD: 'D',
  STOLEN_NOT_CAPTURED: 'H',
} as const;
export type CardStatusCode = ValueOf<typeof CardStatusCode>;

/** Why a card was reissued: `YES` because it expired, `NO` because the member changed card programme. */
export const CARD_TRANSITION_FLAG = {YES: 'Y', NO: 'N'} as const;
export type CARD_TRANSITION_FLAG = ValueOf<typeof CARD_TRANSITION_FLAG>;

/** The card programme as the back-end numbers it; `CARD_PROGRAM[2]` gives the name back. */
export enum CARD_PROGRAM {
  TOVRA_1_ARDO = 0,
  TOVRA_1 = 1,
  TOVRA_2 = 2,
  TOVRA_1_TEST = 3,
  TOVRA_2_TEST = 4,
  TOVRA_1_ARDO_TEST = 5,
  ZWOT = 6,
}

export const cardProgramValues: readonly CARD_PROGRAM[] = [0, 1, 2, 3, 4, 5, 6];

export const CreditLineUpgradeStatus = namesAsValues(
  'COMPLETE',
  'EVALUATION_IN_PROGRESS',
  'EXPIRED',
  'NOT_STARTED',
  'TECHNICAL_ISSUES',
);
export type CreditLineUpgradeStatus = ValueOf<typeof CreditLineUpgradeStatus>;

/** Annual fee in dollars, as the sample members are charged it. */
export const ANNUAL_FEE_AMOUNT = 59;
/** An account more days past due than this counts as charged off. */
export const DAYS_PAST_DUE_CHARGE_OFF_LIMIT = 180;
/** Lowest credit limit in dollars; a credit-limit request starts from it when nothing else is known. */
export const MINIMUM_CREDIT_LIMIT = 500;
/** A credit score is valid from the minimum to the maximum, both included. */
export const MINIMUM_CREDIT_SCORE = 300;
export const MAXIMUM_CREDIT_SCORE = 850;
