import {call, put} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {getPaymentSources} from '#/api/payments';

/** Reads the payment accounts again behind the back of the page, which keeps what it has when that fails. */
export function* updatePaymentSources() {
  try {
    const answer = yield* call(getPaymentSources);
    yield* put({type: actionTypes.GET_PAYMENT_SOURCES_SUCCEEDED, payload: answer});
  } catch {
    // The call has reported its failure.
  }
}
