/*
 * Reads the cash back figures from the state and finds what a single transaction has earned.
 */
import type {Transaction} from '#/reducers/root/transactions';
import type {RootState} from '#/reducers/root/types';

export const balanceSelector = (state: RootState) => state.cashback.balance;
export const earningsTransactionsSelector = (state: RootState) => state.cashback.earningsTransactions;
export const fetchCashbackStatusSelector = (state: RootState) => state.cashback.fetchCashbackStatus;
export const onTimePaymentStatusesTowardsNextTierSelector = (state: RootState) =>
  state.cashback.onTimePaymentStatusesTowardsNextTier;
/**
 * A missing figure reads as 0, whereas the other figures are passed on as stored.
 */
export const pendingEarningsSelector = (state: RootState) => state.cashback.pendingEarnings ?? 0;
export const rateSelector = (state: RootState) => state.cashback.rate;
export const totalEarningsSelector = (state: RootState) => state.cashback.totalEarnings;
export const totalOnTimePaymentsSelector = (state: RootState) => state.cashback.totalOnTimePayments;

/** What a transaction has earned; a refund shows what its purchase had. Null when there was nothing. */
export function cashbackOfTransactionSelector(
  {cashback: {transactions}}: RootState,
  {id, originalTransactionId}: Transaction,
) {
  // Ids are put in lower case first, so the map must be keyed that way. The transaction's own
  // entry wins over that of its original, and an entry is passed over only when null or undefined.
  return transactions[id.toLowerCase()] ?? transactions[originalTransactionId?.toLowerCase() ?? ''] ?? null;
}
