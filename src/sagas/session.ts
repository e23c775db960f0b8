import type {Middleware} from 'redux';
import {call, cancel, getContext, race, spawn, take} from 'typed-redux-saga';
import {type ActionType, actionTypes} from '#/actions/actionTypes';
import type {SessionTime} from './sessionTimeSaga';

/**
 * A sign-out ends the session, and again once the device has forgotten the token: whatever began in between belongs to
 * nobody.
 */
const sessionEnds: ActionType[] = [actionTypes.LOGOUT, actionTypes.AUTH_TOKEN_STORAGE_CLEARED];

/**
 * Runs a task that must not outlive the session. A sign-out ends it together with the tasks that wait for it, up
 * to the one that an action started; their `finally` blocks still run. The watchers run all of their tasks like this,
 * so only those that outlive the session themselves need it.
 */
export function* untilSignOut<Args extends unknown[], Result>(
  task: (...args: Args) => Generator<unknown, Result>,
  ...args: Args
) {
  const {outcome, signOut} = yield* race({outcome: call(task, ...args), signOut: take(sessionEnds)});
  if (signOut) yield* cancel();
  return outcome as Result;
}

/** Starts a task that nobody waits for. It ends with the session all the same. */
export const spawnInSession = <Args extends unknown[], Result>(
  task: (...args: Args) => Generator<unknown, Result>,
  ...args: Args
) => spawn(() => untilSignOut(task, ...args));

/** The session of one store. Each sign-out begins a new one, and so does each attempt to sign in. */
export interface Session {
  number: number;
  /** A task ends it when the back-end no longer accepts its token. */
  isWatched?: boolean;
  /** Phones only, while a member is signed in. */
  time?: SessionTime;
}

/** Counts before the action reaches anybody, so that no task sees a sign-out with the old number. */
export const countSessions =
  (session: Session): Middleware =>
  () =>
  next =>
  action => {
    if (sessionEnds.includes((action as {type: ActionType}).type)) session.number += 1;
    return next(action);
  };

/**
 * For a sign-in, which no sign-out ends: gives a test that tells at any later moment whether it still counts, or
 * somebody has signed out or begun another one meanwhile.
 */
export function* makeSessionTest() {
  const session = yield* getContext<Session>('session');
  const {number} = session;
  return () => session.number === number;
}

/**
 * Begins the session of a new sign-in and gives its test. Of two sign-ins under way at once the later one counts:
 * the answer to the other, whoever it was for, finds its session over.
 */
export function* beginSession() {
  const session = yield* getContext<Session>('session');
  session.number += 1;
  return yield* makeSessionTest();
}
