import {useEffect} from 'react';
import {Platform} from 'react-native';
import {authTokenSelector} from '#/selectors/user';
import {getUuidFromAuthToken, isAuthTokenValid} from '#/services/authToken';
import {browserTab} from '#/services/browserTab';
import {logError} from '#/services/logger';
import type {EventLogger} from '#/services/telemetry';
import {useAppSelector} from './store';

/**
 * Gives what a control needs to lead to a partner's page. The partner learns the member's identifier, unless told
 * otherwise; its address must have a query already. Nothing is awaited before the page opens, or browsers would block
 * it.
 */
export function useOpenUrl(
  url: string,
  event?: EventLogger,
  eventProps?: Record<string, unknown>,
  attachMemberId = true,
) {
  const token = useAppSelector(authTokenSelector);
  useEffect(() => browserTab.close, []);

  const uuid = attachMemberId && isAuthTokenValid(token) ? getUuidFromAuthToken(token) : null;
  const address = uuid ? `${url}&external_partner_id=${uuid}` : url;
  const onPress = async () => {
    if (attachMemberId && !uuid) {
      logError('Unable to attach member uuid to partner link: no valid session');
    }
    if (event && eventProps) event.record(eventProps);
    try {
      await browserTab.open(Platform.OS === 'web' ? address : encodeURI(address));
    } catch (error) {
      logError(`WebBrowser.openBrowserAsync failed ${error}`);
    }
  };
  return {href: address, onPress};
}
