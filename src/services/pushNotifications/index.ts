import {getExpoPushTokenAsync, getPermissionsAsync, requestPermissionsAsync} from 'expo-notifications';
import {IOS_PERMISSIONS_GRANTED_OS_LEVEL} from '#/constants/notifications';
import {settings} from '#/services/settings';
import type {PushNotifications} from './types';

const isGranted = ({status}: {status: string}) => status === IOS_PERMISSIONS_GRANTED_OS_LEVEL;

export const pushNotifications: PushNotifications = {
  isAvailable: true,
  isPermissionGranted: async () => isGranted(await getPermissionsAsync()),
  requestPermission: async () => isGranted(await requestPermissionsAsync()),
  getToken: async () => (await getExpoPushTokenAsync({projectId: settings.EAS_PROJECT_ID})).data,
};
