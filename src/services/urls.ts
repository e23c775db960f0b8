type QueryValue = string | number | boolean | null | undefined;

function decode(text: string): string {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    // A stray "%" in an address that somebody typed.
    return spaced;
  }
}

/** The parameters of a query text, with or without its "?". A parameter without a value is the empty text. */
export function convertSearchToParams(search: string): Record<string, string> {
  const pairs = search.replace(/^\?/, '').split('&').filter(Boolean);
  return Object.fromEntries(
    pairs.map(pair => {
      const [name = '', ...value] = pair.split('=');
      return [decode(name), decode(value.join('='))];
    }),
  );
}

/** A query text without "?", such as "a=1&b=two". Absent values are left out. */
export const convertObjectToSearchParamsString = (params: Readonly<Record<string, QueryValue>>): string =>
  Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');

/** Adds a query to an address that may have one. */
export function withQuery(address: string, params: Readonly<Record<string, QueryValue>>): string {
  const query = convertObjectToSearchParamsString(params);
  if (!query) {
    return address;
  }
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
}

/** Whether an address that came from elsewhere leads to a web page, and not into another application. */
export const isWebAddress = (address: unknown): address is string =>
  typeof address === 'string' && /^https?:\/\//i.test(address);

/**
 * An address as it may enter an event, a log line or an error report: queries carry codes, tokens and phone
 * numbers.
 */
export const withoutQuery = (address: string): string => address.replace(/[?#].*$/s, '');

/** Joins a path to a base address, whichever of them has the slash. */
export const joinAddress = (base: string, path: string): string =>
  `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
