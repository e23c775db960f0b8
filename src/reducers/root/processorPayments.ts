import {keyBy, uniq} from 'es-toolkit/array';
import {findKey} from 'es-toolkit/object';
import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import type {ProcessorPaymentAnswer} from '#/api/payments';
import {type ProcessorPaymentStatusCodesKey, processorPaymentStatusCodes} from '#/constants/payments';
import {readDate} from './readDate';

/** One payment as the card processor reports it. */
export interface ProcessorPayment {
  /** Dollars. */
  amount: number;
  /** When the payment was made. */
  date: Date | null;
  id: string | number;
  isAutopay: boolean;
  onHold: boolean;
  /** The bank account paid from, by its identifier among the payment sources. */
  paymentSourceId: number | null;
  postedDate: Date | null;
  /** Missing when the processor's code is one we don't know. */
  status?: ProcessorPaymentStatusCodesKey | null;
}

export interface ProcessorPaymentsState {
  entities: {payments: Record<string, ProcessorPayment>};
  result: {payments: ProcessorPayment['id'][]};
}

export const processorPaymentsInitialState: ProcessorPaymentsState = {
  entities: {payments: {}},
  result: {payments: []},
};

export function processorPaymentsReducer(
  state = processorPaymentsInitialState,
  action: ReducerAction,
): ProcessorPaymentsState {
  if (action.type !== actionTypes.GET_PAST_PAYMENTS_SUCCEEDED || !Array.isArray(action.payload?.payments))
    return state;
  const payments: ProcessorPayment[] = action.payload.payments.map(readProcessorPayment);
  return {
    entities: {payments: keyBy(payments, ({id}) => id)},
    result: {payments: uniq(payments.map(({id}) => id))},
  };
}

function readProcessorPayment(answer: ProcessorPaymentAnswer): ProcessorPayment {
  return {
    amount: Number(answer.amount),
    date: readDate(answer.date),
    id: answer.id,
    isAutopay: answer.isAutopay,
    onHold: answer.onHold,
    paymentSourceId: answer.paymentSourceId,
    postedDate: readDate(answer.postedDate),
    status: findKey(processorPaymentStatusCodes, ({i2cCode}) => i2cCode === answer.status),
  };
}
