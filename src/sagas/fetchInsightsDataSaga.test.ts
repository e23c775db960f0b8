import {startOfMonth} from 'date-fns/startOfMonth';
import {runSaga} from 'redux-saga';
import type {AppAction} from '#/actions/types';
import {insightsInitialState} from '#/reducers/root/insights';
import {fetchInsightsData} from './fetchInsightsDataSaga';

const february = new Date(2023, 1);
const march = new Date(2023, 2);
const thisMonth = startOfMonth(new Date());

test.each([
  {title: 'a month without a total', dateSelected: march, held: [february], getSummaries: true},
  {title: 'a month that is over', dateSelected: march, held: [march], getSummaries: false},
  {title: 'the current month, which grows', dateSelected: thisMonth, held: [thisMonth], getSummaries: true},
])('for $title, totals are asked for: $getSummaries', ({dateSelected, getSummaries, held}) => {
  const sent: AppAction[] = [];
  const timeBased = {average: 0, summaries: held.map(date => ({amount: 1, date}))};
  const insights = {...insightsInitialState, dateSelected, timeBased};
  runSaga(
    {dispatch: (action: AppAction) => sent.push(action), getState: () => ({insights})},
    fetchInsightsData,
  );

  const request = {month: dateSelected.getMonth() + 1, year: dateSelected.getFullYear(), getSummaries};
  expect(sent.map(({payload}) => payload.values)).toEqual([request]);
});
