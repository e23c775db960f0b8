import {AppState, type AppStateStatus} from 'react-native';
import {buffers, eventChannel} from 'redux-saga';
import {call, delay, getContext, put, race, take} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {logout, type setRoute} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {findMatchingRoute} from '#/constants/findMatchingRoute';
import {AppStateStatuses} from '#/constants/platform';
import {routerPaths} from '#/constants/routerPaths';
import {AUTH_DURATION_MS, MOBILE_APP_IDLE_TIMEOUT_MS} from '#/constants/signIn';
import {isInOwnWindow} from '#/services/ownWindow';
import type {Session} from './session';

/** What a phone's clock knows of a session. */
export interface SessionTime {
  startedAt: number;
  /** When the member went to another application; null for one who is here. */
  leftAt: number | null;
}

/**
 * Ends the session of a phone after half an hour, or once the member has been away for five minutes, whatever page
 * shows. The half hour begins anew with each new frame around the signed-in pages.
 */
export function* keepSessionTime() {
  const session = yield* getContext<Session>('session');
  const time: SessionTime = {startedAt: Date.now(), leftAt: null};
  session.time = time;
  const statuses = yield* call(listenToStatuses);
  let frame: string | null = null;
  try {
    for (;;) {
      const {move, status} = yield* race({
        end: delay(timeLeft(time)),
        move: take<ReturnType<typeof setRoute>>(actionTypes.SET_ROUTE),
        status: take(statuses),
      });
      // Phones may stop the timers of an application in the background, so the clock has a say at every occasion.
      if (yield* call(endOverdueSession)) return;
      if (status === AppStateStatuses.active) time.leftAt = null;
      else if (status && !isInOwnWindow()) time.leftAt ??= Date.now();
      if (move) {
        const newFrame = frameOf(move.payload.location);
        if (newFrame && newFrame !== frame) time.startedAt = Date.now();
        frame = newFrame;
      }
    }
  } finally {
    statuses.close();
    if (session.time === time) session.time = undefined;
  }
}

/** Ends a session whose time is over, and answers whether it did. */
export function* endOverdueSession() {
  const session = yield* getContext<Session>('session');
  if (!session.time || timeLeft(session.time) > 0) return false;
  const isFromIdle = idleTimeLeft(session.time) <= 0;
  session.time = undefined;
  analyticsEvents.LOGOUT.record({trigger: isFromIdle ? 'native-idle-timeout' : 'auth-session-timeout'});
  yield* put(logout({isFromExpiredToken: !isFromIdle, isFromIdle}));
  return true;
}

const timeLeft = (time: SessionTime) =>
  Math.min(time.startedAt + AUTH_DURATION_MS - Date.now(), idleTimeLeft(time));

const idleTimeLeft = ({leftAt}: SessionTime) =>
  leftAt === null ? Number.POSITIVE_INFINITY : leftAt + MOBILE_APP_IDLE_TIMEOUT_MS - Date.now();

const frameOf = (location: string) =>
  location.startsWith(routerPaths.overview) ? findMatchingRoute(location) : null;

const listenToStatuses = () =>
  eventChannel<AppStateStatus>(tell => {
    const subscription = AppState.addEventListener('change', tell);
    return () => subscription.remove();
  }, buffers.expanding());
