import {ABSOLUTE_MINIMUM_PAYMENT_AMOUNT_DOLLARS} from '#/constants/payments';
import {normalizeTypedAmount, toWholeCents} from '#/services/money';

/** Digits of an amount without a decimal point. */
export const INPUT_CHAR_MAX_LENGTH = 8;

/** "12.", ".5" and the empty text are amounts too: the member is still typing. */
export const amountOf = (text: string): number => toWholeCents(Number(text));

/** The text after the member has typed. Pasted amounts lose what lies below a cent; what is no amount changes nothing. */
export const takeTypedText = (typed: string, current: string): string =>
  /^(\d+\.?\d*|\.\d+)?$/.test(typed) ? typed.slice(0, getMaxLengthForValue(typed)) : current;

/** As short as it can be: "35.5". */
export const shortTextOf = (dollars: number): string => String(toWholeCents(dollars));

/** With both digits after the point, unless they are zeros: "35.50", "35". */
export function preserveTwoDecimalDigits(dollars: number): string {
  const amount = toWholeCents(dollars);
  return Number.isInteger(amount) ? String(amount) : amount.toFixed(2);
}

/** How many characters the input takes: two digits after the point, once there is one. */
export function getMaxLengthForValue(text: string): number {
  const point = text.indexOf('.');
  return point < 0 ? INPUT_CHAR_MAX_LENGTH : point + 3;
}

interface AmountLimits {
  value: string;
  minimum: number | null;
  maximum: number | null;
}

/** The text once the member has left the field. The lower limit wins over the upper one. */
export function containValueBetweenMaximumAndMinimum({maximum, minimum, value}: AmountLimits): string {
  const amount = Math.min(Number(normalizeTypedAmount(value)), maximum ?? Number.POSITIVE_INFINITY);
  return shortTextOf(Math.max(amount, minimum ?? ABSOLUTE_MINIMUM_PAYMENT_AMOUNT_DOLLARS));
}
