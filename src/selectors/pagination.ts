import {addDays} from 'date-fns/addDays';
import {subDays} from 'date-fns/subDays';
import {getToday} from '#/constants/dates';
import {TRANSACTIONS_PAGE_INCREMENT_DAYS} from '#/constants/transactions';
import type {RootState} from '#/reducers/root/types';
import {createDaySelector} from './createDaySelector';

/** Where the next, older page of transactions starts. */
export const earliestDateToFetchNextSelector = createDaySelector(
  [(state: RootState) => state.pagination.transactions.earliestDateToFetchNext, getToday],
  (earliestDate, today) => earliestDate ?? subDays(today, TRANSACTIONS_PAGE_INCREMENT_DAYS),
);

/** Where the oldest page fetched so far starts: today while there is none. */
export const earliestDateFetchedSelector = createDaySelector([earliestDateToFetchNextSelector], date =>
  addDays(date, TRANSACTIONS_PAGE_INCREMENT_DAYS),
);

/** Up to where the cash back of older transactions is still missing; null while none is. */
export const cashbackMissingUntilSelector = (state: RootState) =>
  state.pagination.cashbackTransactions.missingUntil;
