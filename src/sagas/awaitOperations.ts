import {select, take} from 'typed-redux-saga';
import type {OperationName} from '#/actions/operationSchema';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {getOperationStatuses} from '#/selectors/operations';
import {untilSignOut} from './session';

/**
 * Waits until all of the operations have succeeded (true) or one has failed (false). A sign-out ends the task that
 * waits, or it would wake in the next member's session.
 */
export function* awaitOperations(names: readonly OperationName[]) {
  return yield* untilSignOut(outcomeOf, names);
}

function* outcomeOf(names: readonly OperationName[]) {
  for (;;) {
    const statuses = yield* select(getOperationStatuses);
    if (names.some(name => statuses[name] === FETCH_STATUS.FAIL)) return false;
    if (names.every(name => statuses[name] === FETCH_STATUS.SUCCESS)) return true;
    yield* take('*');
  }
}
