/*
 * Reads the AutoPay settings from the state and works out from them, the card and the closed
 * statement what the next payment should take. The settings alone don't give that figure: apart
 * from a custom amount, it comes from the card's or the statement's selectors.
 */
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {AmountType} from '#/constants/payments';
import type {RootState} from '#/reducers/root/types';
import {ledgerBalanceSelector, remainingMinPaySelector} from './card';
import {getOperationStatus} from './operations';
import {closedStatementSelector} from './statements';

export const autopayAmountTypeSelector = (state: RootState) => state.autopaySettings.amountType;
export const autopayCustomAmountSelector = (state: RootState) => state.autopaySettings.customAmount;
export const autopayEnabledSelector = (state: RootState) => state.autopaySettings.enabled;
/** After a change without an answer nobody knows whether AutoPay is on, until the settings have been read again. */
export function autopayFetchStatusSelector(state: RootState): FETCH_STATUS {
  const status = getOperationStatus(state, 'autopaySettings');
  // A finished fetch with enabled still null is shown as a failure, so that screens don't take
  // null for off.
  const isUnknown = status === FETCH_STATUS.SUCCESS && autopayEnabledSelector(state) === null;
  return isUnknown ? FETCH_STATUS.FAIL : status;
}

export const autopayNextPaymentProcessingStartSelector = (state: RootState) =>
  state.autopaySettings.nextPaymentProcessingStart;
export const autopayNextPaymentProcessingEndSelector = (state: RootState) =>
  state.autopaySettings.nextPaymentProcessingEnd;
export const autopayPaymentSourceIdSelector = (state: RootState) => state.autopaySettings.paymentSourceId;
export const autopayRawInitialDayOfMonthSelectionSelector = (state: RootState) =>
  state.autopaySettings.rawInitialDayOfMonthSelection;

/**
 * Enabled must be exactly true, so an unknown setting is not active, while an unknown isCanceled
 * does not stop it.
 */
export const isAutopayActiveSelector = ({autopaySettings: {enabled, isCanceled}}: RootState) =>
  enabled === true && isCanceled !== true;

/** Whether AutoPay pays an amount that the member has set. */
export const isCustom = (amountType: AmountType | null | undefined) =>
  amountType === AmountType.OTHER || amountType === AmountType.CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM;

/** What AutoPay is expected to take in this payment cycle. Null while it is off or no statement has closed. */
export function autopayExpectedAmountSelector(state: RootState): number | null {
  const {amountType, customAmount, enabled} = state.autopaySettings;
  const statement = closedStatementSelector(state);
  // An enabled of null counts as off here.
  if (!enabled || !statement) return null;
  const remainingMinPay = remainingMinPaySelector(state);
  switch (amountType) {
    case AmountType.MINIMUM_PAYMENT:
      return remainingMinPay;
    case AmountType.STATEMENT_BALANCE:
      return statement.remainingStatementBalance;
    case AmountType.CURRENT_BALANCE:
      // The ledger balance leaves out pending charges and credits, unlike
      // totalBalanceTodaySelector.
      return ledgerBalanceSelector(state);
    case AmountType.CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM:
      // The larger one wins: 20 against a minimum of 35 gives 35. A missing figure counts as 0, so
      // with both missing the result is 0, not null.
      return Math.max(customAmount ?? 0, remainingMinPay ?? 0);
    case AmountType.OTHER:
      // Taken as it is, even below the minimum payment; null while no amount is set.
      return customAmount;
    default:
      return null;
  }
}
