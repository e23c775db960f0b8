/** Moves the decimal point of a number's written form, which a multiplication would not do exactly. */
function shiftDecimalPoint(value: number, places: number): number {
  const [digits, exponent = '0'] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}

/**
 * An amount of dollars in whole cents, halves up. Every amount, sum and difference goes through it before it is
 * compared: 70.10 and 30.10 make 100.19999999999999 dollars, but 10020 cents. Adding 0 turns the minus zero of a
 * tiny negative rest into 0.
 */
export const dollarsToCents = (dollars: number): number => Math.round(shiftDecimalPoint(dollars, 2)) + 0;

export const centsToDollars = (cents: number): number => cents / 100;

/** The same amount of dollars without the noise of a calculation: 100.19999999999999 as 100.2. */
export const toWholeCents = (dollars: number): number => centsToDollars(dollarsToCents(dollars));

/**
 * The plain text of a typed amount: without signs and separators, "12" or "12.50". Half-typed text is kept as
 * far as it reads as a number.
 */
export function normalizeTypedAmount(text: string | null | undefined): string {
  const typed = (text ?? '').replace(/[^0-9.]/g, '');
  if (!typed.includes('.')) {
    return typed;
  }
  const amount = Number.parseFloat(typed) || 0;
  return Number.isInteger(amount) ? BigInt(amount).toString() : amount.toFixed(2);
}
