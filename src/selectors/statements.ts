import {addDays} from 'date-fns/addDays';
import {differenceInCalendarDays} from 'date-fns/differenceInCalendarDays';
import {memoize} from 'es-toolkit/function';
import {sumBy} from 'es-toolkit/math';
import {createSelector} from 'reselect';
import {TransactionTypeId} from '#/constants/transactions';
import {businessDateOf, calendarDayOf, dayKeyOf} from '#/reducers/root/businessDates';
import type {Transaction} from '#/reducers/root/transactions';
import type {RootState} from '#/reducers/root/types';
import {sortedTransactionsSelector} from './transactions';

export const statementsFeedDataListSelector = (state: RootState) => state.statements.feedDataList;

export const closedStatementSelector = (state: RootState) => state.statements.closedStatement;
export const closedStatementDateSelector = (state: RootState) =>
  state.statements.closedStatement?.statementDate ?? null;
export const closedStatementDisplayLabelSelector = (state: RootState) =>
  state.statements.closedStatement?.displayLabel;
export const closedStatementPaymentDueDateSelector = (state: RootState) =>
  state.statements.closedStatement?.paymentDueDate ?? null;
export const closedStatementBalanceSelector = (state: RootState) =>
  state.statements.closedStatement?.balance ?? null;
/** For sums and rules: while the answer doesn't say what is left, all of the balance is. */
export const closedStatementRemainingBalanceSelector = (state: RootState) =>
  shownRemainingBalanceSelector(state) ?? closedStatementBalanceSelector(state) ?? 0;
/** For the member's eyes: null while the answer doesn't say what is left. */
export const shownRemainingBalanceSelector = ({statements: {closedStatement}}: RootState): number | null =>
  closedStatement ? closedStatement.remainingStatementBalance : 0;
export const closedStatementMinimumPaymentAmountSelector = (state: RootState) =>
  state.statements.closedStatement?.minimumPaymentAmount;
export const hasClosedStatementSelector = (state: RootState) => closedStatementDateSelector(state) !== null;

/** What has been paid or credited towards the closed statement; null while its balance or the rest is not known. */
export function closedStatementPaymentsAndCreditsSelector(state: RootState): number | null {
  const balance = closedStatementBalanceSelector(state);
  const rest = shownRemainingBalanceSelector(state);
  return balance === null || rest === null ? null : Math.max(0, balance - rest);
}

/** The newest past statement is the closed one. */
export const latestStatementDownloadUrlSelector = (state: RootState) =>
  state.statements.feedDataList[0]?.downloadUrl ?? null;

export const billingCycleFromDateSelector = (state: RootState) =>
  state.statements.openCycleDateValues?.billingCycleFromDate;
export const billingCycleToDateSelector = (state: RootState) =>
  state.statements.openCycleDateValues?.billingCycleToDate;
export const openCycleDisplayLabelSelector = (state: RootState) =>
  state.statements.openCycleDateValues?.displayLabel;

/** Newest first. */
export const transactionsPostedThisCycleSelector = createSelector(
  [sortedTransactionsSelector, billingCycleFromDateSelector],
  (transactions, fromDate) => {
    if (!fromDate) return [];
    // Comparing the dates themselves takes ten times as long, which shows in a long history.
    const startTime = businessDateOf(calendarDayOf(fromDate)).getTime();
    return transactions.filter(({postedDate}) => postedDate !== null && postedDate.getTime() >= startTime);
  },
);

/** The posted transactions of each day of the open cycle by `dayKeyOf`. The cycle's last day has no entry. */
export const dateToTransactionsSelector = createSelector(
  [transactionsPostedThisCycleSelector, billingCycleFromDateSelector, billingCycleToDateSelector],
  (transactions, fromDate, toDate) => {
    const byDay: Record<string, Transaction[]> = {};
    if (!fromDate || !toDate) return byDay;
    const firstDay = calendarDayOf(fromDate);
    for (let day = 0; day < differenceInCalendarDays(calendarDayOf(toDate), firstDay); day++) {
      byDay[dayKeyOf(addDays(firstDay, day))] = [];
    }
    // Time zones are slow to reckon with, and a cycle has few posting dates.
    const keyOfTime = memoize((time: number) => dayKeyOf(new Date(time)));
    for (const transaction of transactions) {
      byDay[keyOfTime(transaction.postedDate!.getTime())]?.push(transaction);
    }
    return byDay;
  },
);

/** Interest charged afterwards on the cycle's first day: an adjustment of the statement before. */
export const cycleStartInterestAdjustmentSelector = createSelector(
  [transactionsPostedThisCycleSelector, billingCycleFromDateSelector],
  (transactions, fromDate) => {
    const firstDayOfMonth = fromDate && calendarDayOf(fromDate).getDate();
    const adjustments = transactions.filter(
      ({amount, transactionDate, transactionTypeId}) =>
        amount < 0 &&
        transactionTypeId === TransactionTypeId.INTEREST_ADJUSTMENT &&
        transactionDate?.getDate() === firstDayOfMonth,
    );
    return sumBy(adjustments, ({amount}) => amount);
  },
);
