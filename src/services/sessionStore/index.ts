import {deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY} from 'expo-secure-store';
import type {StorageInterface} from '../outsideServices';

/** Keeps the session token where other applications and backups don't reach it. */
export const sessionStore: StorageInterface = {
  get: key => getItemAsync(key),
  set: (key, value) => setItemAsync(key, value, {keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY}),
  remove: key => deleteItemAsync(key),
};
