import {logError} from './logger';
import {runtimeFlags} from './runtimeFlags';
import {settings} from './settings';

/** Development builds have no host; their tools put this before the path. */
const NO_HOST = '--';

/** The host whose addresses open in the application. */
export function getBaseURL(): string {
  if (settings.APP_ENV === 'production') return hostOf(settings.PROD_BASE_PATH) ?? NO_HOST;
  return (runtimeFlags.STAGING && hostOf(settings.STAGING_BASE_PATH)) || NO_HOST;
}

/** Whether an address that came from outside is one of our own pages. Without a host every address may be. */
export function isOwnAddress(address: string): boolean {
  const host = getBaseURL();
  return host === NO_HOST || hostOf(address) === host;
}

/** The route that an incoming address stands for; null for an address of somebody else. */
export function getNativeDeepLinkPath(address: string | null | undefined): string | null {
  if (!address || !isOwnAddress(address)) return null;
  const host = getBaseURL();
  const [, route] = host === NO_HOST ? address.split(NO_HOST) : ['', address.replace(SCHEME_AND_HOST, '')];
  if (route) return route.replace(/\?.*$/s, '');
  if (address.includes(host)) logError(`Deeplink to ${address} was unsuccessful using baseUrl ${host}`);
  return null;
}

/** The query of an incoming address, without its "?". */
export const getQuery = (address: string): string => address.split('?')[1]?.replace(/#.*$/s, '') ?? '';

const SCHEME_AND_HOST = /^[^/]*\/\/[^/?#]*/;

function hostOf(address: string): string | null {
  try {
    return new URL(address).host;
  } catch {
    return null;
  }
}
