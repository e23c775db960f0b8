import {call, put} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {setRoute} from '#/actions/creators';
import {accountSetup, forgotPassword} from '#/api/authentication';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {genericFormErrorText} from '#/copy/messages';
import {logError} from '#/services/logger';
import {FormRefusal} from './formTasks/FormRefusal';
import type {FormTaskArgument} from './formTasks/types';

type EmailForm = FormTaskArgument<{email: string}, {isAccountSetup?: boolean}>;

/** Asks for the e-mail with the link that sets up or recovers an account. */
export function* emailFormSaga({payload: {data, values}}: EmailForm) {
  const [name, request] = data?.isAccountSetup
    ? (['accountSetup', accountSetup] as const)
    : (['forgotPassword', forgotPassword] as const);
  try {
    const answer = yield* call(request, {values: {email: values.email}});
    if (answer?.success === false) throw new Error('The back-end sent no e-mail');
  } catch (error) {
    logError(error, `Submitting email form ${name} failed`);
    yield* put({type: actionTypes.EMAIL_SUBMIT_REQUEST_FAILED, message: genericFormErrorText});
    throw new FormRefusal({formError: copy.setupAccount.failed});
  }
  yield* put(setRoute(routerPaths.confirmSent));
}
