import {call} from 'typed-redux-saga';
import {changePassword} from '#/api/authentication';
import {GENERIC_ERROR_MESSAGE} from '#/copy/messages';
import {HTTPStatusCode, type HttpFailure} from '#/services/http';
import {logError} from '#/services/logger';
import type {FormTaskArgument} from './formTasks/types';
import {changePasswordSucceeded} from './notificationToastSaga';
import {makeSessionTest} from './session';

/** Changes the password of the signed-in member. */
export function* changePasswordSaga({payload: {reject, values}}: FormTaskArgument<{newPassword: string}>) {
  const {newPassword} = values;
  const isSameSession = yield* makeSessionTest();
  try {
    yield* call(changePassword, {newPassword});
  } catch (error) {
    logError(error, 'Change password form failed');
    reject({formError: refusalText(error as HttpFailure | undefined)});
    return;
  }
  if (isSameSession()) yield* call(changePasswordSucceeded);
}

/** A refused password comes with the reason. */
const refusalText = (failure: HttpFailure | undefined) =>
  (failure?.status === HTTPStatusCode.FORBIDDEN && failure.body?.message) || GENERIC_ERROR_MESSAGE;
