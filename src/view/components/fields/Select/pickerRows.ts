import type {SelectOption} from './types';

export const PICKER_ROW_HEIGHT = 40;

/** The row that a key leads to, if any. A letter leads to the next option that begins with it. */
export function pickByKey(key: string, options: readonly SelectOption[], row: number): number | undefined {
  const last = options.length - 1;
  if (last < 0) return undefined;
  if (key === 'ArrowDown') return Math.min(last, row + 1);
  if (key === 'ArrowUp') return Math.max(0, row - 1);
  if (key === 'Home') return 0;
  if (key === 'End') return last;
  if (key.length !== 1) return undefined;

  const begins = ({label}: SelectOption) => label.toLowerCase().startsWith(key.toLowerCase());
  const later = options.findIndex((option, index) => index > row && begins(option));
  const found = later < 0 ? options.findIndex(begins) : later;
  return found < 0 ? undefined : found;
}
