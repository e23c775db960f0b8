import type {ClosedStatement} from '#/reducers/root/statements';
import type {Transaction} from '#/reducers/root/transactions';
import {calculateTotalFeesChargedLastBillingCycle} from '#/selectors/statementCycles';

interface StatementFacts {
  /** Interest charged afterwards, 0 or below. */
  interestAdjustment: number;
  statement: ClosedStatement | null;
  /** Null while one may be missing. */
  transactions: readonly Transaction[] | null;
}

/**
 * How a statement's balance came about, in dollars; null for what is not known. The statement counts fees, and interest
 * charged afterwards, as activity; here they stand by themselves, and the total stays the same.
 */
export function statementAmountsOf({interestAdjustment, statement, transactions}: StatementFacts) {
  const previousBalance = statement?.previousBalance ?? null;
  if (!statement || !transactions) {
    return {feesCharged: null, interestAccrued: null, netActivity: null, previousBalance};
  }
  const feesCharged = calculateTotalFeesChargedLastBillingCycle(transactions, statement);
  const {interestAccrued, netActivity} = statement;
  return {
    feesCharged,
    interestAccrued: interestAccrued - interestAdjustment,
    netActivity: netActivity === null ? null : netActivity + interestAdjustment - feesCharged,
    previousBalance,
  };
}
