import type {BiometricsType} from '#/constants/signIn';

export interface Credentials {
  email: string;
  password: string;
}

/**
 * Sign-in by the device's own check of face or finger: whether the member wants it on this device, and the
 * credentials it signs in with.
 */
export interface BiometricsService {
  /**
   * Answers the saved credentials after a passed check, else the error by the system's name for it, such as
   * "lockout". Background tasks ask through `checkBiometricsSaga`, which also records the outcome.
   */
  authenticateUserWithBiometrics: (prompt: string) => Promise<Credentials | {error: string}>;
  /** Whether the last sign-in with a password on this device was that of another member. */
  isSavedForAnother: (email: string) => Promise<boolean>;
  /** Another member's choice for or against the biometric sign-in ends here. */
  storeCredentials: (email: string, password: string) => Promise<void>;
  /** Replaces what has changed in the saved credentials. Without saved credentials it does nothing. */
  updateCredentials: (changes: Partial<Credentials>) => Promise<void>;
  enroll: () => Promise<void>;
  unenroll: () => Promise<void>;
  optOut: () => Promise<void>;
  clearOptOut: () => Promise<void>;
  /** A face or finger is registered with the device, in a way that is safe enough for money. */
  isEnabled: () => Promise<boolean>;
  /** The member has turned it on. Asking also tidies up when the saved password is gone. */
  isEnrolled: () => Promise<boolean>;
  isOptedOut: () => Promise<boolean>;
  getType: () => Promise<BiometricsType | null>;
}
