import {call, put, select} from 'typed-redux-saga';
import {type ActionType, actionTypes} from '#/actions/actionTypes';
import {createActionFromSchema} from '#/actions/operationSchema';
import {getScheduledPaymentsAction} from '#/actions/requests';
import {getScheduledPayments} from '#/api/payments';
import {getPayments} from '#/api/paymentsService';
import {isOperationInFlightSelectorV2} from '#/selectors/operations';
import type {HttpFailure} from '#/services/http';

/** Asks for the payments to come again, those of both services. Pages show that they wait. */
export function* refreshScheduledPayment() {
  yield* put(getScheduledPaymentsAction());
}

/**
 * The older service's list takes the place of all payments that were made in this session. One that is not in it would
 * be made again: it is in the other service's list, or on its way, as the card processor and the card's figures say.
 */
export function* readOtherPayments() {
  for (const name of ['getPayments', 'getProcessorPayments', 'card'] as const) {
    const isAskedFor = yield* select(isOperationInFlightSelectorV2(name));
    if (!isAskedFor) yield* put(createActionFromSchema(name));
  }
}

/** The payments service's list anew, behind the back of the page. Gives the failure, if there was one. */
export const readPayments = () => readList(getPayments, actionTypes.GET_PAYMENTS_SUCCEEDED);

/** The same for the older service. */
export const readScheduledPayments = () =>
  readList(getScheduledPayments, actionTypes.GET_SCHEDULED_PAYMENTS_SUCCEEDED);

/** A request action would have the page make way for a placeholder until the answer is there. */
function* readList(request: () => Promise<unknown>, type: ActionType) {
  try {
    const payload = yield* call(request);
    yield* put({type, payload});
    return undefined;
  } catch (error) {
    return error as HttpFailure;
  }
}
