import type {Middleware} from 'redux';
import {call, cancel, getContext, race, take} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';

/** The session of one store. Each sign-out begins a new one, and so does each attempt to sign in. */
export interface Session {
  number: number;
  /** A task ends it when the back-end no longer accepts its token. */
  isWatched?: boolean;
}

const endsSession = (type: unknown) =>
  type === actionTypes.LOGOUT || type === actionTypes.AUTH_TOKEN_STORAGE_CLEARED;

/** Counts before the action reaches anybody, so that no task sees a sign-out with the old number. */
export const countSessions =
  (session: Session): Middleware =>
  () =>
  next =>
  action => {
    if (endsSession((action as {type?: unknown}).type)) session.number += 1;
    return next(action);
  };

/**
 * Gives a test that tells at any later moment whether the present session still lasts. A task asks it before it
 * uses an answer: one that arrives after a sign-out is none of the next member's business.
 */
export function* makeSessionTest() {
  const session = yield* getContext<Session | undefined>('session');
  const number = session?.number;
  return () => session?.number === number;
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

/**
 * Runs a task that must not outlive the session. A sign-out ends it together with the tasks that wait for it, up
 * to the one that an action started; their `finally` blocks still run.
 */
export function* untilSignOut<Args extends unknown[], Result>(
  task: (...args: Args) => Generator<unknown, Result>,
  ...args: Args
) {
  const {outcome, signOut} = yield* race({outcome: call(task, ...args), signOut: take(actionTypes.LOGOUT)});
  if (signOut) yield* cancel();
  return outcome as Result;
}
