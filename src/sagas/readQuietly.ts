import {call, put} from 'typed-redux-saga';
import {type OperationSchemaEntry, operationSchema, type RequestedOperation} from '#/actions/operationSchema';
import type {HttpFailure} from '#/services/http';

/**
 * Reads a record anew behind the back of the page. A request action would have the page make way for a placeholder until
 * the answer is there, and for an error after a failure. Here it keeps what it has, and the caller gets the failure.
 */
export function* readQuietly(name: RequestedOperation) {
  const {requestMethod, successActionType}: OperationSchemaEntry = operationSchema[name];
  try {
    const payload = yield* call(requestMethod);
    yield* put({type: successActionType, payload});
    return undefined;
  } catch (error) {
    return error as HttpFailure;
  }
}
