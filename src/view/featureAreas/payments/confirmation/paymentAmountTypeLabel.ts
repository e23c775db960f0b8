import {copy} from '#/copy/copy';
import type {RootState} from '#/reducers/root/types';
import {
  delinquentDueAmountSelector,
  maxPaymentAmountSelector,
  remainingMinPaySelector,
  totalBalanceTodaySelector,
} from '#/selectors/card';
import {closedStatementRemainingBalanceSelector} from '#/selectors/statements';
import {dollarsToCents} from '#/services/money';

/** What the member calls an amount that pays one of the debts in full. */
export function paymentAmountTypeLabelSelector(state: RootState, amount: number): string | undefined {
  if (!amount || maxPaymentAmountSelector(state) === 0) return undefined;
  const {currentBalance, minPay, overdue, statementBalance} = copy.payments.milestones;
  const debts = [
    [closedStatementRemainingBalanceSelector(state), statementBalance],
    [totalBalanceTodaySelector(state), currentBalance],
    [delinquentDueAmountSelector(state), overdue],
    [remainingMinPaySelector(state), minPay],
  ] as const;
  return debts.find(([debt]) => debt !== null && dollarsToCents(debt) === dollarsToCents(amount))?.[1];
}
