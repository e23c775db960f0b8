import {
  AuthenticationType,
  authenticateAsync,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import {deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY} from 'expo-secure-store';
import {Platform} from 'react-native';
import {logError} from '../logger';
import {AsyncStorage, storageKeys} from '../storage';
import type {BiometricsService, Credentials} from './types';

const {BIOMETRICS_EMAIL, ENROLLED_IN_BIOMETRICS, OPTED_OUT_OF_BIOMETRICS} = storageKeys;
/** The password is kept by the system's own store, readable only while the phone is unlocked. */
const PASSWORD = 'biometricsPassword';

export const biometricsService: BiometricsService = {
  async authenticateUserWithBiometrics(prompt) {
    try {
      // Whoever knows the phone's passcode, such as the family, must not get at the account by it.
      const check = await authenticateAsync({
        biometricsSecurityLevel: 'strong',
        disableDeviceFallback: true,
        promptMessage: prompt,
      });
      if (!check.success) return {error: check.error};
      const credentials = await readCredentials();
      if (!credentials) throw new Error('The biometric check passed, but nothing is saved to sign in with');
      return credentials;
    } catch (error) {
      logError(error);
      return {error: 'unexpected-exception'};
    }
  },

  isSavedForAnother: email => afterEarlierChanges(() => isSavedForAnother(email)),

  storeCredentials: (email, password) =>
    afterEarlierChanges(async () => {
      try {
        if (await isSavedForAnother(email)) await tryAll([setNotEnrolled, setNotOptedOut]);
        await writeCredentials({email, password});
      } catch (error) {
        await tryAll(forgetCredentials).catch(logError);
        throw error;
      }
    }),

  updateCredentials: changes =>
    afterEarlierChanges(async () => {
      const saved = await readCredentials();
      if (saved) await writeCredentials({...saved, ...changes});
    }),

  enroll: () => afterEarlierChanges(() => AsyncStorage.set(ENROLLED_IN_BIOMETRICS, 'true')),
  unenroll: () => afterEarlierChanges(() => tryAll([setNotEnrolled, ...forgetCredentials])),
  optOut: () =>
    afterEarlierChanges(() =>
      tryAll([() => AsyncStorage.set(OPTED_OUT_OF_BIOMETRICS, 'true'), setNotEnrolled]),
    ),
  clearOptOut: () => afterEarlierChanges(startAfresh),

  async isEnabled() {
    if (!(await hasHardwareAsync())) return false;
    try {
      if (Platform.OS === 'ios') return await isEnrolledAsync();
      // Android also has checks of the face that a photo passes.
      return (await getEnrolledLevelAsync()) === SecurityLevel.BIOMETRIC_STRONG;
    } catch (error) {
      logError(error);
      return false;
    }
  },

  isEnrolled: () =>
    afterEarlierChanges(async () => {
      const password = await getItemAsync(PASSWORD).catch(() => null);
      if (!password) await startAfresh();
      return (await AsyncStorage.get(ENROLLED_IN_BIOMETRICS)) === 'true';
    }),

  isOptedOut: async () => (await AsyncStorage.get(OPTED_OUT_OF_BIOMETRICS)) === 'true',

  async getType() {
    if (!(await hasHardwareAsync())) return null;
    // Android has one name for all its checks.
    if (Platform.OS === 'android') return 'fingerprint';
    const kinds = await supportedAuthenticationTypesAsync();
    return kinds.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'face' : 'touch';
  },
};

let lastChange: Promise<unknown> = Promise.resolve();

/** Callers don't wait for each other, so a removal begun earlier could take away what a sign-in has just saved. */
function afterEarlierChanges<Result>(change: () => Promise<Result>): Promise<Result> {
  const result = lastChange.then(change);
  lastChange = result.catch(() => {});
  return result;
}

/** Does every step, whatever becomes of the others, and fails at the end if one has. */
async function tryAll(steps: readonly (() => Promise<void>)[]): Promise<void> {
  const outcomes = await Promise.allSettled(steps.map(step => step()));
  const failure = outcomes.find(({status}) => status === 'rejected');
  if (failure) throw (failure as PromiseRejectedResult).reason;
}

const setNotEnrolled = () => AsyncStorage.set(ENROLLED_IN_BIOMETRICS, 'false');
const setNotOptedOut = () => AsyncStorage.set(OPTED_OUT_OF_BIOMETRICS, 'false');
const forgetCredentials = [() => AsyncStorage.remove(BIOMETRICS_EMAIL), () => deleteItemAsync(PASSWORD)];

const startAfresh = () => tryAll([setNotEnrolled, setNotOptedOut, ...forgetCredentials]);

async function isSavedForAnother(email: string): Promise<boolean> {
  const savedEmail = await AsyncStorage.get(BIOMETRICS_EMAIL);
  return savedEmail !== null && savedEmail.trim().toLowerCase() !== email.trim().toLowerCase();
}

async function readCredentials(): Promise<Credentials | null> {
  const email = await AsyncStorage.get(BIOMETRICS_EMAIL);
  const password = await getItemAsync(PASSWORD);
  return email && password ? {email, password} : null;
}

async function writeCredentials({email, password}: Credentials): Promise<void> {
  await AsyncStorage.set(BIOMETRICS_EMAIL, email);
  await setItemAsync(PASSWORD, password, {keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY});
}
