import {deviceStore} from './deviceStore';

/**
 * The keys of what the device keeps between runs. Values are texts, flags "true" and "false". Nothing secret goes
 * here: the password for the biometric sign-in has a store of its own.
 */
export const storageKeys = {
  BIOMETRICS_EMAIL: 'biometricsEmail',
  DEV_PERSONA_STORAGE_KEY: 'devPersona',
  DEVICE_UUID: 'deviceUuid',
  ENROLLED_IN_BIOMETRICS: 'enrolledInBiometrics',
  HAS_SEEN_PUSH_PERMISSIONS_MODAL_STORAGE_KEY: 'hasSeenPushPermissionsModalStorageKey',
  HAS_ZENT_TAB: 'hasZentTab',
  LINE_INCREASE_OFFER_DISMISSED: 'lineIncreaseOfferDismissed',
  ONBOARDING_STEP: 'onboardingStep',
  OPTED_OUT_OF_BIOMETRICS: 'optedOutOfBiometrics',
  REMEMBERED_EMAIL: 'rememberedEmail',
  VIEWED_SPLASH_SCREEN: 'viewedSplashScreen',
} as const;

/** The device's key-value store. An absent key reads as null; a failure of the store rejects. */
export const AsyncStorage = {
  ...deviceStore,
  /** Removes what is kept here, but nothing else that the browser keeps for this site. */
  clear: () => Promise.all(Object.values(storageKeys).map(deviceStore.remove)),
};
