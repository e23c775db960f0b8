import {createSelector} from 'reselect';
import {FeatureFlag} from '#/constants/featureFlags';
import type {PaymentSourceAccount} from '#/reducers/root/paymentSources';
import type {RootState} from '#/reducers/root/types';
import {
  delinquentDueAmountSelector,
  maxPaymentAmountSelector,
  remainingMinPaySelector,
} from '#/selectors/card';
import {getFeatureFlagValue} from '#/selectors/featureFlags';
import {paymentSourcesSelector} from '#/selectors/paymentSources';
import {closedStatementRemainingBalanceSelector} from '#/selectors/statements';
import {dollarsToCents, toWholeCents} from '#/services/money';

const isOwed = (dollars: number | null): dollars is number => dollarsToCents(dollars ?? 0) > 0;

/** A dollar, or a cent while less than a dollar is owed. */
export function getMinimumDefault(
  remainingStatementBalance: number,
  maxPaymentAmount: number | null,
): number {
  const owed = [remainingStatementBalance, maxPaymentAmount].find(isOwed);
  if (!owed) return 0;
  return dollarsToCents(owed) >= 100 ? 1 : 0.01;
}

/** The smallest amount that a payment may have; never more than a dollar, nor than all that is owed. */
export const minimumPaymentAmountSelector = createSelector(
  [
    closedStatementRemainingBalanceSelector,
    maxPaymentAmountSelector,
    delinquentDueAmountSelector,
    remainingMinPaySelector,
  ],
  (remainingStatementBalance, maxPaymentAmount, pastDueAmount, remainingMinPay) => {
    const minPay = remainingMinPay ?? 0;
    const limit = isOwed(maxPaymentAmount) ? Math.min(1, toWholeCents(maxPaymentAmount)) : 1;
    return isOwed(pastDueAmount)
      ? Math.min(limit, pastDueAmount, minPay)
      : Math.min(limit, Math.max(minPay, getMinimumDefault(remainingStatementBalance, maxPaymentAmount)));
  },
);

const startsAtMinimumSelector = getFeatureFlagValue(FeatureFlag.USE_MIN_PAY_DEFAULT_FOR_DPD);

/**
 * What the payment page proposes: what is past due, else the rest of the statement, else all that is owed. Credits
 * may have left less to pay than the statement says, or nothing.
 */
export function initialAmountSelector(state: RootState): number {
  const largestAmount = maxPaymentAmountSelector(state);
  const debt = debtToPaySelector(state);
  if (largestAmount === null) return toWholeCents(debt ?? 0);
  if (!isOwed(largestAmount)) return 0;
  return debt === null ? largestAmount : toWholeCents(Math.min(debt, largestAmount));
}

function debtToPaySelector(state: RootState): number | null {
  const pastDueAmount = delinquentDueAmountSelector(state);
  const remainingMinPay = remainingMinPaySelector(state);
  if (isOwed(pastDueAmount)) {
    return startsAtMinimumSelector(state) && isOwed(remainingMinPay) ? remainingMinPay : pastDueAmount;
  }
  const statementBalance = closedStatementRemainingBalanceSelector(state);
  return statementBalance ? Math.max(statementBalance, minimumPaymentAmountSelector(state)) : null;
}

/** The bank has returned a payment from it, so it can't be used. */
export const isInvalidPaymentSource = ({lastAuthCode}: PaymentSourceAccount) => Boolean(lastAuthCode);

/** The account of the latest payment, unless the bank has returned that. */
export const defaultPaymentSourceIdSelector = createSelector([paymentSourcesSelector], sources => {
  const usedLast = Object.values(sources).find(
    source => source.isMostRecentlyUsed && !isInvalidPaymentSource(source),
  );
  return usedLast?.id ?? null;
});
