import {ABSOLUTE_MINIMUM_PAYMENT_AMOUNT_DOLLARS} from '#/constants/payments';
import {copy} from '#/copy/copy';
import {formatDollarsDisplay} from '#/services/format';

const {redemptionMaxAmountError, redemptionMinAmountError} = copy.perks.cashback.existing;

/** What is wrong with the amount, as typed; undefined when it will do. */
export function redemptionAmountError(text: string, redeemable: number): string | undefined {
  if (!text) return copy.required;
  if (!/^(\d+\.?\d*|\.\d+)$/.test(text)) return copy.invalidCashback;
  const minimum = ABSOLUTE_MINIMUM_PAYMENT_AMOUNT_DOLLARS;
  if (Number(text) < minimum) return redemptionMinAmountError(formatDollarsDisplay(minimum));
  return Number(text) > redeemable ? redemptionMaxAmountError : undefined;
}
