import {runSaga} from 'redux-saga';
import type {AppAction} from '#/actions/types';
import {insightsInitialState} from '#/reducers/root/insights';
import {fetchInsightsData} from './fetchInsightsDataSaga';

const march = new Date(2023, 2);

test.each([
  {held: 'no month', summaries: [], getSummaries: true},
  {held: 'another month', summaries: [{date: new Date(2023, 1), amount: 1}], getSummaries: true},
  {held: 'the month', summaries: [{date: new Date(2023, 2), amount: 1}], getSummaries: false},
])('with the total of $held held, totals are asked for: $getSummaries', ({summaries, getSummaries}) => {
  const sent: AppAction[] = [];
  const insights = {...insightsInitialState, dateSelected: march, timeBased: {average: 0, summaries}};
  runSaga(
    {dispatch: (action: AppAction) => sent.push(action), getState: () => ({insights})},
    fetchInsightsData,
  );

  expect(sent.map(({payload}) => payload.values)).toEqual([{month: 3, year: 2023, getSummaries}]);
});
