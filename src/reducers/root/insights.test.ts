import {actionTypes} from '#/actions/actionTypes';
import {type InsightsState, insightsInitialState, insightsReducer} from './insights';

const march = new Date(2023, 2);
const inMarch: InsightsState = {...insightsInitialState, dateSelected: march};

const answer = (summaries: object[] = [], average: number | null = 100) => ({
  categories: [{amount: 5, categoryName: 'Travel', icon: 'plane'}],
  merchants: [],
  subscriptions: {hasSubscriptionsOnTovra: true, subscriptions: [], total: 9},
  timeBasedSummaries: {average, summaries},
});
const receive = (state: InsightsState, payload: object, month: number) =>
  insightsReducer(state, {
    type: actionTypes.GET_INSIGHTS_SUCCEEDED,
    payload,
    requestValues: {month, year: 2023, getSummaries: true},
  });

test('a late answer leaves the lists of the selected month alone and still brings its summaries', () => {
  const summary = {date: '2023-02-01T00:00:00-05:00', amount: 40};
  const late = receive(inMarch, answer([summary]), 2);
  expect(late).toMatchObject({category: [], isSelectedMonthAnswered: false});
  expect(late.timeBased.summaries).toHaveLength(1);

  expect(receive(late, answer(), 3)).toMatchObject({
    category: [{categoryName: 'Travel'}],
    isSelectedMonthAnswered: true,
  });
});

test('summaries belong to the month that is written, and each month is held once', () => {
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
      {date: march, amount: 40},
      {date: new Date(2023, 0), amount: 12},
    ],
  });
});

test('details are replaced whole, oldest month first', () => {
  const state = insightsReducer(
    {...inMarch, insightsDetails: {'2020-01': {transactions: []}}},
    {
      type: actionTypes.GET_INSIGHTS_DETAILS_SUCCEEDED,
      payload: {
        insightsDetails: {
          '202301': {
            monthlyTotal: 3,
            transactions: [
              {id: '7', amount: '-3'},
              {id: '2', amount: '-1'},
            ],
          },
          '202212': {transactions: null},
        },
      },
      requestValues: {categoryName: '', merchantName: 'Corner Shop', month: 1, year: 2023},
    },
  );

  expect(Object.keys(state.insightsDetails)).toEqual(['2022-12', '2023-01']);
  expect(state.insightsDetails['2022-12']?.transactions).toEqual([]);
  expect(state.insightsDetails['2023-01']?.transactions.map(({id}) => id)).toEqual(['2', '7']);
  expect(state.insightsDetailsKeys).toEqual({categoryName: '', merchantName: 'Corner Shop'});
});
