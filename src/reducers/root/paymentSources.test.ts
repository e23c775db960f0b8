import {actionTypes} from '#/actions/actionTypes';
import {paymentSourcesReducer} from './paymentSources';

test('bank accounts are added, renamed and removed one by one', () => {
  const loaded = paymentSourcesReducer(undefined, {
    type: actionTypes.GET_PAYMENT_SOURCES_SUCCEEDED,
    payload: {paymentSources: [{id: 1}, {id: 2}], pendingPaymentSources: [{id: 1}]},
  });
  const renamed = paymentSourcesReducer(loaded, {
    type: actionTypes.UPDATE_MANUAL_PAYMENT_SOURCE_SUCCEEDED,
    payload: {paymentSource: {id: 2, nickname: 'Rent'}},
  });
  const removed = paymentSourcesReducer(renamed, {
    type: actionTypes.DELETE_BANK_ACCOUNT_SUCCEEDED,
    requestValues: {id: 1},
  });

  expect(removed).toEqual({
    paymentSources: {2: {id: 2, nickname: 'Rent'}},
    pendingPaymentSources: {1: {id: 1}},
  });
});
