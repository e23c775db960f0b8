import {isValid} from 'date-fns/isValid';
import {parseISO} from 'date-fns/parseISO';

/**
 * What answers about money must hold. An empty one would otherwise show as a balance of $0.00, or as nothing due.
 */
type Check = (value: unknown) => boolean;

/** Dollars or cents, as a number or as text. */
export const isAmount: Check = value =>
  typeof value === 'string' ? value.trim() !== '' && Number.isFinite(Number(value)) : Number.isFinite(value);

export const isDate: Check = value => typeof value === 'string' && isValid(parseISO(value));

export const isFlag: Check = value => typeof value === 'boolean';

export const isIdentifier: Check = value =>
  typeof value === 'number' || (typeof value === 'string' && value !== '');

/** One of the values of such a table of names. */
export const isOneOf =
  (names: Readonly<Record<string, string>>): Check =>
  value =>
    Object.values(names).some(name => name === value);

export const isRecord: Check = value => typeof value === 'object' && value !== null && !Array.isArray(value);

/** A record whose named fields pass; it may have others. */
export const hasFields =
  (fields: Record<string, Check>): Check =>
  value =>
    isRecord(value) &&
    Object.entries(fields).every(([name, check]) => check((value as Record<string, unknown>)[name]));

/** A list of such records. */
export const isListOf =
  (fields: Record<string, Check>): Check =>
  value =>
    Array.isArray(value) && value.every(hasFields(fields));
