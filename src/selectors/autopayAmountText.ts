import type {AmountType} from '#/constants/payments';
import {copy} from '#/copy/copy';
import {formatDollarsDisplay} from '#/services/format';
import {isCustom} from './autopaySettings';

interface AutopayAmount {
  amountType: AmountType | '' | null;
  /** Dollars, or the text that the member has typed. */
  customAmount?: number | string | null;
}

/** What AutoPay pays each month: a figure where the member has set one, else what that kind of amount is called. */
export function autopayAmountText({amountType, customAmount}: AutopayAmount): string {
  const dollars = isCustom(amountType || null) ? Number(customAmount) : 0;
  if (dollars > 0) return formatDollarsDisplay(dollars);
  return (amountType && copy.autopay.amountTypes[amountType]) || copy.autopay.customAmount.label;
}
