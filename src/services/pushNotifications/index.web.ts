import type {PushNotifications} from './types';

export const pushNotifications: PushNotifications = {
  isAvailable: false,
  isPermissionGranted: async () => false,
  requestPermission: async () => false,
  getToken: () => Promise.reject(new Error('The browser has no push notices')),
  showInForeground: () => {},
  listenToTaps: () => () => {},
};
