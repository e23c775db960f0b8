import {actionTypes} from '#/actions/actionTypes';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {partially} from '#/testing/partially';
import {type InsightsState, insightsInitialState, insightsReducer} from './insights';

const reduce = partially(insightsReducer);

const march = new Date(2023, 2);
const inMarch: InsightsState = {...insightsInitialState, dateSelected: march};

const answer = (summaries: object[] = [], average: number | null = 100) => ({
  categories: [{amount: 5, categoryName: 'Travel', icon: 'plane'}],
  merchants: [],
  subscriptions: {hasSubscriptionsOnTovra: true, subscriptions: [], total: 9},
  timeBasedSummaries: {average, summaries},
});
const receive = (state: InsightsState, payload: object, month: number) =>
  reduce(state, {
    type: actionTypes.GET_INSIGHTS_SUCCEEDED,
    payload,
    requestValues: {month, year: 2023, getSummaries: true},
  });

test('a late answer leaves the lists of the selected month alone and still brings its summaries', () => {
  const summary = {date: '2023-02-01T00:00:00-05:00', amount: 40};
  const late = receive(inMarch, answer([summary]), 2);
  expect(late).toMatchObject({category: [], monthStatus: FETCH_STATUS.NOT_YET_FETCHED});
  expect(late.timeBased.summaries).toHaveLength(1);

  expect(receive(late, answer(), 3)).toMatchObject({
    category: [{categoryName: 'Travel'}],
    monthStatus: FETCH_STATUS.SUCCESS,
  });
});

test('summaries belong to the month that is written, and the latest of each counts', () => {
  // As an instant this is still February on almost every device.
  const first = receive(inMarch, answer([{date: '2023-03-01T00:00:00+14:00', amount: 40}]), 3);
  expect(first.timeBased.summaries).toEqual([{date: march, amount: 40}]);

  const again = [
    {date: '2023-03-01T00:00:00-05:00', amount: 41},
    {date: '2023-01-01T00:00:00-05:00', amount: 12},
  ];
  expect(receive(first, answer(again, null), 3).timeBased).toEqual({
    average: 100,
    summaries: [
      {date: march, amount: 41},
      {date: new Date(2023, 0), amount: 12},
    ],
  });
});

test('only the failure of the selected month counts, and not once that month has come', () => {
  const fail = (state: InsightsState, month: number) =>
    reduce(state, {type: actionTypes.GET_INSIGHTS_FAILED, requestValues: {month, year: 2023}});
  expect(fail(inMarch, 2).monthStatus).toBe(FETCH_STATUS.NOT_YET_FETCHED);
  expect(fail(inMarch, 3).monthStatus).toBe(FETCH_STATUS.FAIL);
  expect(fail(receive(inMarch, answer(), 3), 3).monthStatus).toBe(FETCH_STATUS.SUCCESS);
});

describe('details', () => {
  const shop = {categoryName: '', merchantName: 'Corner Shop', month: 1, year: 2023};
  const cafe = {...shop, merchantName: 'Corner Café'};
  const ask = (state: InsightsState, values: object) =>
    reduce(state, {type: actionTypes.GET_INSIGHTS_DETAILS_REQUESTED, payload: {values}});
  const receiveDetails = (state: InsightsState, insightsDetails: object, requestValues: object) =>
    reduce(state, {
      type: actionTypes.GET_INSIGHTS_DETAILS_SUCCEEDED,
      payload: {insightsDetails},
      requestValues,
    });

  test('are kept oldest month first, each transaction once', () => {
    const transactions = [
      {id: '7', amount: '-3'},
      {id: '2', amount: '-1'},
    ];
    const months = {'202301': {monthlyTotal: 4, transactions}, '202212': {transactions: null}};
    const {insightsDetails} = receiveDetails(ask(inMarch, shop), months, shop);
    expect(Object.keys(insightsDetails)).toEqual(['2022-12', '2023-01']);
    expect(insightsDetails['2022-12']?.transactions).toEqual([]);
    expect(insightsDetails['2023-01']?.transactions.map(({id}) => id)).toEqual(['2', '7']);
  });

  test('of one merchant never stand under the name of another', () => {
    const held = receiveDetails(ask(inMarch, shop), {'202301': {monthlyTotal: 4}}, shop);
    const asked = ask(held, cafe);
    expect(asked).toMatchObject({insightsDetails: {}, insightsDetailsStatus: FETCH_STATUS.FETCHING});
    expect(receiveDetails(asked, {'202301': {monthlyTotal: 4}}, shop)).toBe(asked);
    expect(receiveDetails(asked, {'202301': {monthlyTotal: 9}}, cafe)).toMatchObject({
      insightsDetails: {'2023-01': {monthlyTotal: 9}},
      insightsDetailsStatus: FETCH_STATUS.SUCCESS,
    });
  });

  test('stay when a second press on their row asks again in vain', () => {
    const held = receiveDetails(ask(ask(inMarch, shop), shop), {'202301': {monthlyTotal: 4}}, shop);
    const failure = {type: actionTypes.GET_INSIGHTS_DETAILS_FAILED, requestValues: shop};
    expect(reduce(held, failure)).toBe(held);
  });
});
