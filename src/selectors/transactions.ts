import {createSelector} from 'reselect';
import {newestFirst} from '#/reducers/root/newestFirst';
import type {RootState} from '#/reducers/root/types';

export const idsSelector = (state: RootState) => state.transactions.result.transactions;
export const transactionsDataSelector = (state: RootState) => state.transactions.entities.transactions;

/** Every transaction fetched so far, newest first. */
export const sortedTransactionsSelector = createSelector(
  [idsSelector, transactionsDataSelector],
  (ids, transactions) =>
    newestFirst(
      ids.map(id => transactions[id]!),
      ({transactionDate}) => transactionDate,
    ),
);
