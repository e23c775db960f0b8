import type {FormName} from '#/constants/formNames';
import {copy} from '#/copy/copy';
import {CHANGE_NOT_CONFIRMED} from '#/copy/messages';
import {perksTexts} from '#/copy/perks';
import {cashbackRedemptionSaga} from '../cashbackRedemptionSaga';
import {changePasswordSaga} from '../changePasswordSaga';
import {emailFormSaga} from '../emailFormSaga';
import {incomeUpdateSubmitSaga} from '../incomeUpdateSubmitSaga';
import {loginWithMfaSaga} from '../loginWithMfaSaga';
import {manuallyAddAccountSaga} from '../manuallyAddAccountSaga';
import {schedulePaymentSaga} from '../schedulePaymentSaga';
import {submitAppFeedback} from '../submitAppFeedback';
import {submitAutopaySettingsSaga} from '../submitAutopaySettingsSaga';
import {submitLoginFormSaga} from '../submitLoginFormSaga';
import {updatePasswordSaga} from '../updatePasswordSaga';
import {updateUserSaga} from '../updateUserSaga';
import {uploadBankAccountVerificationDocumentSaga} from '../uploadBankAccountVerificationDocumentSaga';
import {verifyContactInfoSaga} from '../verifyContactInfoSaga';
import type {FormWork} from './types';

const {cashbackRedemptionSucceededModal, redemptionNotConfirmed} = perksTexts.perks.cashback.existing;

/** What each form has done. Null for a form that only holds a choice, which its own `onSubmit` takes. */
export const formTasks: Record<FormName, FormWork | null> = {
  address: {
    task: updateUserSaga,
    ifLeft: {done: null, failed: copy.changeNotConfirmed.address},
  },
  bankAccountVerificationDocument: {
    task: uploadBankAccountVerificationDocumentSaga,
    ifLeft: {
      done: () => copy.verificationRequired.uploadSucceededTitle,
      failed: copy.verificationRequired.notConfirmed,
    },
  },
  cashbackRedemption: {
    task: cashbackRedemptionSaga,
    ifLeft: {
      done: ({amount}: {amount: number}) => cashbackRedemptionSucceededModal(amount),
      failed: redemptionNotConfirmed,
    },
  },
  changePassword: {
    task: changePasswordSaga,
    ifLeft: {done: null, failed: copy.changeNotConfirmed.password},
  },
  editAutopayWithCustomAmount: {
    task: submitAutopaySettingsSaga,
    ifLeft: {done: null, failed: copy.autopayNotConfirmed},
  },
  editEmailAddress: {
    task: updateUserSaga,
    ifLeft: {done: null, failed: copy.changeNotConfirmed.email},
  },
  email: {task: emailFormSaga, ifLeft: null},
  incomeUpdate: {
    task: incomeUpdateSubmitSaga,
    ifLeft: {done: null, failed: CHANGE_NOT_CONFIRMED},
  },
  login: {task: submitLoginFormSaga, ifLeft: null},
  loginWithMfaForm: {task: loginWithMfaSaga, ifLeft: null},
  manuallyAddAccount: {
    task: manuallyAddAccountSaga,
    ifLeft: {done: null, failed: copy.manuallyAddAccount.notConfirmed},
  },
  newPassword: {task: updatePasswordSaga, ifLeft: null},
  paymentSources: null,
  projectedPaymentSourcePicker: null,
  schedulePayment: {
    task: schedulePaymentSaga,
    ifLeft: {
      done: () => copy.scheduledPaymentDetails.paymentScheduled,
      failed: copy.schedulePayment.paymentNotConfirmed,
    },
  },
  submitAppFeedback: {
    task: submitAppFeedback,
    ifLeft: {done: () => copy.feedback.sent, failed: copy.feedback.notConfirmed},
  },
  verifyContactInfo: {task: verifyContactInfoSaga, ifLeft: null},
};
