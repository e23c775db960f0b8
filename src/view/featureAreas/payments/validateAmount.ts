import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {dollarsToCents} from '#/services/money';

interface AmountToValidate {
  formAmount: number;
  /** Null until the card is known. */
  maxAmount: number | null;
  minAmount: number;
}

/** Why the amount can't be paid, under the name of its field. An empty field is no error: it can't be submitted. */
export function validateAmount({formAmount, maxAmount, minAmount}: AmountToValidate): {amount?: string} {
  const cents = dollarsToCents(formAmount);
  const {lessThanMinimumNonZero, moreThanMaximumPPR} = copy.schedulePayment.validation;
  if (cents > 0 && cents < dollarsToCents(minAmount)) {
    analyticsEvents.LESS_THAN_MIN_PAYMENT_ATTEMPTED.record();
    return {amount: lessThanMinimumNonZero(minAmount)};
  }
  if (maxAmount !== null && cents > dollarsToCents(Math.abs(maxAmount))) return {amount: moreThanMaximumPPR};
  return {};
}
