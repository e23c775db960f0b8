import {actionTypes} from '#/actions/actionTypes';
import type {AppAction} from '#/actions/types';
import type {Payment} from '#/api/paymentsService';
import {PaymentStatus} from '#/constants/paymentsService';

/** The payments service's list, as it was at the last sign-in. */
export interface PaymentsState {
  payments: Payment[];
  hasMore?: boolean;
}

export const paymentsInitialState: PaymentsState = {payments: []};

export function paymentsReducer(state = paymentsInitialState, action: AppAction): PaymentsState {
  switch (action.type) {
    case actionTypes.GET_PAYMENTS_SUCCEEDED:
      return {...state, ...action.payload};
    case actionTypes.CANCEL_PAYMENT_SUCCEEDED:
      return cancelPayment(state, action.requestValues?.id);
    default:
      return state;
  }
}

/** A cancellation names payments of either service, so the identifier may be none of these. */
function cancelPayment(state: PaymentsState, id: unknown): PaymentsState {
  if (!state.payments.some(({paymentUuid}) => paymentUuid === id)) return state;
  const payments = state.payments.map(payment =>
    payment.paymentUuid === id ? {...payment, status: PaymentStatus.CANCELED} : payment,
  );
  return {...state, payments};
}
