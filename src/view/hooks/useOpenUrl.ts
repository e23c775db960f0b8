import {useEffect} from 'react';
import {Platform} from 'react-native';
import {authTokenSelector} from '#/selectors/user';
import {getUuidFromAuthToken, isAuthTokenValid} from '#/services/authToken';
import {browserTab} from '#/services/browserTab';
import {logError} from '#/services/logger';
import type {EventLogger} from '#/services/telemetry';
import {useAppSelector} from './store';

/**
 * Gives what opens a partner's page. The partner learns the member's identifier, unless told otherwise; its
 * address must have a query already. Nothing is awaited before the page opens, or browsers would block it.
 */
export function useOpenUrl(
  url: string,
  event?: EventLogger,
  eventProps?: Record<string, unknown>,
  attachMemberId = true,
): () => Promise<void> {
  const token = useAppSelector(authTokenSelector);
  useEffect(() => browserTab.close, []);

  return async () => {
    const address = attachMemberId ? withMemberId(url, token) : url;
    if (event && eventProps) event.record(eventProps);
    try {
      await browserTab.open(Platform.OS === 'web' ? address : encodeURI(address));
    } catch (error) {
      logError(`WebBrowser.openBrowserAsync failed ${error}`);
    }
  };
}

function withMemberId(url: string, token: string | null): string {
  const uuid = isAuthTokenValid(token) ? getUuidFromAuthToken(token) : null;
  if (uuid) return `${url}&external_partner_id=${uuid}`;
  logError('Unable to attach member uuid to partner link: no valid session');
  return url;
}
