import {keyBy} from 'es-toolkit/array';
import {actionTypes} from '#/actions/actionTypes';
import type {AppAction} from '#/actions/types';
import type {TransactionAnswer} from '#/api/activity';
import type {InsightsAnswer, InsightsDetailsAnswer} from '#/api/insights';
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

/** What details were asked for: the name that does not apply is empty. */
export interface InsightsDetailsKeys {
  categoryName: string;
  merchantName: string;
}

export interface InsightsState {
  category: InsightsCategory[];
  /** First moment of the month being looked at. */
  dateSelected: Date;
  /** By month ("yyyy-MM"), oldest first. */
  insightsDetails: Record<string, InsightsMonthDetails>;
  /** What `insightsDetails` are about; null before the first answer. */
  insightsDetailsKeys: InsightsDetailsKeys | null;
  /** The selected month's answer, or its failure, is in. Until then the lists are those of another month. */
  isSelectedMonthAnswered: boolean;
  merchant: InsightsMerchant[];
  subscriptions: InsightsSubscriptions;
  /** Monthly totals in the order in which they came, not in that of time. */
  timeBased: {average: number; summaries: InsightsSummary[]};
}

export const insightsInitialState: InsightsState = {
  category: [],
  dateSelected: startOfThisMonth(),
  insightsDetails: {},
  insightsDetailsKeys: null,
  isSelectedMonthAnswered: false,
  merchant: [],
  subscriptions: {hasSubscriptionsOnTovra: false, subscriptions: [], total: 0},
  timeBased: {average: 0, summaries: []},
};

export function insightsReducer(
  state: InsightsState = insightsInitialState,
  {type, payload, requestValues}: AppAction,
): InsightsState {
  switch (type) {
    case actionTypes.LOGIN_SUCCEEDED:
      return withThisMonth(state);
    case actionTypes.SET_INSIGHTS_DATE:
      return {...state, dateSelected: payload.date, isSelectedMonthAnswered: false};
    case actionTypes.GET_INSIGHTS_SUCCEEDED: {
      const timeBased = withSummaries(state.timeBased, payload.timeBasedSummaries);
      if (!isForSelectedMonth(state, requestValues)) return {...state, timeBased};
      const {categories: category, merchants: merchant, subscriptions} = payload;
      return {...state, category, isSelectedMonthAnswered: true, merchant, subscriptions, timeBased};
    }
    case actionTypes.GET_INSIGHTS_FAILED:
      return isForSelectedMonth(state, requestValues) ? {...state, isSelectedMonthAnswered: true} : state;
    case actionTypes.GET_INSIGHTS_DETAILS_SUCCEEDED:
      return {
        ...state,
        insightsDetails: detailsOf(payload.insightsDetails),
        insightsDetailsKeys: {
          categoryName: requestValues?.categoryName ?? '',
          merchantName: requestValues?.merchantName ?? '',
        },
      };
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

/** The held summaries, followed by those of months not held yet. */
function withSummaries(
  held: InsightsState['timeBased'],
  answer: InsightsAnswer['timeBasedSummaries'],
): InsightsState['timeBased'] {
  const heldMonths = new Set(held.summaries.map(summary => summary.date.getTime()));
  const added = answer.summaries
    .map(summary => ({...summary, date: startOfMonthAsWritten(summary.date)}))
    .filter(summary => !heldMonths.has(summary.date.getTime()));
  return {average: answer.average ?? held.average, summaries: [...held.summaries, ...added]};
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
