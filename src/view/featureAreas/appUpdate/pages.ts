import {Platform} from 'react-native';
import {settings} from '#/services/settings';
import {withQuery} from '#/services/urls';

/** Names this screen in analytics, and in the addresses that lead away from it. */
export const TRACKING_LOCATION = 'force-update';

/** The application's page in the store of the platform; browsers have none. */
export const getAppStoreUrlBy = (platform: string): string | null =>
  ({android: settings.APP_STORE_URL_ANDROID, ios: settings.APP_STORE_URL_IOS})[platform] ?? null;

export const WEB_APP_LINK = withQuery(settings.WEB_APP_LINK, {
  utm_medium: 'app',
  utm_source: Platform.OS === 'ios' ? 'ios' : 'android',
  utm_campaign: TRACKING_LOCATION,
});
