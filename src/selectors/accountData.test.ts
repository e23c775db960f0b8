import {FETCH_STATUS} from '#/constants/fetchStatus';
import {aggregateFetchStatuses} from './accountData';

const {FAIL, FETCHING, NOT_YET_FETCHED, SUCCESS} = FETCH_STATUS;

test.each([
  ['waits for the first transactions', [SUCCESS, SUCCESS], FETCHING, false, FETCHING],
  ['goes on while more transactions load', [SUCCESS, SUCCESS], FETCHING, true, SUCCESS],
  ['does without failed transactions', [SUCCESS, SUCCESS], FAIL, true, SUCCESS],
  ['fails before everything has answered', [FAIL, FETCHING], SUCCESS, true, FAIL],
  ['waits for what has not been asked for', [SUCCESS, NOT_YET_FETCHED], SUCCESS, true, NOT_YET_FETCHED],
])('account data %s', (_, statuses, transactionsStatus, hasAnswered, expected) => {
  expect(aggregateFetchStatuses(statuses, transactionsStatus, hasAnswered)).toBe(expected);
});
