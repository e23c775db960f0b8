/*
 * Runs `awaitOperations` as the only background task of a store and checks when it ends, and with
 * which result.
 */
import type {AppAction} from '#/actions/types';
import {createStoreFn} from '#/reducers/store';
import {awaitOperations} from './awaitOperations';

function runWaiting(outcomes: unknown[]) {
  // Passing undefined selects the default start state.
  const store = createStoreFn(undefined, function* () {
    try {
      outcomes.push(yield* awaitOperations(['card', 'getUser']));
    } finally {
      // Marks the end, so an empty list proves that the task is still waiting, not that it ended
      // without a result.
      outcomes.push('ended');
    }
  });
  return (...types: AppAction['type'][]) => {
    for (const type of types) store.dispatch({type, payload: {}});
  };
}

test.each<[string, AppAction['type'][], unknown[]]>([
  ['waits while one is missing', ['INITIALIZE', 'GET_CARD_SUCCEEDED'], []],
  ['tells the success of all', ['GET_CARD_SUCCEEDED', 'GET_USER_PROFILE_SUCCEEDED'], [true, 'ended']],
  ['tells the first failure at once', ['INITIALIZE', 'GET_CARD_FAILED'], [false, 'ended']],
])('%s', (_name, types, expected) => {
  const outcomes: unknown[] = [];
  runWaiting(outcomes)(...types);
  expect(outcomes).toEqual(expected);
});
