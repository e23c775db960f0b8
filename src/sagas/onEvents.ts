import {buffers, eventChannel} from 'redux-saga';
import {call, takeEvery} from 'typed-redux-saga';
import {logError} from '#/services/logger';

/**
 * Runs a task for each thing that a listener outside the store hears. A run that fails is logged and ends, as is a
 * listener that can't start. It goes on for ever, so whoever listens to several things forks each.
 */
export function* onEvents<Event extends object | string>(
  listen: (handler: (event: Event) => void) => () => void,
  task: (event: Event) => Generator,
) {
  try {
    const events = eventChannel<Event>(listen, buffers.expanding());
    yield* takeEvery(events, function* run(event) {
      try {
        yield* call(task, event);
      } catch (error) {
        logError(error);
      }
    });
  } catch (error) {
    logError(error);
  }
}
