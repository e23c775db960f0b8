import {call, getContext, put, race, select, spawn, take} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {logout, setRoute} from '#/actions/creators';
import {httpStatusChannel} from '#/api/httpStatusChannel';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {routerPaths} from '#/constants/routerPaths';
import {FORBIDDEN_REASON_CODE} from '#/constants/signIn';
import {isAutomatedTest} from '#/mocks/mockSwitch';
import {hasSessionSelector} from '#/selectors/user';
import {HTTPStatusCode} from '#/services/http';
import {runtimeFlags} from '#/services/runtimeFlags';
import {withoutQuery} from '#/services/urls';
import {closeSheets} from './closeSheets';
import type {Session} from './session';

/** Until the next sign-out, the back-end's refusals end the session or ask for a new code. Once is enough. */
function* watchForForcedLogoutSaga() {
  const session = yield* getContext<Session>('session');
  if (session.isWatched) return;
  session.isWatched = true;
  try {
    yield* race([
      call(logoutOnUnauthorizedSaga),
      call(redirectToMfaOnForbiddenSaga),
      take(actionTypes.LOGOUT),
    ]);
  } finally {
    session.isWatched = false;
  }
}

/** One that begins with a sign-out stays on through the sign-in that follows. */
export const spawnForcedLogoutWatch = () => spawn(watchForForcedLogoutSaga);

/** The next failed call, but for those that were sent for a session before this one and fail late. */
function* takeFailure() {
  for (;;) {
    const failure = yield* take(httpStatusChannel);
    if (!failure.isOutdated) return failure;
  }
}

function* logoutOnUnauthorizedSaga() {
  for (;;) {
    const {status, url} = yield* takeFailure();
    if (status !== HTTPStatusCode.UNAUTHORIZED || runtimeFlags.LOCAL || isAutomatedTest) continue;
    // A refused password is answered like that too.
    if (!(yield* select(hasSessionSelector))) continue;
    analyticsEvents.UNAUTHORIZED_LOGOUT.record({errorStatus: status, url: withoutQuery(url)});
    analyticsEvents.LOGOUT.record({trigger: 'unauthorized'});
    yield* put(logout({isFromExpiredToken: true, isFromIdle: false}));
  }
}

function* redirectToMfaOnForbiddenSaga() {
  for (;;) {
    const {body, status, url} = yield* takeFailure();
    if (status !== HTTPStatusCode.FORBIDDEN || body.reason !== FORBIDDEN_REASON_CODE.MFA) continue;
    analyticsEvents.AUTH_FORBIDDEN_SENT_TO_MFA.record({
      status,
      trigger: 'watchForForcedLogoutSaga',
      url: withoutQuery(url),
    });
    yield* call(closeSheets);
    yield* put(setRoute(routerPaths.mfa));
  }
}
