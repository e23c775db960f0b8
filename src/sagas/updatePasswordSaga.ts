import {call, put, select} from 'typed-redux-saga';
import {setConfirmToken, setRoute} from '#/actions/creators';
import {setPassword} from '#/api/authentication';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {routerPaths} from '#/constants/routerPaths';
import {mustCallSupportErrorText} from '#/copy/copy';
import {userConfirmTokenSelector} from '#/selectors/user';
import {HTTPStatusCode, type HttpFailure} from '#/services/http';
import {logWarning} from '#/services/logger';
import {setTrackingIdentity} from '#/services/telemetry';
import {FormRefusal} from './formTasks/FormRefusal';
import type {FormTaskArgument} from './formTasks/types';

type NewPasswordForm = FormTaskArgument<{newPassword: string; newPasswordConfirmation: string}>;

/** Sets the password of a member who came by the link of a set-up or recovery e-mail. */
export function* updatePasswordSaga({payload: {values}}: NewPasswordForm) {
  const token = yield* select(userConfirmTokenSelector);
  let uuid: string | undefined;
  try {
    const answer = yield* call(setPassword, {values: {...values, token}});
    if (answer?.isNewUser === true) analyticsEvents.PASSWORD_CREATED_FRONTEND.record();
    if (answer?.passwordUpdateSuccess === false) throw answer;
    uuid = answer?.uuid;
  } catch (error) {
    throw new FormRefusal({formError: refusalText(error as HttpFailure | undefined)});
  }
  analyticsEvents.PASSWORD_UPDATE_SUCCESS.record();
  yield* put(setRoute(routerPaths.login));
  // The link is used up: who comes back to the page gets a new one.
  yield* put(setConfirmToken(null));
  if (uuid) setTrackingIdentity({uuid});
}

/** A refused password comes with the reason. */
function refusalText(failure: HttpFailure | undefined): string {
  const message = failure?.body?.message;
  analyticsEvents.PASSWORD_UPDATE_FAILURE.record({message});
  if (failure?.status === HTTPStatusCode.FORBIDDEN) return message || mustCallSupportErrorText;
  logWarning('Updating password failed for non-403 reason');
  return mustCallSupportErrorText;
}
