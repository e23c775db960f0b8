import {parseISO} from 'date-fns/parseISO';

/**
 * Reads a date that the back-end sent as ISO 8601 text; null when it is missing or cannot be read. A text without
 * an offset is meant in the device's time zone, so "2021-01-28" is local midnight. Date values pass through.
 */
export function readDate(value: unknown): Date | null {
  const date = typeof value === 'string' ? parseISO(value) : value;
  return date instanceof Date && !Number.isNaN(date.getTime()) ? date : null;
}
