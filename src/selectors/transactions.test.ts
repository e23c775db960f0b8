import {TransactionResponseFactory} from '#/mocks/factories/transactions';
import type {RootState} from '#/reducers/root/types';
import {stateAfter} from '#/testing/stateAfter';
import {earliestDateFetchedSelector} from './pagination';
import {checkOrCollectionsPaymentsAfterClosedStatementSelector} from './paymentStatus';
import {postedPaymentsAfterClosedStatementSelector} from './processorPayments';
import {scheduledPaymentsThisPaymentCycleSelector} from './scheduledPayments';
import {dateToTransactionsSelector} from './statements';
import {sortedTransactionsSelector} from './transactions';

const GET_TRANSACTIONS_SUCCEEDED = {
  transactions: [
    {id: 'old', transactionDate: '2024-03-01T12:00:00Z'},
    {id: 'undated', transactionDate: null},
    {id: 'new', transactionDate: '2024-03-02T12:00:00Z'},
    {id: 'new too', transactionDate: '2024-03-02T12:00:00Z'},
  ].map(record => ({...TransactionResponseFactory.build(), ...record})),
};

test('transactions come newest first, those of one moment in the reverse of their order', () => {
  const transactions = sortedTransactionsSelector(stateAfter({GET_TRANSACTIONS_SUCCEEDED}));
  expect(transactions.map(({id}) => id)).toEqual(['new too', 'new', 'old', 'undated']);
});

test.each<[string, (state: RootState) => unknown]>(
  Object.entries({
    checkOrCollectionsPaymentsAfterClosedStatementSelector,
    dateToTransactionsSelector,
    earliestDateFetchedSelector,
    postedPaymentsAfterClosedStatementSelector,
    scheduledPaymentsThisPaymentCycleSelector,
    sortedTransactionsSelector,
  }),
)('%s does nothing for an action that does not concern it', (_name, select) => {
  const before = stateAfter({GET_TRANSACTIONS_SUCCEEDED});
  const after = stateAfter({GET_CARD_SUCCEEDED: {apr: 3}}, before);

  expect(after).not.toBe(before);
  expect(select(after)).toBe(select(before));
});
