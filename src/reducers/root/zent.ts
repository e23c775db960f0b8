import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {
  type CurrentCycleStatus,
  LineIncreaseOfferStatus,
  type QualifyingPaymentStatus,
  type QualifyingPaymentStatusReason,
} from '#/constants/paymentStreak';

/*
 * The back-end computes all of this; we only show it. Amounts are dollars, rates are fractions (0.15 is 15
 * percent), dates are "yyyy-MM-dd" texts.
 */

/** One statement month of the streak, told apart by its statement date. */
export interface PaymentStreakItem {
  /** "Mar" */
  abbreviatedMonthLabel: string;
  billedMinPay: number;
  /** "March" */
  monthLabel: string;
  /** Share of the month's statement balance paid on time. */
  onTimePaydownRate?: number;
  paydownRate: number;
  paydownTargetAmount: number;
  remainingTotalPaymentAmount: number;
  statementBalance: number;
  statementDate: string;
  status: QualifyingPaymentStatus;
  statusReason: QualifyingPaymentStatusReason;
  /** What the month required. */
  targetTotalPaymentAmount: number;
  /** What was paid for it. */
  totalPaymentAmount: number;
}

/** On-time payments, month by month, and what the current statement cycle still needs. */
export interface PaymentStreak {
  billedMinPay: number;
  /** The member can still pay towards the current cycle. */
  canStillPay: boolean;
  cycleStatus: CurrentCycleStatus;
  firstStatementDateInStreak: string | null;
  /** The streak is complete; the increase is being confirmed. */
  isValid: boolean;
  /** Oldest first. The current month has the same `statementDate` as this record. */
  monthStreak: PaymentStreakItem[];
  onTimePaydownRate: number;
  paydownRate: number;
  paydownTargetAmount: number;
  /** What is missing to `targetTotalPaymentAmount`; 0 when it is reached. */
  remainingTotalPaymentAmount: number;
  skippedMonths: number;
  statementBalance: number;
  statementDate: string;
  statementDatePreviousStreakEnded: string | null;
  /** Months that count so far. */
  streak: number;
  /** The larger of `billedMinPay` and `paydownTargetAmount`; 0 when nothing is due. */
  targetTotalPaymentAmount: number;
  /** Posted and scheduled in the current cycle. */
  totalPaymentAmount: number;
}

/** A higher credit limit earned in the programme. */
export interface LineIncreaseOffer {
  id: number;
  status: LineIncreaseOfferStatus;
  /** What is added to `originalCreditLimit`. */
  offerAmount: number;
  originalCreditLimit: number;
  daysRemainingToExpire: number;
  /** Ready to be shown. */
  formattedStartDate: string;
  /** Accepted by the back-end without the member's answer. */
  isAutoAccepted: boolean;
}

/** The credit score held against the programme's target. */
export interface ZentVantageScore {
  /** Missing or 0 while there is no score. */
  currentScore?: number | null;
  /** At the entry into the programme. */
  initialScore: number;
  /** Points the score may fall below `initialScore`. Not known of every member. */
  threshold?: number | null;
  targetScore: number;
  /** The score meets the target. */
  isValid: boolean;
  /** Ready to be shown. */
  pullDate?: string;
}

/** The Zent programme. All null while the programme is off for the member. */
export interface ZentState {
  lineIncreaseOffer: LineIncreaseOffer | null;
  paymentStreak: PaymentStreak | null;
  vantageScore: ZentVantageScore | null;
}

export const zentInitialState: ZentState = {lineIncreaseOffer: null, paymentStreak: null, vantageScore: null};

export function zentReducer(state: ZentState = zentInitialState, {type, payload}: ReducerAction): ZentState {
  switch (type) {
    case actionTypes.GET_ZENT_PAYMENT_STREAK_SUCCEEDED:
      return {...state, paymentStreak: payload ?? null};
    case actionTypes.GET_ZENT_LINE_INCREASE_OFFER_SUCCEEDED: {
      const offer = offerOf(payload);
      return isOlderThanDecision(offer, state.lineIncreaseOffer)
        ? state
        : {...state, lineIncreaseOffer: offer};
    }
    case actionTypes.UPDATE_ZENT_LINE_INCREASE_OFFER_STATUS_SUCCEEDED:
      // The answer may tell no more than the decision.
      return {...state, lineIncreaseOffer: {...state.lineIncreaseOffer, ...payload} as LineIncreaseOffer};
    case actionTypes.GET_VANTAGE_SCORE_SUCCEEDED:
      return {...state, vantageScore: payload ?? null};
    default:
      return state;
  }
}

/** Without an offer the answer is empty. */
const offerOf = (answer: LineIncreaseOffer | Record<string, never> | null | undefined) =>
  answer && Object.keys(answer).length > 0 ? (answer as LineIncreaseOffer) : null;

/** An offer is decided once. One that waits again was read before the decision, and its answer came late. */
const isOlderThanDecision = (answer: LineIncreaseOffer | null, known: LineIncreaseOffer | null) =>
  answer?.status === LineIncreaseOfferStatus.PENDING_MEMBER_ACTION &&
  answer.id === known?.id &&
  answer.status !== known.status;
