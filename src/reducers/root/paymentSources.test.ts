import {actionTypes} from '#/actions/actionTypes';
import {partially} from '#/testing/partially';
import {paymentSourcesReducer} from './paymentSources';

const reduce = partially(paymentSourcesReducer);

test('bank accounts are added, renamed and removed one by one', () => {
  const loaded = reduce(undefined, {
    type: actionTypes.GET_PAYMENT_SOURCES_SUCCEEDED,
    payload: {paymentSources: [{id: 1}, {id: 2}], pendingPaymentSources: [{id: 1}]},
  });
  const renamed = reduce(loaded, {
    type: actionTypes.UPDATE_MANUAL_PAYMENT_SOURCE_SUCCEEDED,
    payload: {paymentSource: {id: 2, nickname: 'Rent'}},
  });
  const removed = reduce(renamed, {
    type: actionTypes.DELETE_BANK_ACCOUNT_SUCCEEDED,
    requestValues: {id: 1},
  });

  expect(removed).toEqual({
    paymentSources: {2: {id: 2, nickname: 'Rent'}},
    pendingPaymentSources: {1: {id: 1}},
  });
});
