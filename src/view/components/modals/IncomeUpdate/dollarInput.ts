/** Whole dollars as the field shows them: "52000", and "52000.75" from the back-end, as "$52,000". */
export const formatDollarInput = (amount?: string | null): string =>
  amount ? `$${amount.replace(/\.\d+/, '').replace(/\B(?=(\d{3})+(?!\d))/g, ',')}` : '';

/**
 * The digits of the whole dollars that the member typed or pasted; cents are dropped. A point just typed stays at the
 * end, or the cents that follow it would become dollars.
 */
export function parseDollarInput(text?: string | null, previous?: string | null) {
  const dollars = text?.replace(/\..*$/s, '').replace(/\D/g, '');
  const isAtCents = text?.endsWith('.') || (previous?.endsWith('.') && text?.includes('.'));
  return dollars && isAtCents ? `${dollars}.` : dollars;
}
