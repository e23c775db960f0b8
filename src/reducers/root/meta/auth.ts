import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import type {BiometricsType} from '#/constants/signIn';
import {convertJwtToObject} from '#/services/authToken';

/** Sign-in by the device's own check, as this device and this member have it. */
export interface BiometricsState {
  /** The device can do it. */
  enabled: boolean;
  /** The member chose it. */
  enrolled: boolean;
  /** The member declined it. */
  optedOut: boolean;
  /** Progress of the biometric sign-in under way. */
  status: FETCH_STATUS;
  type: BiometricsType | null;
}

export interface AuthState {
  biometrics: BiometricsState;
  /** The member signed out, or was signed out, since the last sign-in. The next three say why. */
  hasLoggedOut: boolean;
  loggedOutFromEmailUpdate: boolean;
  loggedOutFromExpiredToken: boolean;
  loggedOutFromIdle: boolean;
  hasMoreLoginAttempts: boolean;
  /** The staff member who is signed in as this member. */
  impersonatorName: string | null;
  /** Text of the last failed sign-in. */
  loginError: string | null;
  rememberedEmail: string | null;
  suppressVerificationModal: boolean;
}

export const initialAuthState: AuthState = {
  biometrics: {
    enabled: false,
    enrolled: false,
    optedOut: false,
    status: FETCH_STATUS.NOT_YET_FETCHED,
    type: null,
  },
  hasLoggedOut: false,
  loggedOutFromEmailUpdate: false,
  loggedOutFromExpiredToken: false,
  loggedOutFromIdle: false,
  hasMoreLoginAttempts: true,
  impersonatorName: null,
  loginError: null,
  rememberedEmail: null,
  suppressVerificationModal: false,
};

export function authReducer(state: AuthState = initialAuthState, action: ReducerAction): AuthState {
  const {type, payload} = action;
  switch (type) {
    case actionTypes.INITIALIZE:
      return {
        ...state,
        biometrics: payload?.biometrics ?? state.biometrics,
        // Staff who came by a support link are still staff when they load the page again.
        impersonatorName: impersonatorOf(payload?.urlToken ?? payload?.authToken),
        rememberedEmail: payload?.rememberedEmail ?? null,
        suppressVerificationModal: isSwitchedOn(payload?.suppressVerificationModal),
      };
    case actionTypes.LOGIN_SUCCEEDED:
      return {
        ...initialAuthState,
        biometrics: state.biometrics,
        impersonatorName: payload.impersonatorName ?? null,
        rememberedEmail: payload.shouldRememberEmail ? payload.email : null,
      };
    case actionTypes.LOGIN_FAILED:
      return {
        ...state,
        hasMoreLoginAttempts: action.hasMoreAttempts !== false,
        loginError: action.errorMessage ?? null,
      };
    case actionTypes.UPDATE_USER_SUCCEEDED: {
      const email: string | undefined = action.requestValues?.values?.email;
      return email && state.rememberedEmail !== null ? {...state, rememberedEmail: email.trim()} : state;
    }
    case actionTypes.SET_ROUTE:
      return state.hasMoreLoginAttempts ? state : {...state, hasMoreLoginAttempts: true};
    case actionTypes.SET_BIOMETRICS_AUTHENTICATION_STATUS:
      return withBiometrics(state, {status: payload.status});
    case actionTypes.SET_BIOMETRICS_CHOICE:
      return withBiometrics(state, payload);
    case actionTypes.SET_BIOMETRICS_ENABLED:
      return withBiometrics(state, {enabled: payload});
    case actionTypes.ENROLL_IN_BIOMETRICS:
      return withBiometrics(state, {enrolled: true, optedOut: false});
    case actionTypes.UNENROLL_IN_BIOMETRICS:
      return withBiometrics(state, {enrolled: false});
    case actionTypes.OPT_OUT_OF_BIOMETRICS:
      return withBiometrics(state, {enrolled: false, optedOut: true});
    case actionTypes.CLEAR_OPT_OUT_OF_BIOMETRICS:
      return withBiometrics(state, {optedOut: false});
    default:
      return state;
  }
}

const impersonatorOf = (token?: string | null) =>
  (convertJwtToObject(token)?.impersonator as string | undefined) ?? null;

const withBiometrics = (state: AuthState, changes: Partial<BiometricsState>): AuthState => ({
  ...state,
  biometrics: {...state.biometrics, ...changes},
});

/** The value may come from the address of a page, where "false" is a text. */
const isSwitchedOn = (value: unknown) => Boolean(value) && value !== 'false';
