import {memoize} from 'es-toolkit/function';

/**
 * Names such as `due_date`. Keys in any other form are left alone: they are camelCase already, or data (codes,
 * identifiers, merchants).
 */
const SNAKE_CASE = /^[a-z][a-z0-9]*(?:_[a-z0-9]+)+$/;

/** The same few names come with every record. */
const toCamelCase = memoize((key: string) =>
  SNAKE_CASE.test(key) ? key.replace(/_([a-z0-9])/g, (_, character: string) => character.toUpperCase()) : key,
);

/** Turns the snake_case keys of an answer into camelCase, at every depth. */
export function camelCaseKeys(value: unknown): unknown {
  if (Array.isArray(value)) {
    return value.map(camelCaseKeys);
  }
  if (typeof value === 'object' && value !== null) {
    return Object.fromEntries(
      Object.entries(value).map(([key, entry]) => [toCamelCase(key), camelCaseKeys(entry)]),
    );
  }
  return value;
}
