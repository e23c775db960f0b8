import {format} from 'date-fns/format';
import {subDays} from 'date-fns/subDays';
import {subHours} from 'date-fns/subHours';
import {combineReducers} from 'redux';
import {actionTypes} from '#/actions/actionTypes';
import type {AppAction} from '#/actions/types';
import {cardReducer} from '#/reducers/root/card';
import {paymentSourcesReducer} from '#/reducers/root/paymentSources';
import {processorPaymentsReducer} from '#/reducers/root/processorPayments';
import {transactionsReducer} from '#/reducers/root/transactions';
import type {RootState} from '#/reducers/root/types';
import {totalBalanceTodaySelector} from '#/selectors/card';
import {chargesThisMonthSelector} from '#/selectors/spendingSummary';
import {cycleStartInterestAdjustmentSelector, dateToTransactionsSelector} from '#/selectors/statements';
import {sortedTransactionsSelector} from '#/selectors/transactions';
import {partially} from '#/testing/partially';

const TRANSACTIONS = 10_000;
const PAGE = 1_000;
const TRANSACTIONS_A_DAY = 10;
const RUNS = 50;

/** The slices that money is reckoned from, without those that need a device. */
const reducer = partially(
  combineReducers({
    card: cardReducer,
    paymentSources: paymentSourcesReducer,
    processorPayments: processorPaymentsReducer,
    transactions: transactionsReducer,
  }),
);
const today = new Date();
const statements = {
  closedStatement: null,
  openCycleDateValues: {billingCycleFromDate: subDays(today, 30), billingCycleToDate: today},
};
type Slices = ReturnType<typeof reducer>;
const screenState = (slices: Slices) => ({...slices, statements}) as unknown as RootState;

const cycleSelectors = [
  dateToTransactionsSelector,
  cycleStartInterestAdjustmentSelector,
  chargesThisMonthSelector,
];
const readAll = (state: RootState) =>
  [sortedTransactionsSelector, totalBalanceTodaySelector, ...cycleSelectors].map(select => select(state));

/**
 * What the store does with many transactions, in multiples of one plain pass in the same run: looking each of them
 * up by its identifier and adding up the amounts.
 */
export function measureState(): {name: string; value: number; unit: string}[] {
  const loaded = reducer(undefined, pageOf(TRANSACTIONS, 0));
  const nextPage = pageOf(PAGE, TRANSACTIONS - PAGE / TRANSACTIONS_A_DAY);
  const unrelated: AppAction = {type: actionTypes.GET_PAYMENT_SOURCES_SUCCEEDED, payload: {}};
  const newList = () => screenState({...loaded, transactions: [...loaded.transactions]});

  const byId = new Map(loaded.transactions.map(transaction => [transaction.id, transaction]));
  const pass = medianMs(
    () => loaded.transactions,
    transactions => {
      let sum = 0;
      for (const {id} of transactions) sum += byId.get(id)!.amount;
      return sum;
    },
  );
  readAll(screenState(loaded));
  const results = {
    [`dispatch that concerns none of ${TRANSACTIONS} transactions`]: medianMs(
      () => loaded,
      slices => readAll(screenState(reducer(slices, unrelated))),
    ),
    [`read a page of ${PAGE} transactions`]: medianMs(
      () => undefined,
      slices => reducer(slices, nextPage),
    ),
    [`read it and merge it into ${TRANSACTIONS}`]: medianMs(
      () => loaded,
      slices => reducer(slices, nextPage),
    ),
    [`sort ${TRANSACTIONS} transactions after a merge`]: medianMs(newList, sortedTransactionsSelector),
    [`balance of today and billing cycle over ${TRANSACTIONS} transactions`]: medianMs(() => {
      const state = newList();
      sortedTransactionsSelector(state);
      return state;
    }, readAll),
  };
  return Object.entries(results).map(([name, ms]) => ({
    name,
    value: Number((ms / pass).toFixed(2)),
    unit: 'passes',
  }));
}

/** A page as the back-end sends it, newest first. */
function pageOf(count: number, firstId: number): AppAction {
  const transactions = Array.from({length: count}, (_, index) => {
    const date = subHours(today, (24 / TRANSACTIONS_A_DAY) * (firstId + index));
    return {
      amount: '-12.34',
      businessDate: format(date, 'yyyy-MM-dd'),
      id: `transaction-${firstId + index}`,
      isPending: index < TRANSACTIONS_A_DAY,
      merchantCategoryCode: 'RES',
      transactionDate: date.toISOString(),
      transactionTypeId: '00',
    };
  });
  return {type: actionTypes.GET_TRANSACTIONS_SUCCEEDED, payload: {transactions}};
}

function medianMs<Input>(prepare: () => Input, work: (input: Input) => unknown): number {
  const times = Array.from({length: RUNS}, () => {
    const input = prepare();
    const start = performance.now();
    work(input);
    return performance.now() - start;
  });
  return times.sort((one, other) => one - other)[RUNS / 2]!;
}
