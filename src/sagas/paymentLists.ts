import {put, select} from 'typed-redux-saga';
import {createActionFromSchema} from '#/actions/operationSchema';
import {getScheduledPaymentsAction} from '#/actions/requests';
import {isOperationInFlightSelectorV2} from '#/selectors/operations';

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
