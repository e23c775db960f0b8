import {select, take} from 'typed-redux-saga';
import type {OperationName} from '#/actions/operationSchema';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {getOperationStatuses} from '#/selectors/operations';

/** Waits until all of the operations have succeeded (true) or one has failed (false). */
export function* awaitOperations(names: readonly OperationName[]) {
  for (;;) {
    const statuses = yield* select(getOperationStatuses);
    if (names.some(name => statuses[name] === FETCH_STATUS.FAIL)) return false;
    if (names.every(name => statuses[name] === FETCH_STATUS.SUCCESS)) return true;
    yield* take('*');
  }
}
