import {keyBy} from 'es-toolkit/array';
import {isEqual} from 'es-toolkit/predicate';
import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import type {TransactionAnswer} from '#/api/activity';
import type {InsightsAnswer, InsightsDetailsAnswer, InsightsDetailsRequest} from '#/api/insights';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {readTransaction, type Transaction} from './transactions';

/** A month's spending in one category. Amounts are dollars, as everywhere in this slice. */
export interface InsightsCategory {
  amount: number;
  categoryName: string;
  /** Name of a glyph of the icon font. */
  icon: string;
  /** Share of the month's spending in percent. */
  percentOfTotal?: number | null;
}

/** A month's spending at one merchant. */
export interface InsightsMerchant {
  amount: number;
  merchantName: string;
  icon: string;
  /** Address of the merchant's logo. */
  imageUrl?: string | null;
  percentOfTotal?: number | null;
}

export interface InsightsSubscription {
  amount: number;
  merchantName: string;
  icon: string;
  imageUrl?: string | null;
  /** A payment for car insurance. */
  isAutoInsuranceRelated: boolean;
}

export interface InsightsSubscriptions {
  /** The member pays subscriptions with the card. */
  hasSubscriptionsOnTovra: boolean;
  subscriptions: InsightsSubscription[];
  total: number;
}

/** What was spent in one month. The date is the month's first moment on this device. */
export interface InsightsSummary {
  date: Date;
  amount: number;
}

/** One month's spending at the merchant or in the category whose details were asked for. */
export interface InsightsMonthDetails {
  monthlyTotal?: number;
  transactions: Transaction[];
}

export interface InsightsState {
  category: InsightsCategory[];
  /** First moment of the month being looked at. */
  dateSelected: Date;
  /** By month ("yyyy-MM"), oldest first. Empty until the latest request has been answered. */
  insightsDetails: Record<string, InsightsMonthDetails>;
  /** The latest request for details, and how it went. */
  insightsDetailsRequest: InsightsDetailsRequest | null;
  insightsDetailsStatus: FETCH_STATUS;
  merchant: InsightsMerchant[];
  /** How the request for the selected month went. Before its success the lists are those of another month. */
  monthStatus: FETCH_STATUS;
  subscriptions: InsightsSubscriptions;
  /** Monthly totals in the order in which they came, not in that of time. */
  timeBased: {average: number; summaries: InsightsSummary[]};
}

export const insightsInitialState: InsightsState = {
  category: [],
  dateSelected: startOfThisMonth(),
  insightsDetails: {},
  insightsDetailsRequest: null,
  insightsDetailsStatus: FETCH_STATUS.NOT_YET_FETCHED,
  merchant: [],
  monthStatus: FETCH_STATUS.NOT_YET_FETCHED,
  subscriptions: {hasSubscriptionsOnTovra: false, subscriptions: [], total: 0},
  timeBased: {average: 0, summaries: []},
};

export function insightsReducer(
  state: InsightsState = insightsInitialState,
  {type, payload, requestValues}: ReducerAction,
): InsightsState {
  switch (type) {
    case actionTypes.LOGIN_SUCCEEDED:
      return withThisMonth(state);
    case actionTypes.SET_INSIGHTS_DATE:
      return {...state, dateSelected: payload.date, monthStatus: FETCH_STATUS.NOT_YET_FETCHED};
    case actionTypes.GET_INSIGHTS_REQUESTED:
      return isForSelectedMonth(state, payload.values)
        ? {...state, monthStatus: FETCH_STATUS.FETCHING}
        : state;
    case actionTypes.GET_INSIGHTS_SUCCEEDED: {
      const timeBased = withSummaries(state.timeBased, payload.timeBasedSummaries);
      if (!isForSelectedMonth(state, requestValues)) return {...state, timeBased};
      const {categories: category, merchants: merchant, subscriptions} = payload;
      return {...state, category, merchant, monthStatus: FETCH_STATUS.SUCCESS, subscriptions, timeBased};
    }
    case actionTypes.GET_INSIGHTS_FAILED:
      // The month may have been asked for twice.
      return isForSelectedMonth(state, requestValues) && state.monthStatus !== FETCH_STATUS.SUCCESS
        ? {...state, monthStatus: FETCH_STATUS.FAIL}
        : state;
    case actionTypes.GET_INSIGHTS_DETAILS_REQUESTED:
      return {
        ...state,
        insightsDetails: {},
        insightsDetailsRequest: payload.values,
        insightsDetailsStatus: FETCH_STATUS.FETCHING,
      };
    case actionTypes.GET_INSIGHTS_DETAILS_SUCCEEDED:
      return isEqual(requestValues, state.insightsDetailsRequest)
        ? {
            ...state,
            insightsDetails: detailsOf(payload.insightsDetails),
            insightsDetailsStatus: FETCH_STATUS.SUCCESS,
          }
        : state;
    case actionTypes.GET_INSIGHTS_DETAILS_FAILED:
      // A row pressed twice asks twice.
      return isEqual(requestValues, state.insightsDetailsRequest) &&
        state.insightsDetailsStatus !== FETCH_STATUS.SUCCESS
        ? {...state, insightsDetailsStatus: FETCH_STATUS.FAIL}
        : state;
    default:
      return state;
  }
}

/** For a sign-in: the program may have been loaded in an earlier month. */
function withThisMonth(state: InsightsState): InsightsState {
  const dateSelected = startOfThisMonth();
  return dateSelected.getTime() === state.dateSelected.getTime() ? state : {...state, dateSelected};
}

function startOfThisMonth(): Date {
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth());
}

/** Answers arrive in any order, also after the member has moved on to another month. */
function isForSelectedMonth(
  {dateSelected}: InsightsState,
  requested: {month?: number; year?: number} | undefined,
): boolean {
  const {month = dateSelected.getMonth() + 1, year = dateSelected.getFullYear()} = requested ?? {};
  return month === dateSelected.getMonth() + 1 && year === dateSelected.getFullYear();
}

/** A month's latest total counts: it grows with each purchase. */
function withSummaries(
  held: InsightsState['timeBased'],
  answer: InsightsAnswer['timeBasedSummaries'],
): InsightsState['timeBased'] {
  const latest = answer.summaries.map(summary => ({...summary, date: startOfMonthAsWritten(summary.date)}));
  const answeredMonths = new Set(latest.map(({date}) => date.getTime()));
  const others = held.summaries.filter(({date}) => !answeredMonths.has(date.getTime()));
  return {average: answer.average ?? held.average, summaries: [...others, ...latest]};
}

/**
 * The month that a summary's text names, on this device's calendar. Read as an instant, the first moment of March
 * in New York would be in February further west.
 */
function startOfMonthAsWritten(date: string | Date): Date {
  if (date instanceof Date) return new Date(date.getFullYear(), date.getMonth());
  const [year, month] = date.split('-').map(part => Number.parseInt(part, 10));
  return new Date(year ?? Number.NaN, (month ?? Number.NaN) - 1);
}

function detailsOf(answer: InsightsDetailsAnswer['insightsDetails']): InsightsState['insightsDetails'] {
  const months = Object.entries(answer).sort(([one], [other]) => one.localeCompare(other));
  return Object.fromEntries(
    months.map(([month, {monthlyTotal, transactions}]) => [
      `${month.slice(0, 4)}-${month.slice(4)}`,
      {monthlyTotal, transactions: transactionsOf(transactions ?? [])},
    ]),
  );
}

/** Each once, as the last record of its identifier has it. */
const transactionsOf = (transactions: TransactionAnswer[]): Transaction[] =>
  Object.values(keyBy(transactions.map(readTransaction), ({id}) => id));
