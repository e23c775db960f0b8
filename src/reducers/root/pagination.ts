import {min} from 'date-fns/min';
import {subDays} from 'date-fns/subDays';
import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {initialEarliestDateToFetchNext} from '#/constants/firstPageDates';
import {TRANSACTIONS_PAGE_INCREMENT_DAYS} from '#/constants/transactions';
import {readDate} from './readDate';

export interface PaginationState {
  transactions: {
    /** Where the next, older page starts. Null before the first page, whose start follows from today. */
    earliestDateToFetchNext: Date | null;
  };
  cashbackTransactions: {
    /** The end of the newest page whose cash back could not be read; the next page reaches up to there. */
    missingUntil: Date | null;
  };
}

export const paginationInitialState: PaginationState = {
  transactions: {earliestDateToFetchNext: null},
  cashbackTransactions: {missingUntil: null},
};

export function paginationReducer(state = paginationInitialState, action: ReducerAction): PaginationState {
  const {missingUntil} = state.cashbackTransactions;
  const pageEnd = readDate(action.requestValues?.endDate);
  switch (action.type) {
    case actionTypes.GET_TRANSACTIONS_SUCCEEDED:
      return {...state, transactions: {earliestDateToFetchNext: startOfNextPage(state, action)}};
    case actionTypes.GET_CASHBACK_TRANSACTIONS_FAILED:
      return pageEnd && !(missingUntil && missingUntil > pageEnd)
        ? {...state, cashbackTransactions: {missingUntil: pageEnd}}
        : state;
    case actionTypes.GET_CASHBACK_TRANSACTIONS_SUCCEEDED:
      // A first page that is read again says nothing about the older ones.
      return pageEnd && missingUntil?.getTime() === pageEnd.getTime()
        ? {...state, cashbackTransactions: {missingUntil: null}}
        : state;
    default:
      return state;
  }
}

function startOfNextPage(state: PaginationState, action: ReducerAction): Date {
  const present = state.transactions.earliestDateToFetchNext ?? initialEarliestDateToFetchNext();
  const pageStart = readDate(action.requestValues?.startDate) ?? present;
  // A first page that is loaded twice must not move the date twice, or its neighbour is never asked for.
  return min([present, subDays(pageStart, TRANSACTIONS_PAGE_INCREMENT_DAYS)]);
}
