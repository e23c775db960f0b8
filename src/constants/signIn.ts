import {namesAsValues, type ValueOf} from './namesAsValues';

/** Outcomes of a sign-in. */
export const LOGIN_CODES = namesAsValues(
  'ERROR_INCORRECT_PASSWORD',
  'ERROR_MUST_RESET_PASSWORD',
  'ERROR_PROBLEM_PROCESSING',
  'ERROR_UNKNOWN',
  'ERROR_USER_ON_BLOCKLIST',
  'LOGIN_SUCCESSFUL',
);
export type LOGIN_CODES = ValueOf<typeof LOGIN_CODES>;

/** Outcomes shown as errors of the sign-in form. A forced password reset has a screen of its own. */
export const LOGIN_CODES_ERROR: readonly LOGIN_CODES[] = [
  LOGIN_CODES.ERROR_INCORRECT_PASSWORD,
  LOGIN_CODES.ERROR_PROBLEM_PROCESSING,
  LOGIN_CODES.ERROR_UNKNOWN,
  LOGIN_CODES.ERROR_USER_ON_BLOCKLIST,
];

/** Why a verification code was refused. */
export const VERIFY_CONTACT_REJECTION_REASON = namesAsValues('EXPIRED_CODE', 'INCORRECT_CODE', 'UNEXPECTED');
export type VERIFY_CONTACT_REJECTION_REASON = ValueOf<typeof VERIFY_CONTACT_REJECTION_REASON>;

/** Ways to send a verification code. */
export const MFAChannel = {CALL: 'call', EMAIL: 'email', SMS: 'sms'} as const;
export type MFAChannel = ValueOf<typeof MFAChannel>;

/** Rules of the back-end's password policy and of its password check. */
export const ChecklistPolicyName = namesAsValues('length', 'regex');
export type ChecklistPolicyName = ValueOf<typeof ChecklistPolicyName>;

/** The `reason` of a 403 answer that asks for a verification code. */
export const FORBIDDEN_REASON_CODE = {MFA: 'mfa'} as const;

export const BiometricsType = namesAsValues('face', 'fingerprint', 'touch');
export type BiometricsType = ValueOf<typeof BiometricsType>;

/** The member is signed out this long after signing in. */
export const AUTH_DURATION_MS = 30 * 60 * 1000;
/** The member is signed out once the phone application has been in the background this long. */
export const MOBILE_APP_IDLE_TIMEOUT_MS = 5 * 60 * 1000;

export const MINIMUM_PASSWORD_LENGTH = 8;
export const MAX_PHONE_LENGTH = 10;
export const VERIFICATION_CODE_LENGTH = 6;
