import {convertSearchToParams} from './urls';

/** Whoever holds one of these can sign in as the member: `urlToken` is a session, `token` a one-time link. */
const isLinkToken = (name: string) => name === 'urlToken' || name === 'token';

/** An address without the parameters that sign somebody in; everything else stays as it is written. */
export function withoutLinkTokens(address: string): string {
  const [, path = '', query, rest = ''] = address.match(/^([^?#]*)(?:\?([^#]*))?(.*)$/s) ?? [];
  const pairs = query?.split('&') ?? [];
  const kept = pairs.filter(pair => !Object.keys(convertSearchToParams(pair)).some(isLinkToken));
  if (kept.length === pairs.length) return address;
  return `${path}${kept.length > 0 ? '?' : ''}${kept.join('&')}${rest}`;
}

/** What a link carried, as it may be recorded: also the addresses in it lose their tokens. */
export const withoutTokensInside = (params: object): Record<string, unknown> =>
  JSON.parse(
    JSON.stringify(params, (name, value) => {
      if (isLinkToken(name)) return undefined;
      return typeof value === 'string' ? withoutLinkTokens(value) : value;
    }),
  );
