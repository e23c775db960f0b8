import {call, put, select} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {setBiometricsAuthenticationStatus, setRoute} from '#/actions/creators';
import type {PayloadAction} from '#/actions/types';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {nonAuthedPaths, routerPaths} from '#/constants/routerPaths';
import type {SignOutReasons} from '#/reducers/root';
import {routerLocationSelector} from '#/selectors/router';
import {getAuthToken, removeAuthToken, removeTokensOfMember} from '#/services/authToken';
import {logError} from '#/services/logger';
import {resetTrackingIdentity} from '#/services/telemetry';

/** Has the device and the outside services forget a member whom the store has just forgotten. */
export function* logoutSaga({payload}: PayloadAction<SignOutReasons>) {
  const {isFromEmailUpdate = false, isFromExpiredToken = false, isFromIdle = false} = payload;
  const page = yield* select(routerLocationSelector);
  yield* put(setBiometricsAuthenticationStatus({status: FETCH_STATUS.NOT_YET_FETCHED}));
  yield* call(forgetToken, isFromExpiredToken ? removeAuthToken : removeTokensOfMember);
  yield* call(resetTrackingIdentity);
  // A link may have opened a free page meanwhile, and one that waits for the end of the session opens its own after it.
  // To a signed-in page only the last one can have led, as its data went.
  const shown = yield* select(routerLocationSelector);
  const isOpenedByLink = shown !== page && nonAuthedPaths.includes(shown);
  if (!isOpenedByLink) yield* put(setRoute(routerPaths.login));
  yield* put({
    type: actionTypes.AUTH_TOKEN_STORAGE_CLEARED,
    payload: {isFromEmailUpdate, isFromExpiredToken, isFromIdle},
  });
}

/** Ends the session that the last visit has left on the device, if any. The next to sign in may be somebody else. */
export function* endStoredSession() {
  yield* put({type: actionTypes.AUTH_TOKEN_INVALIDATED});
  if (yield* call(() => getAuthToken().catch(logError))) yield* call(resetTrackingIdentity);
  yield* call(forgetToken);
}

/** A failure must not keep the member from the sign-in. */
function* forgetToken(remove = removeAuthToken) {
  try {
    yield* call(remove);
  } catch (error) {
    logError(error, 'Removing the session from the device');
  }
}
