import {findKey} from 'es-toolkit/object';
import {normalize, schema} from 'normalizr';
import {actionTypes} from '#/actions/actionTypes';
import type {AppAction} from '#/actions/types';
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

/** For `normalize`: turns an answer that holds `payments` into `ProcessorPayment` records by identifier. */
export const processorPaymentsSchema = {
  payments: [new schema.Entity('payments', {}, {processStrategy: toProcessorPayment})],
};

export function processorPaymentsReducer(
  state = processorPaymentsInitialState,
  action: AppAction,
): ProcessorPaymentsState {
  if (action.type !== actionTypes.GET_PAST_PAYMENTS_SUCCEEDED || !Array.isArray(action.payload?.payments))
    return state;
  const {entities, result} = normalize(action.payload, processorPaymentsSchema);
  return {entities: {payments: entities.payments ?? {}}, result: {payments: result.payments}};
}

/** A payment as the back-end sends it. */
interface ProcessorPaymentAnswer extends Omit<ProcessorPayment, 'amount' | 'date' | 'postedDate' | 'status'> {
  amount: string;
  date: string;
  postedDate?: string | null;
  /** The processor's one-letter code. */
  status: string;
}

function toProcessorPayment(answer: ProcessorPaymentAnswer): ProcessorPayment {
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
