import type {
  CurrentCycleStatus,
  LineIncreaseOfferStatus,
  QualifyingPaymentStatus,
  QualifyingPaymentStatusReason,
} from '#/constants/paymentStreak';
import {HttpMethod} from '#/services/http';
import {callBackEnd, developmentAnswers} from './callBackEnd';

/** One month of the streak. Amounts are dollars, rates fractions of the statement balance. */
export interface PaymentStreakItem {
  /** "Mar" */
  abbreviatedMonthLabel: string;
  billedMinPay: number;
  monthLabel: string;
  onTimePaydownRate?: number;
  paydownRate: number;
  paydownTargetAmount: number;
  remainingTotalPaymentAmount: number;
  statementBalance: number;
  /** Names the month; the current one has the date of the streak itself. */
  statementDate: string;
  status: QualifyingPaymentStatus;
  statusReason: QualifyingPaymentStatusReason;
  targetTotalPaymentAmount: number;
  totalPaymentAmount: number;
}

/** The member's months of on-time payments, and what the current one still asks for. */
export interface PaymentStreak {
  billedMinPay: number;
  /** A payment made now still counts for the current cycle. */
  canStillPay: boolean;
  cycleStatus: CurrentCycleStatus;
  firstStatementDateInStreak: string | null;
  /** All payments are made; the increase is being confirmed. */
  isValid: boolean;
  /** Oldest first. */
  monthStreak: PaymentStreakItem[];
  onTimePaydownRate: number;
  paydownRate: number;
  paydownTargetAmount: number;
  remainingTotalPaymentAmount: number;
  skippedMonths: number;
  statementBalance: number;
  statementDate: string;
  statementDatePreviousStreakEnded: string | null;
  /** Months that count so far. */
  streak: number;
  targetTotalPaymentAmount: number;
  totalPaymentAmount: number;
}

export const getPaymentStreak = () =>
  callBackEnd<PaymentStreak>({apiResource: 'api/payment-streak', method: HttpMethod.Get}, async () =>
    (await developmentAnswers()).mockPaymentStreak(),
  );

/** The member's score measured against the programme's target. */
export interface ZentVantageScore {
  /** Missing, null or 0 while there is no score. */
  currentScore?: number | null;
  initialScore: number;
  /** Points that the score may fall below the initial one. */
  threshold: number;
  targetScore: number;
  isValid: boolean;
}

export const getVantageScore = () =>
  callBackEnd<ZentVantageScore | null>({apiResource: 'api/vantage-score', method: HttpMethod.Get}, async () =>
    (await developmentAnswers()).mockVantageScoreScenario(),
  );

export interface LineIncreaseOffer {
  id: number;
  status: LineIncreaseOfferStatus;
  /** The increase, in dollars. */
  offerAmount: number;
  originalCreditLimit: number;
  daysRemainingToExpire: number;
  /** "March 05, 2021" */
  formattedStartDate: string;
  /** Accepted by the back-end, without the member's answer. */
  isAutoAccepted: boolean;
}

export const getLineIncreaseOffer = () =>
  callBackEnd<LineIncreaseOffer | null>(
    {apiResource: '/api/line-increase-offers/latest', method: HttpMethod.Get},
    async () => (await developmentAnswers()).mockLineIncreaseOffer(),
  );

export const updateLineIncreaseOfferStatus = ({
  offerId,
  status,
}: {
  offerId: string;
  status: LineIncreaseOfferStatus;
}) =>
  callBackEnd<LineIncreaseOffer>(
    {
      apiResource: `api/line-increase-offers/${encodeURIComponent(offerId)}/status`,
      method: HttpMethod.Patch,
      payload: {status},
    },
    async () => (await developmentAnswers()).answeredLineIncreaseOffer(status),
  );
