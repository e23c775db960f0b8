import {min} from 'date-fns/min';
import {subDays} from 'date-fns/subDays';
import {actionTypes} from '#/actions/actionTypes';
import type {AppAction} from '#/actions/types';
import {initialEarliestDateToFetchNext} from '#/constants/firstPageDates';
import {TRANSACTIONS_PAGE_INCREMENT_DAYS} from '#/constants/transactions';
import {readDate} from './readDate';

export interface PaginationState {
  transactions: {
    /** Where the next, older page starts. Null before the first page, whose start follows from today. */
    earliestDateToFetchNext: Date | null;
  };
}

export const paginationInitialState: PaginationState = {transactions: {earliestDateToFetchNext: null}};

export function paginationReducer(state = paginationInitialState, action: AppAction): PaginationState {
  if (action.type !== actionTypes.GET_TRANSACTIONS_SUCCEEDED) return state;
  const present = state.transactions.earliestDateToFetchNext ?? initialEarliestDateToFetchNext();
  const pageStart = readDate(action.requestValues?.startDate) ?? present;
  // A first page that is loaded twice must not move the date twice, or its neighbour is never asked for.
  const next = min([present, subDays(pageStart, TRANSACTIONS_PAGE_INCREMENT_DAYS)]);
  return {transactions: {earliestDateToFetchNext: next}};
}
