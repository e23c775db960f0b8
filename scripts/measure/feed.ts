import {subHours} from 'date-fns/subHours';
import {shuffle} from 'es-toolkit/array';
import {newestFirst} from '#/reducers/root/newestFirst';
import {transactionsReducer} from '#/reducers/root/transactions';
import {listsByFilter, mergeNewestFirst} from '#/selectors/activityFeed/mergeItems';
import {transformLegacyPaymentsToActivityFeedItems} from '#/selectors/activityFeed/paymentItems';
import {transformTransactionsToActivityFeedItems} from '#/selectors/activityFeed/transactionItems';
import {partially} from '#/testing/partially';

const TRANSACTIONS = 10_000;
const PAYMENTS = 100;
const RUNS = 50;
const today = new Date();

/** What it takes to make the activity feed and its filters, in multiples of one sort of the shuffled transactions. */
export function measureFeed(): {name: string; value: number; unit: string}[] {
  const transactions = partially(transactionsReducer)(undefined, {
    type: 'GET_TRANSACTIONS_SUCCEEDED',
    payload: {transactions: Array.from({length: TRANSACTIONS}, (_, index) => transactionAnswer(index))},
  });
  const list = shuffle(transactions);
  const sort = () => newestFirst(list, ({transactionDate}) => transactionDate);
  const sorted = sort();
  const payments = Array.from({length: PAYMENTS}, (_, index) => ({
    amount: 25,
    date: subHours(today, 100 * index),
    id: index,
    isAutopay: false,
    onHold: false,
    paymentSourceId: 1,
    postedDate: null,
  }));
  const makeFeed = () =>
    listsByFilter(
      mergeNewestFirst(
        transformTransactionsToActivityFeedItems(sorted),
        transformLegacyPaymentsToActivityFeedItems(payments, new Date(0)),
      ),
    );
  return [
    {
      name: `activity feed with its filters over ${TRANSACTIONS} transactions`,
      value: Number((medianMs(makeFeed) / medianMs(sort)).toFixed(2)),
      unit: 'sorts',
    },
  ];
}

/** As the back-end sends it; every fourth is a payment by cheque. */
const transactionAnswer = (index: number) => ({
  amount: '-12.34',
  id: `transaction-${index}`,
  merchantCategoryCode: 'RES',
  transactionDate: subHours(today, index).toISOString(),
  transactionTypeId: index % 4 ? '00' : 'QQ',
});

function medianMs(work: () => unknown): number {
  const times = Array.from({length: RUNS}, () => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  return times.sort((one, other) => one - other)[RUNS / 2]!;
}
