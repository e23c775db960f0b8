/*
 * Checks the amount AutoPay is expected to take for each kind of amount, and that it is null while
 * AutoPay is off or no statement is there.
 */
import {AmountType} from '#/constants/payments';
import {stateAfter} from '#/testing/stateAfter';
import {autopayExpectedAmountSelector} from './autopaySettings';

/**
 * The second entry is the closed statement, whose balance of 220 is expected below.
 */
const statements = [
  {statementDate: '2024-04-26'},
  {remainingStatementBalance: 220, statementDate: '2024-03-26', statementDateFrom: '2024-02-26'},
];

// The minimum of 35 lifts a custom amount of 20 but leaves 50 alone; OTHER has no such floor and
// stays at 20.
test.each([
  {amountType: AmountType.MINIMUM_PAYMENT, expected: 35},
  {amountType: AmountType.STATEMENT_BALANCE, expected: 220},
  {amountType: AmountType.CURRENT_BALANCE, expected: 300},
  {amountType: AmountType.CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM, customAmount: 20, expected: 35},
  {amountType: AmountType.CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM, customAmount: 50, expected: 50},
  {amountType: AmountType.OTHER, customAmount: 20, expected: 20},
  {amountType: AmountType.OTHER, expected: null},
  {amountType: null, expected: null},
  {amountType: AmountType.MINIMUM_PAYMENT, enabled: false, expected: null},
  {amountType: AmountType.MINIMUM_PAYMENT, hasStatement: false, expected: null},
])('AutoPay of %j', ({enabled = true, expected, hasStatement = true, ...autopay}) => {
  // The response gives the balance as -300, while the state holds what is owed as 300.
  const state = stateAfter({
    GET_AUTOPAY_SETTINGS_SUCCEEDED: {...autopay, enabled},
    GET_CARD_SUCCEEDED: {ledgerBalance: -300, remainingMinPay: 35},
    GET_STATEMENT_SUCCEEDED: {statements: hasStatement ? statements : []},
  });
  expect(autopayExpectedAmountSelector(state)).toBe(expected);
});
