import {call} from 'typed-redux-saga';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {logError} from '#/services/logger';
import {randomUuid} from '#/services/randomUuid';
import {AsyncStorage, storageKeys} from '#/services/storage';

/** The identifier by which the back-end knows this device again; null when none was made yet. */
export const getDeviceUuid = () => AsyncStorage.get(storageKeys.DEVICE_UUID);

/** Makes the device's identifier at its first sign-in. Null when the device cannot keep one. */
export function* generateDeviceUuidIfNotSaved() {
  try {
    const savedUuid = yield* call(getDeviceUuid);
    if (savedUuid) return savedUuid;
    const deviceUuid = randomUuid();
    yield* call(AsyncStorage.set, storageKeys.DEVICE_UUID, deviceUuid);
    analyticsEvents.AUTH_GENERATED_DEVICE_ID.record({deviceUuid});
    return deviceUuid;
  } catch (error) {
    logError(error, 'Error generating device uuid');
    return null;
  }
}
