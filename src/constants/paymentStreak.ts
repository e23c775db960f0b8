import {namesAsValues, type ValueOf} from './namesAsValues';

/** How far the current billing cycle counts towards the streak of on-time payments. */
export const CurrentCycleStatus = namesAsValues(
  'NO_PAYMENTS',
  'NO_STATEMENT',
  'POSTED_INSUFFICIENT',
  'POSTED_SUCCESS',
  'SCHEDULED_INSUFFICIENT',
  'SCHEDULED_SUCCESS',
);
export type CurrentCycleStatus = ValueOf<typeof CurrentCycleStatus>;

export const LineIncreaseOfferStatus = namesAsValues(
  'ACCEPTED',
  'DECLINED',
  'EXPIRED',
  'PENDING_MEMBER_ACTION',
);
export type LineIncreaseOfferStatus = ValueOf<typeof LineIncreaseOfferStatus>;

/** Whether one month of the streak counts. */
export const QualifyingPaymentStatus = namesAsValues('NO_ACTION', 'NOT_QUALIFIED', 'PENDING', 'QUALIFIED');
export type QualifyingPaymentStatus = ValueOf<typeof QualifyingPaymentStatus>;

/** Why a month of the streak counts or does not. */
export const QualifyingPaymentStatusReason = namesAsValues(
  'BOTH_DUE_AND_EARLY_PAYMENT',
  'MIN_PAY_NOT_MET',
  'NO_STATEMENT',
  'NOTHING_TO_PAY',
  'PAID_EARLY_PREVIOUS_CYCLE',
  'PAID_EARLY_ZERO_BALANCE',
  'PAID_TARGET_AFTER_DUE_DATE',
  'PAID_TARGET_ON_TIME',
  'PERCENTAGE_PAYDOWN_NOT_MET',
);
export type QualifyingPaymentStatusReason = ValueOf<typeof QualifyingPaymentStatusReason>;
