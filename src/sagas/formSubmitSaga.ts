import {call, cancelled} from 'typed-redux-saga';
import type {PayloadAction} from '#/actions/types';
import type {FormName, FormRejection, FormSubmission} from '#/constants/formNames';
import {genericFormErrorText} from '#/copy/messages';
import {logError} from '#/services/logger';
import {accountFormTasks} from './formTasks/account';
import {bankAccountFormTasks} from './formTasks/bankAccounts';
import {FormRefusal} from './formTasks/FormRefusal';
import {paymentFormTasks} from './formTasks/payments';
import {perksFormTasks} from './formTasks/perks';
import {signInFormTasks} from './formTasks/signIn';
import type {FormTasks} from './formTasks/types';

/** The task of every form. A subsystem adds its own table in `formTasks` and a line here. */
const formTasks: FormTasks = {
  ...accountFormTasks,
  ...bankAccountFormTasks,
  ...paymentFormTasks,
  ...perksFormTasks,
  ...signInFormTasks,
};

/** Runs the task of a submitted form. However the task ends, the submission is settled, here alone. */
export function* formSubmitSaga({payload}: PayloadAction<FormSubmission>) {
  const {form, values, data, resolve, reject} = payload;
  const task = form && Object.hasOwn(formTasks, form) ? formTasks[form] : undefined;
  if (!form || !task) {
    resolve();
    return;
  }
  try {
    resolve(yield* call(task, {payload: {data, values}}));
  } catch (error) {
    reject(rejectionOf(error, form));
  } finally {
    // A sign-out ended the task: nothing has succeeded, and there is nothing to tell the member.
    if (yield* cancelled()) reject({});
  }
}

function rejectionOf(error: unknown, form: FormName): FormRejection {
  if (error instanceof FormRefusal) return error.rejection;
  logError(error, `Form submit failed: ${form} values`);
  return {formError: (error as Error | undefined)?.message || genericFormErrorText};
}
