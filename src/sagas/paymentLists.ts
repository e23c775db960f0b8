import {call, put} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {createActionFromSchema} from '#/actions/operationSchema';
import {getScheduledPayments} from '#/api/payments';
import {getPayments} from '#/api/paymentsService';
import type {HttpFailure} from '#/services/http';
import {makeSessionTest} from './session';

/** Asks for the payments to come again, those of both services. Pages show that they wait. */
export function* refreshScheduledPayment() {
  yield* put(createActionFromSchema('getPayments'));
  yield* put(createActionFromSchema('getScheduledPayments'));
}

/**
 * The same behind the back of the page, which goes on showing what it has. Gives the first failure, if there was any.
 */
export function* readPaymentLists() {
  const isSameSession = yield* makeSessionTest();
  const readings = yield* call(() => Promise.allSettled([getPayments(), getScheduledPayments()]));
  const types = [actionTypes.GET_PAYMENTS_SUCCEEDED, actionTypes.GET_SCHEDULED_PAYMENTS_SUCCEEDED] as const;
  for (const [index, reading] of readings.entries()) {
    if (reading.status === 'fulfilled' && isSameSession()) {
      yield* put({type: types[index]!, payload: reading.value});
    }
  }
  return readings.find(reading => reading.status === 'rejected')?.reason as HttpFailure | undefined;
}
