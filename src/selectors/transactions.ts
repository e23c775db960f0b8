import {createSelector} from 'reselect';
import {newestFirst} from '#/reducers/root/newestFirst';
import type {Transaction} from '#/reducers/root/transactions';
import type {RootState} from '#/reducers/root/types';

/** Every transaction fetched so far, newest first. */
export const sortedTransactionsSelector = createSelector(
  [(state: RootState) => state.transactions],
  transactions => newestFirst(transactions, ({transactionDate}) => transactionDate),
);

/** A fee was charged because the transaction was as good as cash. */
export const hasCashLikeFeeSelector = (state: RootState, {id}: Transaction): boolean =>
  sortedTransactionsSelector(state).some(
    ({isCashLikeTransactionFee, originalTransactionId}) =>
      isCashLikeTransactionFee && originalTransactionId === id,
  );
