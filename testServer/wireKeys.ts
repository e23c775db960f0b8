import {camelCaseKeys} from '#/services/camelCaseKeys';

const toSnakeCase = (key: string) => key.replace(/[A-Z]/g, capital => `_${capital.toLowerCase()}`);

/** Whether a client reads the name back as it was. Identifiers, codes and the like are data, not names. */
const isName = (key: string) => Object.hasOwn(camelCaseKeys({[toSnakeCase(key)]: null}) as object, key);

/** The back-end writes names in snake_case, at every depth. */
export function withWireKeys(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withWireKeys);
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, entry]) => [isName(key) ? toSnakeCase(key) : key, withWireKeys(entry)]),
  );
}
