import {buildPaymentAlertMessage, getPaymentAlertIconColor, payingLessThanMin} from './paymentAlertMessage';

const pastDue = {delinquentDueAmount: 20, remainingMinPay: 35};
const notPastDue = {delinquentDueAmount: null, remainingMinPay: 35};

test.each([
  [10, pastDue, 'firePink', 'until you pay at least your Past Due amount of $20.00.'],
  [20, pastDue, 'firePink', 'also pay your Minimum Due by Mar 3rd to keep'],
  [25, pastDue, 'blue', 'Pay $10.00 more by Mar 3rd to meet your Minimum Due.'],
  [34.99, notPastDue, 'blue', 'Pay $0.01 more by Mar 3rd to meet your Minimum Due.'],
])('paying $%d of %j', (inputAmount, debts, color, message) => {
  const values = {...debts, closedStatementDueDate: new Date(2025, 2, 3), inputAmount};
  expect(payingLessThanMin(values)).toBe(true);
  expect(getPaymentAlertIconColor(values)).toBe(color);
  expect(buildPaymentAlertMessage(values)).toContain(message);
});

test('the minimum itself needs no alert, nor does an unknown one', () => {
  const values = {closedStatementDueDate: null, delinquentDueAmount: null, inputAmount: 35};
  expect(payingLessThanMin({...values, remainingMinPay: 35})).toBe(false);
  expect(payingLessThanMin({...values, inputAmount: 0, remainingMinPay: null})).toBe(false);
});
