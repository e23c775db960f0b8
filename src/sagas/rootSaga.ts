import {call, fork, spawn, takeEvery, takeLatest, takeLeading} from 'typed-redux-saga';
import type {AppAction} from '#/actions/types';
import {logError} from '#/services/logger';
import {untilSignOut} from './session';
import {coreWatchers} from './watchers/core';
import {devModeWatchers} from './watchers/devMode';
import {insightsWatchers} from './watchers/insights';
import {linkedBankWatchers} from './watchers/linkedBanks';
import {platformWatchers} from './watchers/platform';
import {shellWatchers} from './watchers/shell';
import {signInWatchers} from './watchers/signIn';
import type {OnActions, Watcher} from './watchers/types';
import {zentWatchers} from './watchers/zent';

/** All that starts a background task. A subsystem adds its own table in `watchers` and a line here. */
const watchers: readonly Watcher[] = [
  ...coreWatchers,
  ...shellWatchers,
  ...signInWatchers,
  ...insightsWatchers,
  ...linkedBankWatchers,
  ...zentWatchers,
  ...devModeWatchers,
  ...platformWatchers,
];

/** Starts every watcher. They live as long as the store. */
export function* rootSaga() {
  for (const watcher of watchers) yield* start(watcher);
}

function* start(watcher: Watcher) {
  if (watcher.mode === 'always') {
    yield* spawn(keepRunning, watcher.task);
    return;
  }
  const types = [watcher.types].flat();
  if (watcher.mode === 'every') yield* takeEvery(types, run, watcher);
  if (watcher.mode === 'latest') yield* takeLatest(types, run, watcher);
  if (watcher.mode === 'first') yield* takeLeading(types, runApart, watcher);
}

/** `takeLeading` calls its task. A sign-out that ends a run would end the watcher with it, for every later session. */
function* runApart(watcher: OnActions, action: AppAction) {
  yield* fork(run, watcher, action);
}

/** No run goes on past the session that began it. An error that escaped would end the root task, and every watcher. */
function* run({outlivesSession = false, task}: OnActions, action: AppAction) {
  const isForGood = typeof outlivesSession === 'function' ? outlivesSession(action) : outlivesSession;
  try {
    if (isForGood) yield* call(task, action);
    else yield* untilSignOut(task, action);
  } catch (error) {
    logError(error, `Uncaught saga error after ${action.type}`);
  }
}

/** A task that failed starts again. One that fails at once would only do so for ever. */
function* keepRunning(task: () => Generator) {
  let startedAt: number;
  do {
    startedAt = Date.now();
    try {
      yield* call(task);
      return;
    } catch (error) {
      logError(error, 'Uncaught saga error');
    }
  } while (Date.now() - startedAt > 1000);
}
