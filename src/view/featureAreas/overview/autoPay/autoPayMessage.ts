import {addDays} from 'date-fns/addDays';
import {endOfDay} from 'date-fns/endOfDay';
import {createStructuredSelector} from 'reselect';
import {AmountType, DAYS_AFTER_STATEMENT_DATE_AP_SCHEDULER_RUNS} from '#/constants/payments';
import {copy} from '#/copy/copy';
import type {ProcessorPayment} from '#/reducers/root/processorPayments';
import type {ScheduledPayment} from '#/reducers/root/scheduledPayments';
import type {ClosedStatement} from '#/reducers/root/statements';
import {
  autopayAmountTypeSelector,
  autopayEnabledSelector,
  autopayExpectedAmountSelector,
} from '#/selectors/autopaySettings';
import {ledgerBalanceSelector} from '#/selectors/card';
import {postedPaymentsThisPaymentCycleSelector} from '#/selectors/processorPayments';
import {scheduledPaymentsThisPaymentCycleSelector} from '#/selectors/scheduledPayments';
import {closedStatementSelector} from '#/selectors/statements';
import {dollarsToCents} from '#/services/money';
import {isAutoPayScheduledFor} from './autoPayDate';

/** What the message goes by. Both lists of payments are those of the current payment cycle. */
export interface AutoPayMessageData {
  autoPayAmountType: AmountType | null;
  /** What AutoPay is expected to take in this cycle. */
  autoPayExpectedAmount: number | null;
  closedStatement: Pick<ClosedStatement, 'balance' | 'paymentDueDate' | 'statementDate'> | null;
  isAutoPayEnabled: boolean | null;
  ledgerBalance: number | null;
  processedPayments: readonly Pick<ProcessorPayment, 'amount' | 'isAutopay'>[];
  scheduledPayments: readonly Pick<ScheduledPayment, 'amount' | 'autoPay' | 'paymentDatetime'>[];
}

export const autoPayMessageDataSelector = createStructuredSelector({
  autoPayAmountType: autopayAmountTypeSelector,
  autoPayExpectedAmount: autopayExpectedAmountSelector,
  closedStatement: closedStatementSelector,
  isAutoPayEnabled: autopayEnabledSelector,
  ledgerBalance: ledgerBalanceSelector,
  processedPayments: postedPaymentsThisPaymentCycleSelector,
  scheduledPayments: scheduledPaymentsThisPaymentCycleSelector,
});

const {none, wontRunBecauseAlreadyPaid, wontRunForNewUser, wontRunThisMonthForSelectedDate} =
  copy.autoPayStatus.message;

/** Tells members with AutoPay when it will not pay in this cycle as they may expect: the first case that holds. */
export function getAutoPayMessage(data: AutoPayMessageData, today: Date): string | null {
  if (!data.isAutoPayEnabled) return none;
  if (!data.closedStatement) return wontRunForNewUser;
  if (isMessageSuppressionConditionMet(data, today)) return none;
  if (hasScheduledOneTimePaymentsToCoverAutoPayAmount(data)) return none;
  if (!data.scheduledPayments.some(({autoPay}) => autoPay)) return wontRunThisMonthForSelectedDate;
  return hasPostedPaymentsToCoverAutoPayAmount(data) ? wontRunBecauseAlreadyPaid : none;
}

/** Nothing can be said yet, or nothing needs saying any more. */
const isMessageSuppressionConditionMet = (data: AutoPayMessageData, today: Date) =>
  isAfterDueDate(data, today) ||
  isBeforeAutoPaySchedulerRuns(data, today) ||
  isNothingToPay(data) ||
  data.processedPayments.some(({isAutopay}) => isAutopay) ||
  isAutoPayScheduledFor(today, data.scheduledPayments);

function isAfterDueDate({closedStatement}: AutoPayMessageData, today: Date) {
  const dueDate = closedStatement?.paymentDueDate;
  return dueDate != null && today > endOfDay(dueDate);
}

/** AutoPay's payments are only listed some days after the statement. */
function isBeforeAutoPaySchedulerRuns({closedStatement}: AutoPayMessageData, today: Date) {
  const statementDate = closedStatement?.statementDate;
  return (
    statementDate != null &&
    today <= endOfDay(addDays(statementDate, DAYS_AFTER_STATEMENT_DATE_AP_SCHEDULER_RUNS))
  );
}

const isNothingToPay = ({closedStatement, ledgerBalance}: AutoPayMessageData) =>
  dollarsToCents(ledgerBalance ?? 0) <= 0 && dollarsToCents(closedStatement?.balance ?? 0) <= 0;

function hasScheduledOneTimePaymentsToCoverAutoPayAmount(data: AutoPayMessageData) {
  const {numPayments, totalPaid} = totalOf(data.scheduledPayments.filter(({autoPay}) => !autoPay));
  return numPayments > 0 && covers(totalPaid, data.autoPayExpectedAmount);
}

function hasPostedPaymentsToCoverAutoPayAmount(data: AutoPayMessageData) {
  const {numPayments, totalPaid} = totalOf(data.processedPayments.filter(({isAutopay}) => !isAutopay));
  if (numPayments === 0) return false;
  return data.autoPayAmountType === AmountType.CURRENT_BALANCE
    ? totalPaid > 0 && dollarsToCents(data.ledgerBalance ?? 0) <= 0
    : covers(totalPaid, data.autoPayExpectedAmount);
}

const totalOf = (payments: readonly {amount: number}[]) => ({
  numPayments: payments.length,
  totalPaid: payments.reduce((total, {amount}) => total + amount, 0),
});

const covers = (totalPaid: number, expectedAmount: number | null) =>
  dollarsToCents(totalPaid) >= dollarsToCents(expectedAmount ?? 0);
