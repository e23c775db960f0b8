import {manuallyAddAccountSaga} from '../manuallyAddAccountSaga';
import {uploadBankAccountVerificationDocumentSaga} from '../uploadBankAccountVerificationDocumentSaga';
import type {FormTasks} from './types';

export const bankAccountFormTasks: FormTasks = {
  bankAccountVerificationDocument: uploadBankAccountVerificationDocumentSaga,
  manuallyAddAccount: manuallyAddAccountSaga,
};
