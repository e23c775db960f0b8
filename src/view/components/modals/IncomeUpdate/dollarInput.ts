/** Whole dollars as the field shows them: "52000" as "$52,000". */
export const formatDollarInput = (digits?: string | null): string =>
  digits ? `$${digits.replace(/\B(?=(\d{3})+$)/g, ',')}` : '';

/** The digits of the whole dollars that the member typed or pasted; cents are dropped. */
export const parseDollarInput = (text?: string | null) => text?.replace(/\..*$/s, '').replace(/\D/g, '');
