import {
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getExpoPushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type NotificationResponse,
  requestPermissionsAsync,
  setNotificationHandler,
} from 'expo-notifications';
import {settings} from '#/services/settings';
import type {PushNotifications} from './types';

export const pushNotifications: PushNotifications = {
  isAvailable: true,
  isPermissionGranted: async () => (await getPermissionsAsync()).granted,
  requestPermission: async () => (await requestPermissionsAsync()).granted,
  getToken: async () => (await getExpoPushTokenAsync({projectId: settings.EAS_PROJECT_ID})).data,
  showInForeground: () =>
    setNotificationHandler({
      handleNotification: async () => ({
        shouldPlaySound: false,
        shouldSetBadge: false,
        shouldShowBanner: true,
        shouldShowList: true,
      }),
    }),
  listenToTaps(handler) {
    let lastTapped: string | undefined;
    const onTap = ({notification: {request}}: NotificationResponse) => {
      // The tap that opened the application may be told of twice.
      if (request.identifier === lastTapped) return;
      lastTapped = request.identifier;
      clearLastNotificationResponse();
      handler(request.content?.data ?? {});
    };
    const openingTap = getLastNotificationResponse();
    if (openingTap) onTap(openingTap);
    const subscription = addNotificationResponseReceivedListener(onTap);
    return () => subscription.remove();
  },
};
