import {ABBREVIATED_MONTH_FORMAT, FULL_MONTH_FORMAT} from '#/constants/dateFormats';
import {RelativeDate} from '#/constants/dates';
import {
  CurrentCycleStatus,
  LineIncreaseOfferStatus,
  QualifyingPaymentStatus,
  QualifyingPaymentStatusReason,
} from '#/constants/paymentStreak';
import {FULL_STREAK_LENGTH, ZENT_PAYDOWN_RATE} from '#/constants/zent';
import type {
  LineIncreaseOffer,
  PaymentStreak,
  PaymentStreakItem,
  ZentVantageScore,
} from '#/reducers/root/zent';
import {RecordFactory} from '../recordFactory';

const MINIMUM_PAYMENT_RATE = 0.2;
const PAYDOWN_RATE = ZENT_PAYDOWN_RATE / 100;

/** All dates of the streaks hang on this statement, not on today. */
export const closedStatementDateMock = new RelativeDate(new Date(2021, 2, 1));

/** The statement date so many months away from the closed statement. */
export const getFormattedPreviousStatementDate = (months: number) =>
  closedStatementDateMock.add.months(months).format('short');

export const monthLabels = (month: RelativeDate) => ({
  abbreviatedMonthLabel: month.format(ABBREVIATED_MONTH_FORMAT),
  monthLabel: month.format(FULL_MONTH_FORMAT),
});

/** The part of a statement balance that a month's payments have to reach. */
function targetsOf(statementBalance: number) {
  const billedMinPay = statementBalance * MINIMUM_PAYMENT_RATE;
  const paydownTargetAmount = statementBalance * PAYDOWN_RATE;
  const targetTotalPaymentAmount = Math.max(billedMinPay, paydownTargetAmount);
  return {billedMinPay, paydownTargetAmount, statementBalance, targetTotalPaymentAmount};
}

/** Months of a streak. Lists start with the closed statement's month. */
class PaymentStreakItemFactory extends RecordFactory<PaymentStreakItem> {
  qualified() {
    return this.params({status: QualifyingPaymentStatus.QUALIFIED});
  }

  pending() {
    return this.params({status: QualifyingPaymentStatus.PENDING});
  }

  notQualified() {
    return this.params({status: QualifyingPaymentStatus.NOT_QUALIFIED});
  }

  noAction() {
    return this.params({status: QualifyingPaymentStatus.NO_ACTION});
  }

  newUser() {
    this.rewindSequence();
    return this.noAction().buildList(FULL_STREAK_LENGTH);
  }

  allPaid() {
    this.rewindSequence();
    return this.qualified().buildList(FULL_STREAK_LENGTH);
  }

  nextCycleSuccess() {
    return this.afterPreviousMonth(this.qualified(), 0.43);
  }

  nextCycleFail() {
    return this.afterPreviousMonth(this.notQualified(), 0.08);
  }

  /** The month before the closed statement's, then the months after it. */
  private afterPreviousMonth(previousMonth: this, paydownRate: number) {
    this.rewindSequence();
    const statementDate = getFormattedPreviousStatementDate(-1);
    return [
      previousMonth.build({paydownRate, statementDate}),
      ...this.noAction().buildList(FULL_STREAK_LENGTH - 1),
    ];
  }
}

/** One month of a streak. Only a qualified month has amounts. */
export const paymentHistoryItemFactory = new PaymentStreakItemFactory(({sequence, params}) => {
  const start = params.statementDate
    ? new RelativeDate(`${params.statementDate}T00:00`)
    : closedStatementDateMock;
  const month = start.add.months(sequence - 1);
  const isQualified = params.status === QualifyingPaymentStatus.QUALIFIED;
  const targets = targetsOf(isQualified ? (params.statementBalance ?? 800) : 0);
  const paydownRate = isQualified ? PAYDOWN_RATE * sequence : 0;
  return {
    ...monthLabels(month),
    ...targets,
    onTimePaydownRate: paydownRate,
    paydownRate,
    remainingTotalPaymentAmount: 0,
    statementDate: month.format('short'),
    status: QualifyingPaymentStatus.NO_ACTION,
    statusReason: QualifyingPaymentStatusReason.PAID_TARGET_ON_TIME,
    totalPaymentAmount: targets.targetTotalPaymentAmount,
  };
});

export const PaymentStreakFactory = new RecordFactory<PaymentStreak>(({params}) => {
  const targets = targetsOf(params.statementBalance ?? 0);
  return {
    ...targets,
    canStillPay: true,
    cycleStatus: CurrentCycleStatus.NO_PAYMENTS,
    firstStatementDateInStreak: null,
    isValid: false,
    monthStreak: paymentHistoryItemFactory.newUser(),
    onTimePaydownRate: 0,
    paydownRate: 0,
    remainingTotalPaymentAmount: targets.targetTotalPaymentAmount,
    skippedMonths: 0,
    statementDate: getFormattedPreviousStatementDate(0),
    statementDatePreviousStreakEnded: null,
    streak: 0,
    totalPaymentAmount: 0,
  };
});

export const LineIncreaseOfferFactory = new RecordFactory<LineIncreaseOffer>(({sequence}) => ({
  daysRemainingToExpire: 29,
  formattedStartDate: 'January 01, 1970',
  id: sequence,
  isAutoAccepted: false,
  offerAmount: 300,
  originalCreditLimit: 1000,
  status: LineIncreaseOfferStatus.PENDING_MEMBER_ACTION,
}));

export const VantageScoreFactory = new RecordFactory<ZentVantageScore>(() => ({
  initialScore: 600,
  isValid: false,
  targetScore: 550,
  threshold: 50,
}));
