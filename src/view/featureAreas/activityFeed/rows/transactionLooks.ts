/*
 * Maps transaction types to the icon and the ground of their rows. Types that look alike share one
 * constant, and a pair gives the charge's value first, then the credit's. A type without an entry
 * has no look of its own.
 */
import {TransactionTypeId} from '#/constants/transactions';
import type {IconName} from '#/view/components/icons/iconMap';
import type {ColorName} from '#/view/styles/theme';

/** One value, or one for a charge and one for a credit. */
export type BySign<Value> = Value | readonly [charge: Value, credit: Value];

/**
 * Either part may be left out, as interest does with its ground.
 */
interface TransactionLook {
  icon?: BySign<IconName>;
  /** The ground behind the icon. */
  disc?: BySign<ColorName>;
}

const credit = {icon: 'ic_refresh', disc: 'lightestGreen'} as const;
/**
 * Blue when the amount is a charge, green when it is a credit.
 */
const payment = {icon: 'ic_dollar', disc: ['lightestBlue', 'lightestGreen']} as const;
/**
 * The fee itself stands on pink; the same type as a credit, such as a reversal, on green.
 */
const penalty = {icon: 'ic_circle_exclamation', disc: ['softPink', 'lightestGreen']} as const;
const provisionalCredit = {icon: 'ic_refresh', disc: ['lightestBlue', 'lightestGreen']} as const;
/**
 * Here the icon changes with the sign too: -59 shows the statement on yellow, 59 the exclamation
 * mark on green.
 */
const membershipFee = {
  icon: ['ic_statement', 'ic_circle_exclamation'],
  disc: ['lighterYellow', 'lightestGreen'],
} as const;

/** The kinds that don't simply look like their merchant. */
export const transactionLooks: Partial<Record<TransactionTypeId, TransactionLook>> = {
  [TransactionTypeId.ANNUAL_FEE]: membershipFee,
  [TransactionTypeId.CHECK_PAYMENT]: payment,
  [TransactionTypeId.COLLECTION_PAYMENT]: payment,
  [TransactionTypeId.CREDIT_REDEMPTION]: {icon: 'ic_dollar', disc: 'lightestGreen'},
  [TransactionTypeId.DISPUTE_CREDIT_CB]: credit,
  [TransactionTypeId.DISPUTE_CREDIT_Q2]: credit,
  [TransactionTypeId.INTEREST]: {icon: 'ic_interest'},
  [TransactionTypeId.INTEREST_ADJUSTMENT]: {icon: 'ic_interest', disc: ['lightestBlue', 'lightestGreen']},
  [TransactionTypeId.LATE_PAYMENT_FEE]: penalty,
  [TransactionTypeId.LATE_PAYMENT_FEE_ADJUSTMENT]: penalty,
  [TransactionTypeId.MONTHLY_FEE]: membershipFee,
  [TransactionTypeId.PROVISIONAL_CREDIT_FOR_DISPUTE]: provisionalCredit,
  [TransactionTypeId.PROVISIONAL_CREDIT_FOR_INTEREST]: provisionalCredit,
  [TransactionTypeId.RETURN]: credit,
  [TransactionTypeId.RETURNED_PAYMENT_FEE]: penalty,
  [TransactionTypeId.TOVRA_CREDIT]: credit,
  [TransactionTypeId.TOVRA_DEBIT]: {icon: 'ic_refresh'},
};

/**
 * Kept out of the table because such a fee is known by a flag: its type may be that of a purchase.
 */
export const cashLikeFeeLook = {
  icon: 'ic_interest',
  disc: ['lighterYellow', 'lightestGreen'],
} as const satisfies TransactionLook;
