import {Platform} from 'react-native';
import {call, cancel, put, select, take} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {logout, unenrollInBiometrics} from '#/actions/creators';
import {authenticateUser, type TokenAnswer} from '#/api/authentication';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {LOGIN_CODES} from '#/constants/signIn';
import {hasSessionSelector} from '#/selectors/user';
import {getUuidFromAuthToken, setAuthToken} from '#/services/authToken';
import type {Credentials} from '#/services/biometricCredentials/types';
import {logError} from '#/services/logger';
import {setTrackingIdentity} from '#/services/telemetry';
import {generateDeviceUuidIfNotSaved} from './deviceUuidSaga';
import {spawnForcedLogoutWatch} from './forcedLogoutSaga';
import {getInitialData} from './getInitialData';
import {handleLoginError} from './loginErrorSaga';
import {handleRedirectAfterAuth} from './redirectAfterAuthSaga';
import {clearRememberedEmail, setRememberedEmail} from './rememberedEmailSagas';
import {saveCredentialsSaga} from './savedCredentialsSagas';
import {beginSession, spawnInSession, untilSignOut} from './session';

interface SignIn extends Credentials {
  shouldRememberEmail: boolean;
}

/** Signs a member in with e-mail address and password and leads on into the application. Tells how it went. */
export function* loginSaga(signIn: SignIn) {
  yield* call(endEarlierSession);
  const isStillWanted = yield* beginSession();
  try {
    const answer = yield* call(authenticateUserSaga, signIn);
    if (!isStillWanted()) yield* cancel();
    yield* untilSignOut(openSession, signIn, tokenOf(answer));
    return LOGIN_CODES.LOGIN_SUCCESSFUL;
  } catch (error) {
    return yield* call(handleLoginError, error);
  }
}

/**
 * The way back from the code leads to the sign-in form, and so do some links. Whoever signs in there must not find
 * the data of the one before.
 */
function* endEarlierSession() {
  if (!(yield* select(hasSessionSelector))) return;
  // As after an expired session, the page that the member had come for is kept.
  yield* put(logout({isFromExpiredToken: true}));
  yield* take(actionTypes.AUTH_TOKEN_STORAGE_CLEARED);
}

export function* authenticateUserSaga({email, password}: Credentials) {
  const deviceUuid = yield* call(generateDeviceUuidIfNotSaved);
  return yield* call(authenticateUser, {values: {deviceUuid, email, password}});
}

function tokenOf(answer: Partial<TokenAnswer> | undefined): string {
  if (!answer?.token) throw new Error('The sign-in was answered without a session');
  return answer.token;
}

function* openSession({email, password, shouldRememberEmail}: SignIn, authToken: string) {
  analyticsEvents.LOGIN_SUCCEEDED.record();
  if (shouldRememberEmail) yield* spawnInSession(setRememberedEmail, email);
  else yield* spawnInSession(clearRememberedEmail);
  yield* put({type: actionTypes.LOGIN_SUCCEEDED, payload: {authToken, email, shouldRememberEmail}});
  yield* call(setAuthToken, authToken);
  if (Platform.OS !== 'web') yield* spawnInSession(keepCredentials, email, password);
  initializeUserTracking(authToken);
  yield* call(getInitialData);
  yield* call(handleRedirectAfterAuth);
  yield* spawnForcedLogoutWatch();
}

/** The finger of whoever is enrolled must never open the account of somebody who was here before. */
function* keepCredentials(email: string, password: string) {
  try {
    yield* call(saveCredentialsSaga, email, password);
  } catch (error) {
    logError(error, 'Saving what the biometric sign-in needs');
    yield* put(unenrollInBiometrics());
  }
}

/** What the page-recording script, where there is one, puts on the page. */
interface PageRecorder {
  identify: (uuid: string, traits: {displayName: string}) => void;
}

function initializeUserTracking(authToken: string): void {
  const uuid = getUuidFromAuthToken(authToken);
  if (!uuid) return;
  setTrackingIdentity({uuid});
  (globalThis as {FS?: PageRecorder}).FS?.identify(uuid, {displayName: uuid});
}
