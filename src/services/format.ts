import {dollarsToCents} from './money';

/** Stands for an amount that is not known, which nobody may take for nothing. */
export const UNKNOWN_AMOUNT = '- - -';

/** 1234.5 as "$1,234.50", -3 as "-$3.00". */
export function formatDollarsDisplay(dollars: number | null | undefined): string {
  if (dollars == null || Number.isNaN(dollars)) return UNKNOWN_AMOUNT;
  const cents = dollarsToCents(dollars);
  const [whole = '', fraction] = (Math.abs(cents) / 100).toFixed(2).split('.');
  return `${cents < 0 ? '-' : ''}$${whole.replace(/\B(?=(\d{3})+$)/g, ',')}.${fraction}`;
}

/** What the member gets, as a list shows it: 25 as "-$25.00". */
export const formatCreditAmount = (dollars: number): string => `-${formatDollarsDisplay(dollars)}`;

/** A number of the United States as "(555) 010-0199"; any other text as it is. */
export function formatPhone(phone: string | null | undefined): string {
  const digits = (phone ?? '').replace(/\D/g, '').replace(/^1(?=\d{10}$)/, '');
  return digits.length === 10
    ? `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}`
    : (phone ?? '');
}

/** A rate as a percentage: 0.0125 as "1.25%". */
export const formatPercentage = (rate: number): string => `${Number((rate * 100).toFixed(2))}%`;

/** 1 as "1st", 9 as "9th", 12 as "12th". */
export function formatOrdinal(count: number): string {
  const isTeen = Math.floor(count / 10) % 10 === 1;
  const suffix = isTeen ? 'th' : (['th', 'st', 'nd', 'rd'][count % 10] ?? 'th');
  return `${count}${suffix}`;
}
