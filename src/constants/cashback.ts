import type {ValueOf} from './namesAsValues';

/** Everyday cash-back rate of each tier, lowest first, as a fraction. A rate's tier is its place in the list. */
export const CASHBACK_TIER_RATES = [0.01, 0.0125, 0.015] as const;

/** The place of a rate among those of the tiers; -1 for none of them. */
export const tierOf = (rate: number | null): number =>
  (CASHBACK_TIER_RATES as readonly (number | null)[]).indexOf(rate);

/** On-time payments that lift the member by one tier. */
export const PAYMENTS_REQUIRED_FOR_NEXT_TIER = 6;

/** What became of a payment that counts towards the next tier. The back-end sends the numbers. */
export enum CASHBACK_ON_TIME_PAYMENT_STATUSES {
  PENDING = 1,
  CONFIRMED = 2,
  FAILED = 3,
  CANCELED = 4,
}

/** Cash back comes from merchant offers or from everyday rewards. */
export const CASHBACK_EARNINGS_TYPES = {OFFERS: 'offers', REWARDS: 'rewards'} as const;
export type CASHBACK_EARNINGS_TYPES = ValueOf<typeof CASHBACK_EARNINGS_TYPES>;
