/*
 * Sorts the rows of the activity feed: for each row type, a table gives the filter that lists it,
 * the sheet that a press opens and the name used in the reports. The string values of the row
 * types, not their constant names, are the keys of that table. Rows that behave alike share their
 * settings through a few constants declared above it.
 */
import {ModalName} from './modalNames';
import {namesAsValues, type ValueOf} from './namesAsValues';

/** What a row of the activity feed stands for. */
export const ActivityFeedTypes = {
  ANNUAL_FEE_PLACEHOLDER: 'annual_fee_placeholder',
  ANNUAL_MEMBERSHIP_FEE: 'annual_membership_fee',
  ANNUAL_MEMBERSHIP_FEE_REVERSAL: 'annual_membership_fee_reversal',
  CASH_LIKE_TRANSACTION_FEE: 'cash_like_transaction_fee',
  CASH_LIKE_TRANSACTION_FEE_REVERSAL: 'cash_like_transaction_fee_reversal',
  CASHBACK_EARNINGS: 'cashback_earnings',
  CASHBACK_REDEEMED: 'cashback_redeemed',
  CLO_AUTH_EVENT: 'clo_auth_event',
  DOSH_MERCHANT_OFFER: 'dosh_merchant_offer',
  INTEREST: 'interest',
  LATE_PAYMENT_FEE: 'late_payment_fee',
  LATE_PAYMENT_FEE_ADJUSTMENT: 'late_payment_fee_adjustment',
  LATE_PAYMENT_FEE_REVERSAL: 'late_payment_fee_reversal',
  MONTHLY_MEMBERSHIP_FEE: 'monthly_membership_fee',
  MONTHLY_MEMBERSHIP_FEE_REVERSAL: 'monthly_membership_fee_reversal',
  NEW_MEMBER: 'new_member',
  PAYMENT_OR_CREDIT: 'payment_or_credit',
  PURCHASE: 'purchase',
  RETURNED_PAYMENT_FEE: 'returned_payment_fee',
  RETURNED_PAYMENT_FEE_ADJUSTMENT: 'returned_payment_fee_adjustment',
  RETURNED_PAYMENT_FEE_REVERSAL: 'returned_payment_fee_reversal',
  RETURNED_PURCHASE: 'returnedPurchase',
  STATEMENT: 'statement',
} as const;
/**
 * Bears the same name as the constant, so one import serves both as the union of the values and as
 * the object that holds them.
 */
export type ActivityFeedTypes = ValueOf<typeof ActivityFeedTypes>;

export const ActivityFeedFilterTypes = namesAsValues(
  'all',
  'feesAndInterest',
  'paymentsAndCredits',
  'perks',
  'purchases',
  'statements',
);
export type ActivityFeedFilterTypes = ValueOf<typeof ActivityFeedFilterTypes>;

interface ActivityFeedItemConfig {
  /** The filter that lists such rows, beside "All". */
  filterType?: ActivityFeedFilterTypes;
  /** The sheet that a press opens. */
  modalName?: ModalName;
  /** What the press is called in the reports. */
  trackingEventsType: string;
}

/**
 * Rows refer to this very object instead of a copy, so a change here reaches each of them.
 * Interest is listed under the same filter but does not use it, since it opens the payment sheet.
 */
const fee: ActivityFeedItemConfig = {
  filterType: 'feesAndInterest',
  modalName: ModalName.fees,
  trackingEventsType: 'fees',
};
/**
 * Has no filter of its own, because the rows that spread it differ: redeemed cash back is listed
 * under perks, purchases and returned purchases under purchases.
 */
const transaction = {modalName: ModalName.transactionDetail, trackingEventsType: 'transaction'};
const paymentOrCredit = {
  modalName: ModalName.paymentOrCreditDetail,
  trackingEventsType: 'paymentOrCredit',
};

/**
 * The Record type makes a row type without an entry a compile error. Keys must match the values
 * letter by letter: RETURNED_PURCHASE is found under "returnedPurchase", unlike its neighbours in
 * snake_case. The entries for new members and for "dosh_merchant_offer" name neither filter nor
 * sheet.
 */
export const activityFeedItemConfig: Record<ActivityFeedTypes, ActivityFeedItemConfig> = {
  annual_fee_placeholder: fee,
  annual_membership_fee: fee,
  annual_membership_fee_reversal: fee,
  cash_like_transaction_fee: fee,
  cash_like_transaction_fee_reversal: fee,
  cashback_earnings: {
    filterType: 'perks',
    modalName: ModalName.cashbackEarningsDetails,
    trackingEventsType: 'cashbackEarnings',
  },
  cashback_redeemed: {filterType: 'perks', ...transaction},
  clo_auth_event: {
    filterType: 'perks',
    modalName: ModalName.cardLinkedOfferAuthEventDetails,
    trackingEventsType: 'cardLinkedOfferAuthEvent',
  },
  dosh_merchant_offer: {trackingEventsType: 'doshMerchantOffer'},
  interest: {filterType: 'feesAndInterest', ...paymentOrCredit},
  late_payment_fee: fee,
  late_payment_fee_adjustment: fee,
  late_payment_fee_reversal: fee,
  monthly_membership_fee: fee,
  monthly_membership_fee_reversal: fee,
  new_member: {trackingEventsType: 'newMember'},
  payment_or_credit: {filterType: 'paymentsAndCredits', ...paymentOrCredit},
  purchase: {filterType: 'purchases', ...transaction},
  returned_payment_fee: fee,
  returned_payment_fee_adjustment: fee,
  returned_payment_fee_reversal: fee,
  returnedPurchase: {filterType: 'purchases', ...transaction},
  statement: {
    filterType: 'statements',
    modalName: ModalName.statementSummary,
    trackingEventsType: 'statement',
  },
};
