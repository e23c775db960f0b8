import {subDays} from 'date-fns/subDays';
import {actionTypes} from '#/actions/actionTypes';
import {renewToday, todayAtLoad} from '#/constants/dates';
import {firstPageDates} from '#/constants/firstPageDates';
import {initialState, rootReducer} from '#/reducers/root';
import type {RootState} from '#/reducers/root/types';
import {earliestDateFetchedSelector, earliestDateToFetchNextSelector} from './pagination';

const load = (state: RootState, requestValues = {startDate: earliestDateToFetchNextSelector(state)}) =>
  rootReducer(state, {
    type: actionTypes.GET_TRANSACTIONS_SUCCEEDED,
    payload: {transactions: []},
    requestValues,
  });

test('each page starts where the one before began, also when the first is loaded twice', () => {
  const first = load(initialState, firstPageDates());
  const again = load(first, firstPageDates());
  const second = load(again);

  const fetched = [initialState, first, again, second].map(earliestDateFetchedSelector);
  expect(fetched).toEqual([0, 90, 90, 180].map(days => subDays(todayAtLoad, days)));
});

test('the date is the same value until it changes, and a new day begins anew', () => {
  const before = earliestDateFetchedSelector(initialState);
  const unrelated = rootReducer(initialState, {type: actionTypes.GET_CARD_SUCCEEDED, payload: {apr: 3}});
  expect(earliestDateFetchedSelector(unrelated)).toBe(before);

  jest.useFakeTimers({now: subDays(todayAtLoad, -3)});
  renewToday();
  expect(earliestDateFetchedSelector(unrelated)).toEqual(subDays(before, -3));
  expect(earliestDateToFetchNextSelector(unrelated)).toEqual(subDays(before, 87));
});
