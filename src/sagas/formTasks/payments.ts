import {schedulePaymentSaga} from '../schedulePaymentSaga';
import {submitAutopaySettingsSaga} from '../submitAutopaySettingsSaga';
import type {FormTasks} from './types';

export const paymentFormTasks: FormTasks = {
  editAutopayWithCustomAmount: submitAutopaySettingsSaga,
  schedulePayment: schedulePaymentSaga,
};
