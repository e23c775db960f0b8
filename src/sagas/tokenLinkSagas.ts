import {Platform} from 'react-native';
import {call, put, select} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {setConfirmToken, setRoute} from '#/actions/creators';
import type {PayloadAction} from '#/actions/types';
import {exchangeImpersonateToken, resetToken} from '#/api/authentication';
import {routerPaths} from '#/constants/routerPaths';
import {searchParamsSelector} from '#/selectors/router';
import {convertJwtToObject, getUuidFromAuthToken, setAuthToken} from '#/services/authToken';
import {browserStore} from '#/services/browserStore';
import {logError} from '#/services/logger';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';
import {spawnForcedLogoutWatch} from './forcedLogoutSaga';
import {getInitialData} from './getInitialData';
import {openRouteSaga} from './openRouteSaga';
import {makeSessionTest, spawnInSession} from './session';

export function* handleFactorTokenVerification({payload: token}: PayloadAction<string>) {
  yield* call(verifyFactorTokenSaga, token);
}

/** Lets whoever came by the link of a set-up or recovery e-mail choose a password, or ask for a new link. */
export function* verifyFactorTokenSaga(token: string) {
  try {
    const answer = yield* call(doSimpleHttpCallSaga, {
      payload: {
        failureActionType: actionTypes.FACTOR_TOKEN_VERIFICATION_FAILED,
        requestMethod: resetToken,
        successActionType: actionTypes.FACTOR_TOKEN_VERIFICATION_SUCCEEDED,
        values: {token},
      },
    });
    const isVerified = answer.factorTokenVerified === true;
    if (isVerified) yield* put(setConfirmToken(token));
    yield* call(openRouteSaga, isVerified ? routerPaths.setPassword : routerPaths.recoverAccount);
  } catch (error) {
    logError(error, 'Verifying reset token failed');
    yield* put(setRoute(routerPaths.login));
  }
}

/** Signs a staff member in as the member whom the support link names. */
export function* verifyImpersonateTokenSaga(token: string) {
  // The sign-in form shows meanwhile, and may be used.
  const isStillWanted = yield* makeSessionTest();
  try {
    const answer = yield* call(doSimpleHttpCallSaga, {
      payload: {
        failureActionType: actionTypes.IMPERSONATE_TOKEN_VERIFICATION_FAILED,
        requestMethod: exchangeImpersonateToken,
        successActionType: actionTypes.IMPERSONATE_TOKEN_VERIFICATION_SUCCEEDED,
        values: {token},
      },
    });
    if (!isStillWanted()) return;
    if (answer.token && typeof answer.token === 'string') {
      yield* call(openImpersonatedSession, answer.token);
    } else {
      logError('Token invalid or missing');
      yield* put(setRoute(routerPaths.login));
    }
  } catch (error) {
    logError(error, 'Verifying impersonate token failed');
    yield* put(setRoute(routerPaths.login));
  }
}

function* openImpersonatedSession(authToken: string) {
  const claims = convertJwtToObject(authToken);
  if (!claims) return;
  if (Platform.OS === 'web') keepForcedFlags(yield* select(searchParamsSelector));
  yield* put({
    type: actionTypes.LOGIN_SUCCEEDED,
    payload: {
      authToken,
      email: null,
      impersonatorName: claims.impersonator,
      shouldRememberEmail: false,
      uuid: getUuidFromAuthToken(authToken),
    },
  });
  yield* call(setAuthToken, authToken);
  yield* spawnInSession(getInitialData);
  yield* spawnForcedLogoutWatch();
  yield* put(setRoute(routerPaths.overview));
}

/** Staff may look at the application with other features than the member has. */
function keepForcedFlags(searchParams: Record<string, string> | null): void {
  for (const [name, value] of Object.entries(searchParams ?? {})) {
    if (name.startsWith('force_')) browserStore.set(name, value);
  }
}
