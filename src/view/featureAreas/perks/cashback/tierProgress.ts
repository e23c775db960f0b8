import {format} from 'date-fns/format';
import {
  CASHBACK_ON_TIME_PAYMENT_STATUSES,
  CASHBACK_TIER_RATES,
  PAYMENTS_REQUIRED_FOR_NEXT_TIER,
  tierOf,
} from '#/constants/cashback';
import {DATE_FORMAT_MONTH_DAY_YEAR} from '#/constants/dateFormats';
import {RelativeDate} from '#/constants/dates';
import {copy} from '#/copy/copy';
import {formatOrdinal} from '#/services/format';
import type {ColorName} from '#/view/styles/theme';

/** The rate of the next tier; that of the last one has none after it. */
export function getNextRate(rate: number): number {
  return CASHBACK_TIER_RATES[tierOf(rate) + 1] ?? rate;
}

interface TierProgress {
  /** Those that count towards the next tier. */
  statuses: readonly CASHBACK_ON_TIME_PAYMENT_STATUSES[];
  today: Date;
  totalOnTimePayments: number;
}

const {description, pendingOffer, pendingPayment} = copy.perks.cashback.existing.status;

/** What the member is told about the way to the next tier. A higher rate holds from the first day of a month. */
export function getStatusLabel({statuses, today, totalOnTimePayments}: TierProgress): {
  color: ColorName;
  text: string;
} {
  if (statuses.includes(CASHBACK_ON_TIME_PAYMENT_STATUSES.PENDING)) {
    return {color: 'gray', text: pendingPayment(formatOrdinal(totalOnTimePayments + 1))};
  }
  if (statuses.length < PAYMENTS_REQUIRED_FOR_NEXT_TIER) return {color: 'black', text: description};
  const nextMonth = new RelativeDate(today).startOf.month().add.months(1);
  return {color: 'green', text: pendingOffer(format(nextMonth, DATE_FORMAT_MONTH_DAY_YEAR))};
}
