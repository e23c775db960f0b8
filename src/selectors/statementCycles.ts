import {endOfDay} from 'date-fns/endOfDay';
import {startOfDay} from 'date-fns/startOfDay';
import {sumBy} from 'es-toolkit/math';
import {isDateInPaymentCycle} from '#/constants/dates';
import {TransactionTypeId} from '#/constants/transactions';
import {calendarDayOf} from '#/reducers/root/businessDates';
import type {ClosedStatement} from '#/reducers/root/statements';
import type {Transaction} from '#/reducers/root/transactions';

/** A test of dates: from the statement's day to its due day. None pass without a statement or a due date. */
export function isInPaymentCycleOf(statement: ClosedStatement | null) {
  const statementDate = statement?.statementDate && calendarDayOf(statement.statementDate);
  return (testDate: Date | null) =>
    isDateInPaymentCycle({dueDate: statement?.paymentDueDate, statementDate, testDate});
}

/** Fees charged in the statement's billing cycle, as a positive amount; a fee taken back lowers it. */
export function calculateTotalFeesChargedLastBillingCycle(
  transactions: readonly Transaction[],
  statement: ClosedStatement | null,
): number {
  if (!statement?.statementDateFrom || !statement.statementDateTo) return 0;
  const start = startOfDay(calendarDayOf(statement.statementDateFrom));
  const end = endOfDay(calendarDayOf(statement.statementDateTo));
  const fees = transactions.filter(
    transaction =>
      isFeeTransaction(transaction) &&
      transaction.transactionDate !== null &&
      transaction.transactionDate >= start &&
      transaction.transactionDate <= end,
  );
  return 0 - sumBy(fees, ({amount}) => amount);
}

const feeTypes: readonly (TransactionTypeId | null)[] = [
  TransactionTypeId.ANNUAL_FEE,
  TransactionTypeId.MONTHLY_FEE,
  TransactionTypeId.LATE_PAYMENT_FEE,
  TransactionTypeId.LATE_PAYMENT_FEE_ADJUSTMENT,
  TransactionTypeId.RETURNED_PAYMENT_FEE,
];

const isFeeTransaction = ({isCashLikeTransactionFee, transactionTypeId}: Transaction) =>
  isCashLikeTransactionFee || feeTypes.includes(transactionTypeId);
