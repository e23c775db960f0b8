import {actionTypes} from '#/actions/actionTypes';
import {AmountType} from '#/constants/payments';
import {partially} from '#/testing/partially';
import {autopaySettingsInitialState, autopaySettingsReducer} from './autopaySettings';

const reduce = partially(autopaySettingsReducer);

const answer = {
  amountType: AmountType.STATEMENT_BALANCE,
  customAmount: 30,
  enabled: true,
  isCanceled: false,
  nextPaymentProcessingStart: '2021-03-05T08:00:00Z',
  nextPaymentProcessingEnd: '2021-03-05T20:00:00Z',
  paymentSourceId: 7,
  rawInitialDayOfMonthSelection: '2021-02-05T00:00:00Z',
};
const turnedOff = {...autopaySettingsInitialState, enabled: false, isCanceled: true};

test('amount, dates and bank account count only while AutoPay is on', () => {
  const read = (payload: object) =>
    reduce(undefined, {type: actionTypes.GET_AUTOPAY_SETTINGS_SUCCEEDED, payload});

  expect(read(answer)).toEqual({
    ...answer,
    nextPaymentProcessingStart: new Date(answer.nextPaymentProcessingStart),
    nextPaymentProcessingEnd: new Date(answer.nextPaymentProcessingEnd),
    rawInitialDayOfMonthSelection: new Date(answer.rawInitialDayOfMonthSelection),
  });
  expect(read({...answer, enabled: false, isCanceled: true})).toEqual({...turnedOff, customAmount: 30});
});

test('after a save the switch is what the member asked for', () => {
  const save = (enabled: boolean) =>
    reduce(undefined, {
      type: actionTypes.SAVE_AUTOPAY_SETTINGS_SUCCEEDED,
      payload: {...answer, enabled: !enabled, isCanceled: enabled},
      requestValues: {enabled},
    });

  expect(save(true)).toMatchObject({enabled: true, isCanceled: false, paymentSourceId: 7});
  expect(save(false)).toEqual({...turnedOff, customAmount: 30});
});

test('turning AutoPay off clears the custom amount too', () => {
  const on = reduce(undefined, {
    type: actionTypes.GET_AUTOPAY_SETTINGS_SUCCEEDED,
    payload: answer,
  });
  expect(reduce(on, {type: actionTypes.DISABLE_AUTOPAY_SUCCEEDED})).toEqual(turnedOff);
});
