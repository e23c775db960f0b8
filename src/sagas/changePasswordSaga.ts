import {call} from 'typed-redux-saga';
import {changePassword} from '#/api/authentication';
import {GENERIC_ERROR_MESSAGE} from '#/copy/messages';
import {biometricsService} from '#/services/biometricCredentials';
import {HTTPStatusCode, type HttpFailure} from '#/services/http';
import {logError} from '#/services/logger';
import {FormRefusal} from './formTasks/FormRefusal';
import type {FormTaskArgument} from './formTasks/types';
import {changePasswordSucceeded} from './notificationToastSaga';

/** Changes the password of the signed-in member. */
export function* changePasswordSaga({payload: {values}}: FormTaskArgument<{newPassword: string}>) {
  const {newPassword} = values;
  try {
    yield* call(changePassword, {newPassword});
  } catch (error) {
    logError(error, 'Change password form failed');
    throw new FormRefusal({formError: refusalText(error as HttpFailure | undefined)});
  }
  yield* call(updateSavedPassword, newPassword);
  yield* call(changePasswordSucceeded);
}

/** The old password would sign nobody in. That it could not be replaced does not undo the change. */
async function updateSavedPassword(password: string) {
  try {
    await biometricsService.updateCredentials({password});
  } catch (error) {
    logError(error, 'Updating the saved credentials failed');
  }
}

/** A refused password comes with the reason. */
const refusalText = (failure: HttpFailure | undefined) =>
  (failure?.status === HTTPStatusCode.FORBIDDEN && failure.body?.message) || GENERIC_ERROR_MESSAGE;
