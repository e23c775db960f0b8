import {stateAfter} from '#/testing/stateAfter';
import {hasPaymentUseFailedSelector, isPaymentUseKnownSelector} from './paymentAccountUse';

const isOn = (usePaymentsMicroService: boolean) => ({
  GET_FEATURE_FLAGS_SUCCEEDED: {featureFlags: {usePaymentsMicroService}},
});

test.each([
  ['hold no account of a member who is not on it', isOn(false), true],
  ['hold those of one who is', isOn(true), false],
  ['hold all while nobody knows who is', {GET_FEATURE_FLAGS_FAILED: {}}, false],
])('payments that their service does not list %s', (_, flags, isKnown) => {
  const state = stateAfter({
    ...flags,
    GET_AUTOPAY_SETTINGS_SUCCEEDED: {enabled: false},
    GET_PAYMENT_SOURCES_SUCCEEDED: {paymentSources: []},
    GET_PAYMENTS_FAILED: {},
    GET_SCHEDULED_PAYMENTS_SUCCEEDED: {scheduledPayments: []},
  });
  expect(isPaymentUseKnownSelector(state)).toBe(isKnown);
  expect(hasPaymentUseFailedSelector(state)).toBe(!isKnown);
});
