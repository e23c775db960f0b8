/*
 * Turns card transactions into items of the activity feed. A filter first drops the records that
 * are no activity of their own, then each one left is wrapped with its feed type and a time to
 * sort by. The type is settled in steps: purchases first, then cash-like fees, then the type id,
 * and for late and returned payment fees the wording of the description as well.
 */
import {ActivityFeedTypes} from '#/constants/activityFeed';
import {
  TRANSACTION_TYPE_IDS_PURCHASES,
  TRANSACTION_TYPE_IDS_TO_OMIT,
  TransactionTypeId,
  transactionDescriptions,
} from '#/constants/transactions';
import type {Transaction} from '#/reducers/root/transactions';
import type {TransactionItem} from './types';

/** Keeps the order of the transactions. */
export const transformTransactionsToActivityFeedItems = (
  transactions: readonly Transaction[],
): TransactionItem[] =>
  transactions.filter(includeTransactionInActivityFeed).map(transaction => ({
    source: 'transaction',
    record: transaction,
    id: transaction.id,
    type: mapActivityFeedType(transaction),
    time: transaction.transactionDate?.getTime() ?? 0,
  }));

/** Payments from a bank account come from the payments' own lists; holds and a reissued card are no activity. */
function includeTransactionInActivityFeed({description, transactionTypeId}: Transaction): boolean {
  // Only the exact hold text marks a hold, so a check payment with another description, or none,
  // passes this test.
  const isCheckPaymentHold =
    transactionTypeId === TransactionTypeId.CHECK_PAYMENT &&
    description === transactionDescriptions.checkPaymentHold;
  // The null check comes first, so that the list lookup gets a real type id.
  return (
    transactionTypeId !== null &&
    transactionTypeId !== TransactionTypeId.REISSUE_CARD &&
    !TRANSACTION_TYPE_IDS_TO_OMIT.includes(transactionTypeId) &&
    !isCheckPaymentHold
  );
}

/**
 * Charges are negative: -12.5 with a purchase type id is a purchase, 0 or 12.5 is not.
 */
export const isTransactionPurchase = ({
  amount,
  isCashLikeTransactionFee,
  transactionTypeId,
}: Pick<Transaction, 'amount' | 'isCashLikeTransactionFee' | 'transactionTypeId'>): boolean =>
  transactionTypeId !== null &&
  TRANSACTION_TYPE_IDS_PURCHASES.includes(transactionTypeId) &&
  amount < 0 &&
  !isCashLikeTransactionFee;

export function mapActivityFeedType(transaction: Transaction): ActivityFeedTypes {
  const {amount, description, isCashLikeTransactionFee, transactionTypeId} = transaction;
  // Must come before the switch, where an ordinary purchase type id without a case of its own
  // would end as PAYMENT_OR_CREDIT.
  if (isTransactionPurchase(transaction)) return ActivityFeedTypes.PURCHASE;
  if (isCashLikeTransactionFee) {
    // A zero amount counts as the fee, not as its reversal.
    return amount > 0
      ? ActivityFeedTypes.CASH_LIKE_TRANSACTION_FEE_REVERSAL
      : ActivityFeedTypes.CASH_LIKE_TRANSACTION_FEE;
  }
  switch (transactionTypeId) {
    case TransactionTypeId.TOVRA_DEBIT:
      return ActivityFeedTypes.PURCHASE;
    case TransactionTypeId.CREDIT_REDEMPTION:
      return ActivityFeedTypes.CASHBACK_REDEEMED;
    case TransactionTypeId.RETURN:
      return ActivityFeedTypes.RETURNED_PURCHASE;
    case TransactionTypeId.ANNUAL_FEE:
      // Here, as for the monthly fee, a zero amount falls on the reversal side.
      return amount < 0
        ? ActivityFeedTypes.ANNUAL_MEMBERSHIP_FEE
        : ActivityFeedTypes.ANNUAL_MEMBERSHIP_FEE_REVERSAL;
    case TransactionTypeId.MONTHLY_FEE:
      return amount < 0
        ? ActivityFeedTypes.MONTHLY_MEMBERSHIP_FEE
        : ActivityFeedTypes.MONTHLY_MEMBERSHIP_FEE_REVERSAL;
    case TransactionTypeId.LATE_PAYMENT_FEE:
    case TransactionTypeId.LATE_PAYMENT_FEE_ADJUSTMENT:
      // The suffix completes the enum key: "Late fee reversal" gives LATE_PAYMENT_FEE_REVERSAL, a
      // description with neither word gives LATE_PAYMENT_FEE.
      return ActivityFeedTypes[`LATE_PAYMENT_FEE${changeOfFee(description, '_ADJUSTMENT', '_REVERSAL')}`];
    case TransactionTypeId.RETURNED_PAYMENT_FEE:
      return ActivityFeedTypes[`RETURNED_PAYMENT_FEE${changeOfFee(description, '_ADJUSTMENT', '_REVERSAL')}`];
    case TransactionTypeId.INTEREST:
      return ActivityFeedTypes.INTEREST;
    // A null type id ends here too.
    default:
      return ActivityFeedTypes.PAYMENT_OR_CREDIT;
  }
}

/** The processor tells only in words that a fee was changed or taken back. */
export function changeOfFee<Adjustment, Reversal>(
  description: string | null,
  adjustment: Adjustment,
  reversal: Reversal,
): Adjustment | Reversal | '' {
  // Adjustment wins when both words occur; case is ignored, and a null description matches
  // neither.
  if (/adjustment/i.test(description ?? '')) return adjustment;
  return /reversal/i.test(description ?? '') ? reversal : '';
}
