import {addMonths} from 'date-fns/addMonths';
import {endOfMonth} from 'date-fns/endOfMonth';
import {startOfMonth} from 'date-fns/startOfMonth';
import {subDays} from 'date-fns/subDays';
import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {todayAtLoad} from '#/constants/dates';
import {type I2cAprIdType, i2cAprIdType} from '#/constants/transactions';
import {runtimeFlags} from '#/services/runtimeFlags';
import {joinAddress} from '#/services/urls';
import {businessDateOf, calendarDayOf, readBusinessDate} from './businessDates';
import {newestFirst} from './newestFirst';
import {readDate} from './readDate';

/** The last closed statement. Amounts are dollars, positive when the member owes them; null when the answer lacks them. */
export interface ClosedStatement {
  balance: number | null;
  /** A month's name. */
  displayLabel: string;
  /** Interest charged on purchases. */
  interestAccrued: number;
  minimumPaymentAmount: number;
  /** What was spent in the cycle, less payments and credits. */
  netActivity: number | null;
  /** The start of the due day on this device. */
  paymentDueDate: Date | null;
  previousBalance: number | null;
  remainingMinimumPayment: number;
  remainingStatementBalance: number | null;
  /** Business dates, as are the next two: see `calendarDayOf`. */
  statementDate: Date | null;
  statementDateFrom: Date | null;
  statementDateTo: Date | null;
  statementPaymentAmount: number;
}

/**
 * The billing cycle that is still open. Its dates are business dates once a statement has closed; before that
 * the cycle is the current month on this device. `calendarDayOf` reads both.
 */
export interface OpenCycleDateValues {
  billingCycleFromDate: Date;
  billingCycleToDate: Date;
  /** When the cycle's statement will come. */
  statementDate: Date;
  displayLabel?: string;
}

/** A past statement in the activity feed. */
export interface StatementFeedEntry {
  /** The start of the statement's day on this device. */
  date: Date | null;
  displayLabel: string;
  /** Address of the statement's document. */
  downloadUrl: string | null;
}

export interface StatementsState {
  closedStatement: ClosedStatement | null;
  /** Newest first. */
  feedDataList: StatementFeedEntry[];
  openCycleDateValues: OpenCycleDateValues | null;
}

/** One billing cycle as the back-end sends it. Dates are days, and a balance owed is negative. */
export interface StatementResponse {
  aprDetails?: {aprDetail?: AprDetail[] | null} | null;
  displayLabel: string;
  minimumPaymentAmount: number;
  paymentDueDate?: string | null;
  remainingMinimumPayment: number;
  remainingStatementBalance?: number | null;
  statementBalance?: number | null;
  statementDate: string;
  statementDateFrom?: string | null;
  statementDateTo?: string | null;
  totalPaymentAmount: number;
  /** The document's path on the back-end. */
  url?: string | null;
}

interface AprDetail {
  aprId: I2cAprIdType;
  /** Negative when interest was charged. */
  interestAccrued?: number | null;
  interestBearingBalance?: number | null;
  interestRate?: number | null;
}

export const statementsInitialState: StatementsState = {
  closedStatement: null,
  feedDataList: [],
  openCycleDateValues: null,
};

export function statementsReducer(
  state = statementsInitialState,
  {type, payload}: ReducerAction,
): StatementsState {
  if (type !== actionTypes.GET_STATEMENT_SUCCEEDED || !Array.isArray(payload?.statements)) return state;
  const cycles = getSortedMostRecentToOldest(payload.statements);
  const [openCycle, closedCycle, cycleBefore] = cycles;
  return {
    ...state,
    closedStatement: normalizeStatementResponse(closedCycle, cycleBefore),
    feedDataList: cycles.slice(1).map(toFeedEntry),
    openCycleDateValues: openCycle ? getOpenCycleDateValues(openCycle, closedCycle) : null,
  };
}

export const getSortedMostRecentToOldest = (statements: StatementResponse[]): StatementResponse[] =>
  newestFirst(statements, ({statementDate}) => readDate(statementDate));

export function getOpenCycleDateValues(
  {displayLabel}: StatementResponse,
  closedCycle?: StatementResponse | null,
): OpenCycleDateValues {
  const closedOn = readBusinessDate(closedCycle?.statementDate);
  if (!closedOn) {
    const billingCycleFromDate = startOfMonth(todayAtLoad);
    return {
      billingCycleFromDate,
      billingCycleToDate: endOfMonth(todayAtLoad),
      statementDate: addMonths(billingCycleFromDate, 1),
      displayLabel,
    };
  }
  const nextStatementDay = addMonths(calendarDayOf(closedOn), 1);
  return {
    billingCycleFromDate: closedOn,
    billingCycleToDate: businessDateOf(subDays(nextStatementDay, 1)),
    statementDate: businessDateOf(nextStatementDay),
    displayLabel,
  };
}

/** The closed statement out of its own cycle and the one before. Subtracting from 0 avoids minus zero. */
export function normalizeStatementResponse(
  closedCycle?: StatementResponse | null,
  cycleBefore?: StatementResponse | null,
): ClosedStatement | null {
  if (!closedCycle?.statementDateFrom) return null;
  const interest = numberOrZero(getPurchaseAprDetail(closedCycle)?.interestAccrued);
  const balanceBefore = cycleBefore ? numberOrNull(cycleBefore.statementBalance) : 0;
  const statementBalance = numberOrNull(closedCycle.statementBalance);
  return {
    balance: statementBalance === null ? null : 0 - statementBalance,
    displayLabel: closedCycle.displayLabel,
    interestAccrued: 0 - interest,
    minimumPaymentAmount: closedCycle.minimumPaymentAmount,
    netActivity:
      balanceBefore === null || statementBalance === null
        ? null
        : withoutFloatNoise(balanceBefore + interest - statementBalance),
    paymentDueDate: readDate(closedCycle.paymentDueDate),
    previousBalance: balanceBefore === null ? null : 0 - balanceBefore,
    remainingMinimumPayment: closedCycle.remainingMinimumPayment,
    remainingStatementBalance: closedCycle.remainingStatementBalance ?? null,
    statementDate: readBusinessDate(closedCycle.statementDate),
    statementDateFrom: readBusinessDate(closedCycle.statementDateFrom),
    statementDateTo: readBusinessDate(closedCycle.statementDateTo),
    statementPaymentAmount: closedCycle.totalPaymentAmount,
  };
}

const numberOrNull = (value: unknown): number | null => (typeof value === 'number' ? value : null);

const numberOrZero = (value: unknown): number => (typeof value === 'number' ? value : 0);

const getPurchaseAprDetail = ({aprDetails}: StatementResponse) =>
  aprDetails?.aprDetail?.find(({aprId}) => aprId === i2cAprIdType.PurchaseApr);

const withoutFloatNoise = (amount: number) => Number(amount.toFixed(6)) + 0;

const toFeedEntry = ({displayLabel, statementDate, url}: StatementResponse): StatementFeedEntry => ({
  date: readDate(statementDate),
  displayLabel,
  downloadUrl: typeof url === 'string' ? joinAddress(runtimeFlags.API, url) : null,
});
