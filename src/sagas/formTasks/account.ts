import {changePasswordSaga} from '../changePasswordSaga';
import {emailFormSaga} from '../emailFormSaga';
import {incomeUpdateSubmitSaga} from '../incomeUpdateSubmitSaga';
import {submitAppFeedback} from '../submitAppFeedback';
import {updatePasswordSaga} from '../updatePasswordSaga';
import {updateUserSaga} from '../updateUserSaga';
import type {FormTasks} from './types';

export const accountFormTasks: FormTasks = {
  address: updateUserSaga,
  changePassword: changePasswordSaga,
  editEmailAddress: updateUserSaga,
  email: emailFormSaga,
  incomeUpdate: incomeUpdateSubmitSaga,
  newPassword: updatePasswordSaga,
  submitAppFeedback,
};
