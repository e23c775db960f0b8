import type {AutopayFormValues} from '#/actions/sheets';
import type {AmountType} from '#/constants/payments';
import {getInitialErrors, getValidationSchema} from './formRules';

const complete: AutopayFormValues = {
  amountType: 'STATEMENT_BALANCE',
  customAmount: null,
  paymentDate: new Date(),
  paymentSourceId: 7,
};
const REQUIRED = 'Required';
const MINIMUM = 'The minimum amount you can pay is $1';
const LIMIT = 'Cannot exceed your $300.00 credit limit';

test.each<[AutopayFormValues['customAmount'], AmountType, string | undefined, number | null]>([
  ['0.99', 'OTHER', MINIMUM, 300],
  ['', 'OTHER', MINIMUM, 300],
  [null, 'OTHER', MINIMUM, 300],
  ['.', 'OTHER', 'Custom amount must be a number.', 300],
  ['1', 'OTHER', undefined, 300],
  ['300', 'CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM', undefined, 300],
  [300.01, 'CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM', LIMIT, 300],
  [300.01, 'OTHER', undefined, null],
  ['0.99', 'MINIMUM_PAYMENT', undefined, 300],
])('a custom amount of %j with %s', (customAmount, amountType, error, limit) => {
  expect(getValidationSchema(limit)({...complete, amountType, customAmount})).toEqual(
    error ? {customAmount: error} : {},
  );
});

test('everything has to be chosen, but for turning AutoPay off', () => {
  const nothing = {amountType: null, customAmount: null, paymentDate: null, paymentSourceId: null};
  const errors = {amountType: REQUIRED, paymentDate: REQUIRED, paymentSourceId: REQUIRED};
  expect(getValidationSchema(300)(nothing)).toEqual(errors);
  expect(getValidationSchema(300)({...nothing, amountType: ''})).toEqual({});
  expect(getInitialErrors()).toEqual(errors);
  expect(getInitialErrors({...complete, paymentDate: null})).toEqual({paymentDate: REQUIRED});
});
