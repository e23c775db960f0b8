import {createSelector} from 'reselect';
import {AmountType} from '#/constants/payments';
import {USER_STATE_PAY_BUTTON} from '#/constants/userStates';
import type {RootState} from '#/reducers/root/types';
import {autopayAmountTypeSelector, autopayEnabledSelector} from '#/selectors/autopaySettings';
import {
  isOverdueSelector,
  maxPaymentAmountSelector,
  pendingProcessorPaymentAmountSelector,
  remainingMinPaySelector,
  totalBalanceTodaySelector,
} from '#/selectors/card';
import {inFlightPaymentsAmountSelector, paymentsMadeOrInFlightSelector} from '#/selectors/paymentStatus';
import {
  closedStatementBalanceSelector,
  closedStatementRemainingBalanceSelector,
  hasClosedStatementSelector,
} from '#/selectors/statements';
import {dollarsToCents, toWholeCents} from '#/services/money';

/** What the pay button goes by. Amounts are dollars; one that is not known counts as nothing. */
export interface PaymentSituation {
  autoPayAmountType: AmountType | null;
  isAutoPayOn: boolean;
  /** What will be owed once the payments on their way have posted. */
  balanceAfterPendingPayments: number | null;
  closedBalance: number | null;
  hasClosedStatement: boolean;
  /** Payments that have been made or are on their way since the statement closed. */
  hasPaid: boolean;
  inFlightAmount: number;
  isOverdue: boolean;
  /** The most that can be paid. */
  maxPaymentAmount: number | null;
  remainingMinPay: number | null;
  remainingStatementBalance: number;
}

const {HIDDEN, PAY, PAY_EARLY, PAY_MORE, PAY_NOW} = USER_STATE_PAY_BUTTON;

/** Whether the member has to pay, may pay, or owes nothing: the first case that holds. */
export function choosePaymentButton(situation: PaymentSituation): USER_STATE_PAY_BUTTON {
  const {autoPayAmountType, hasPaid, inFlightAmount, isAutoPayOn, isOverdue} = situation;
  const balance = dollarsToCents(situation.balanceAfterPendingPayments ?? 0);
  const closedBalance = dollarsToCents(situation.closedBalance ?? 0);
  const statementRest = dollarsToCents(situation.remainingStatementBalance - inFlightAmount);
  const minimumRest = dollarsToCents((situation.remainingMinPay ?? 0) - inFlightAmount);
  const isNothingInFlight = dollarsToCents(inFlightAmount) === 0;
  const paysMinimum = isAutoPayOn && autoPayAmountType === AmountType.MINIMUM_PAYMENT;
  const paysBalance =
    isAutoPayOn &&
    (autoPayAmountType === AmountType.CURRENT_BALANCE || autoPayAmountType === AmountType.STATEMENT_BALANCE);

  // The payments page takes no more than that: pending purchases can't be paid yet.
  if (situation.maxPaymentAmount !== null && dollarsToCents(situation.maxPaymentAmount) <= 0) return HIDDEN;
  if (balance <= 0 && (closedBalance <= 0 || statementRest <= 0)) return HIDDEN;
  if (isOverdue && isNothingInFlight) return PAY_NOW;
  if (!isOverdue) {
    if (isNothingInFlight && !hasPaid && statementRest > 0) return PAY;
    if (paysMinimum && closedBalance >= 0) return PAY_MORE;
    if (minimumRest > 0 && hasPaid) return PAY_MORE;
    if (statementRest > 0) return PAY_MORE;
  }
  if (balance > 0 && (!situation.hasClosedStatement || statementRest <= 0)) return PAY_EARLY;
  return paysBalance && statementRest >= 0 ? PAY_EARLY : PAY_MORE;
}

export const balanceAfterPendingPaymentsSelector = createSelector(
  [totalBalanceTodaySelector, pendingProcessorPaymentAmountSelector],
  (balance, pendingAmount) => (balance === null ? null : toWholeCents(balance - (pendingAmount ?? 0))),
);

export const paymentButtonVariantSelector = (state: RootState): USER_STATE_PAY_BUTTON =>
  choosePaymentButton({
    autoPayAmountType: autopayAmountTypeSelector(state),
    balanceAfterPendingPayments: balanceAfterPendingPaymentsSelector(state),
    closedBalance: closedStatementBalanceSelector(state),
    hasClosedStatement: hasClosedStatementSelector(state),
    hasPaid: paymentsMadeOrInFlightSelector(state),
    inFlightAmount: inFlightPaymentsAmountSelector(state),
    isAutoPayOn: autopayEnabledSelector(state) === true,
    isOverdue: isOverdueSelector(state) === true,
    maxPaymentAmount: maxPaymentAmountSelector(state),
    remainingMinPay: remainingMinPaySelector(state),
    remainingStatementBalance: closedStatementRemainingBalanceSelector(state),
  });
