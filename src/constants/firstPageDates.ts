import {addDays} from 'date-fns/addDays';
import {subDays} from 'date-fns/subDays';
import {todayAtLoad} from './dates';
import {TRANSACTIONS_PAGE_INCREMENT_DAYS} from './transactions';

/**
 * Where the first page of activity starts and the older pages end. A function, as is `firstPageDates`: the
 * program may run for days, and each sign-in starts from its own day.
 */
export const initialEarliestDateToFetchNext = (): Date =>
  subDays(todayAtLoad, TRANSACTIONS_PAGE_INCREMENT_DAYS);

/** The first page of activity, up to tomorrow. */
export const firstPageDates = () => ({
  startDate: initialEarliestDateToFetchNext(),
  endDate: addDays(todayAtLoad, 1),
});
