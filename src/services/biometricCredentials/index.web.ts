import type {BiometricsService} from './types';

const nothing = async () => {};
const no = async () => false;

/** Browsers offer no biometric sign-in, and no password is kept in them. */
export const biometricsService: BiometricsService = {
  authenticateUserWithBiometrics: async () => ({error: 'not_available'}),
  isSavedForAnother: no,
  storeCredentials: nothing,
  updateCredentials: nothing,
  enroll: nothing,
  unenroll: nothing,
  optOut: nothing,
  clearOptOut: nothing,
  isEnabled: no,
  isEnrolled: no,
  isOptedOut: no,
  getType: async () => null,
};
