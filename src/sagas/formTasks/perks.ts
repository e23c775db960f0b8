import {cashbackRedemptionSaga} from '../cashbackRedemptionSaga';
import type {FormTasks} from './types';

export const perksFormTasks: FormTasks = {cashbackRedemption: cashbackRedemptionSaga};
