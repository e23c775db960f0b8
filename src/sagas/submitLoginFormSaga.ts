import {analyticsEvents} from '#/constants/analyticsEvents';
import {LOGIN_CODES_ERROR} from '#/constants/signIn';
import {copy} from '#/copy/copy';
import {FormRefusal} from './formTasks/FormRefusal';
import type {FormTaskArgument} from './formTasks/types';
import {loginSaga} from './loginSaga';

type LoginForm = FormTaskArgument<{email: string; password: string; shouldRememberEmail: boolean}>;

/** Signs in from the sign-in form. That a password must be renewed is no error of the form: its page says so. */
export function* submitLoginFormSaga({payload: {values}}: LoginForm) {
  analyticsEvents.LOGIN_ATTEMPTED.record({location: 'login_form', trigger: 'login_form_submit'});
  const code = yield* loginSaga(values);
  if (LOGIN_CODES_ERROR.includes(code)) {
    throw new FormRefusal({formError: copy.login.loginCodeToErrorMessage[code]});
  }
}
