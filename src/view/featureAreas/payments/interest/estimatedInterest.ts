import {addDays} from 'date-fns/addDays';
import {differenceInCalendarDays} from 'date-fns/differenceInCalendarDays';
import {memoize} from 'es-toolkit/function';
import {sumBy} from 'es-toolkit/math';
import {createSelector} from 'reselect';
import {getToday} from '#/constants/dates';
import {MINIMUM_STATEMENT_INTEREST_ACCRUAL_DOLLARS} from '#/constants/payments';
import {TransactionTypeId} from '#/constants/transactions';
import {calendarDayOf, dayKeyOf} from '#/reducers/root/businessDates';
import type {Transaction} from '#/reducers/root/transactions';
import type {RootState} from '#/reducers/root/types';
import {areChargesKnownSelector} from '#/selectors/accountData';
import {aprSelector} from '#/selectors/card';
import {createDaySelector} from '#/selectors/createDaySelector';
import {postedPaymentsAfterClosedStatementSelector} from '#/selectors/processorPayments';
import {scheduledPaymentsArraySelector} from '#/selectors/scheduledPayments';
import {
  billingCycleFromDateSelector,
  billingCycleToDateSelector,
  closedStatementBalanceSelector,
  closedStatementPaymentDueDateSelector,
  closedStatementSelector,
  dateToTransactionsSelector,
  transactionsPostedThisCycleSelector,
} from '#/selectors/statements';
import {sortedTransactionsSelector} from '#/selectors/transactions';
import {dollarsToCents, toWholeCents} from '#/services/money';
import {
  type CycleDay,
  getInterestOwedWithoutProportionalGrace,
  getInterestOwedWithProportionalGrace,
} from './interestOwed';

interface PaymentOnDate<PaymentDate = Date | null> {
  amount: number;
  date: PaymentDate;
}

const isFromBank = ({transactionTypeId}: Transaction) =>
  transactionTypeId === TransactionTypeId.BANK_TO_CARD_TRANSFER_PAYMENT;

/** What was charged in the closed statement's period. */
export const closedStatementPeriodSpendSelector = createSelector(
  [sortedTransactionsSelector, closedStatementSelector],
  (transactions, statement) => {
    const {statementDateFrom: from, statementDateTo: to} = statement ?? {};
    if (!from || !to) return 0;
    const charges = transactions.filter(
      ({amount, postedDate}) => amount < 0 && postedDate !== null && postedDate >= from && postedDate <= to,
    );
    return 0 - sumBy(charges, ({amount}) => amount);
  },
);

/** Credits by the due date that are no payments from a bank account. */
export const onTimeCreditsSelector = createSelector(
  [transactionsPostedThisCycleSelector, closedStatementPaymentDueDateSelector],
  (transactions, dueDate) => {
    const credits = transactions.filter(
      transaction =>
        transaction.amount > 0 &&
        !isFromBank(transaction) &&
        isOnTime(calendarDayOf(transaction.postedDate!), dueDate),
    );
    return sumBy(credits, ({amount}) => amount);
  },
);

const isOnTime = (date: Date | null, dueDate: Date | null) =>
  date !== null && dueDate !== null && date < addDays(dueDate, 1);

export const getTotalOnTimePaymentAmount = (
  payments: readonly PaymentOnDate[],
  dueDate: Date | null,
): number => sumBy(payments, ({amount, date}) => (isOnTime(date, dueDate) ? amount : 0));

/**
 * All that the next statement's interest depends on but the payment being entered; null when none can be foreseen.
 * It takes the whole history to make, so that each amount that the member tries takes one pass over a month.
 */
export const interestOutlookSelector = createDaySelector(
  [
    closedStatementSelector,
    billingCycleFromDateSelector,
    billingCycleToDateSelector,
    dateToTransactionsSelector,
    aprSelector,
    closedStatementPeriodSpendSelector,
    onTimeCreditsSelector,
    postedPaymentsAfterClosedStatementSelector,
    scheduledPaymentsArraySelector,
    getToday,
  ],
  (statement, from, to, transactionsByDay, apr, spend, credits, postedPayments, scheduledPayments, today) => {
    if (!statement?.paymentDueDate || !statement.balance || !from || !to || apr === null) return null;
    const {balance, interestAccrued, paymentDueDate: dueDate, statementDateFrom, statementDateTo} = statement;

    const scheduled = scheduledPayments.map(({amount, paymentDatetime: date}) => ({amount, date}));
    const periodDays =
      statementDateFrom && statementDateTo
        ? differenceInCalendarDays(statementDateTo, statementDateFrom) + 1
        : 1;
    const dailySpend = spend / periodDays;
    const lastDay = calendarDayOf(to);
    const days = new Map<string, CycleDay>();
    for (const [key, transactions] of Object.entries(transactionsByDay)) {
      const [payments, others] = [
        transactions.filter(isFromBank),
        transactions.filter(one => !isFromBank(one)),
      ];
      days.set(key, {
        charges: 0 - sumBy(others, ({amount}) => amount),
        payments: sumBy(payments, ({amount}) => amount),
      });
    }
    for (let day = today; day < lastDay; day = addDays(day, 1)) {
      const known = days.get(dayKeyOf(day));
      if (known) known.charges += dailySpend;
    }
    for (const {amount, date} of scheduled) {
      const known = date && days.get(dayKeyOf(date));
      if (known) known.payments += amount;
    }
    return {
      balance,
      days,
      dueDate,
      /** APR has two decimals, as money has. */
      interestRate: toWholeCents(apr) / 100,
      isInterestCharged: interestAccrued > 0,
      paidOnTime: getTotalOnTimePaymentAmount([...postedPayments, ...scheduled], dueDate) + credits,
    };
  },
);

/** False while an answer lacks something that the interest of a balance depends on. */
export const isInterestKnownSelector = (state: RootState): boolean =>
  areChargesKnownSelector(state) &&
  (!closedStatementBalanceSelector(state) ||
    (aprSelector(state) !== null && closedStatementPaymentDueDateSelector(state) !== null));

type InterestOutlook = NonNullable<ReturnType<typeof interestOutlookSelector>>;

/** The interest of the next statement if the member makes this payment too. Small sums are not charged. */
export function estimateInterest(
  outlook: InterestOutlook | null,
  {amount, date}: PaymentOnDate<Date>,
): number {
  if (!outlook) return 0;
  const {balance, dueDate, interestRate, isInterestCharged} = outlook;
  const paidOnTime = outlook.paidOnTime + (isOnTime(date, dueDate) ? amount : 0);
  if (dollarsToCents(paidOnTime) >= dollarsToCents(balance)) return 0;

  const paymentDay = keyOfPaymentDay(date);
  const days = Array.from(outlook.days, ([key, day]) =>
    key === paymentDay ? {...day, payments: day.payments + amount} : day,
  );
  const interest = isInterestCharged
    ? getInterestOwedWithoutProportionalGrace({days, initialBalance: Math.max(0, balance), interestRate})
    : getInterestOwedWithProportionalGrace({days, initialBalance: balance - paidOnTime, interestRate});
  return interest < MINIMUM_STATEMENT_INTEREST_ACCRUAL_DOLLARS ? 0 : interest;
}

/** Time zones are slow to reckon with, and the slider asks for one date with many amounts. */
const keyOfPaymentDay = memoize(dayKeyOf, {cache: new WeakMap() as unknown as Map<Date, string>});
