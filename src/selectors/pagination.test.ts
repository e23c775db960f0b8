import {subDays} from 'date-fns/subDays';
import {actionTypes} from '#/actions/actionTypes';
import {renewToday, todayAtLoad} from '#/constants/dates';
import {firstPageDates} from '#/constants/firstPageDates';
import {initialState, rootReducer} from '#/reducers/root';
import type {RootState} from '#/reducers/root/types';
import {
  cashbackMissingUntilSelector,
  earliestDateFetchedSelector,
  earliestDateToFetchNextSelector,
} from './pagination';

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

test('cash back that could not be read is asked for until a page reaches up to it', () => {
  const pageUntil = (day: number) => ({requestValues: {endDate: new Date(2024, 2, day)}});
  const outcomes = [
    {type: actionTypes.GET_CASHBACK_TRANSACTIONS_FAILED, ...pageUntil(20)},
    {type: actionTypes.GET_CASHBACK_TRANSACTIONS_FAILED, ...pageUntil(10)},
    {type: actionTypes.GET_CASHBACK_TRANSACTIONS_SUCCEEDED, payload: {}, ...pageUntil(10)},
  ];
  const state = outcomes.reduce(rootReducer, initialState);
  expect(cashbackMissingUntilSelector(state)).toEqual(new Date(2024, 2, 20));

  const repeated = {type: actionTypes.GET_CASHBACK_TRANSACTIONS_SUCCEEDED, payload: {}, ...pageUntil(20)};
  expect(cashbackMissingUntilSelector(rootReducer(state, repeated))).toBeNull();
});
