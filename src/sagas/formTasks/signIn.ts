import {loginWithMfaSaga} from '../loginWithMfaSaga';
import {submitLoginFormSaga} from '../submitLoginFormSaga';
import {verifyContactInfoSaga} from '../verifyContactInfoSaga';
import type {FormTasks} from './types';

export const signInFormTasks: FormTasks = {
  login: submitLoginFormSaga,
  loginWithMfaForm: loginWithMfaSaga,
  verifyContactInfo: verifyContactInfoSaga,
};
