import type {ClosedStatement} from '#/reducers/root/statements';
import type {Transaction} from '#/reducers/root/transactions';
import {calculateTotalFeesChargedLastBillingCycle} from '#/selectors/statementCycles';

/**
 * How a statement's balance came about, in dollars. The statement counts fees, and interest charged afterwards
 * (the adjustment, 0 or below), as activity; here they stand by themselves, and the total stays the same.
 */
export function statementAmountsOf(
  statement: ClosedStatement | null,
  transactions: readonly Transaction[],
  interestAdjustment: number,
) {
  const feesCharged = calculateTotalFeesChargedLastBillingCycle(transactions, statement);
  return {
    feesCharged,
    interestAccrued: (statement?.interestAccrued ?? 0) - interestAdjustment,
    netActivity: (statement?.netActivity ?? 0) + interestAdjustment - feesCharged,
    previousBalance: statement?.previousBalance ?? 0,
  };
}
