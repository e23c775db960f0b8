/*
 * Checks today's balance with different pending transactions, and when a card counts as suspended.
 */
import {CardStatusCode} from '#/constants/card';
import {TransactionTypeId} from '#/constants/transactions';
import {TransactionResponseFactory} from '#/mocks/factories/transactions';
import {initialState} from '#/reducers/root';
import {stateAfter} from '#/testing/stateAfter';
import {isCardSuspendedSelector, totalBalanceTodaySelector} from './card';

// A pending charge of -7.23 raises 37.67 to 44.9, a credit of 7.67 lowers it to 30, and disputes
// and check holds change nothing. The case of 0.3 guards the rounding, since 0.1 + 0.2 is slightly
// more than 0.3 in floating point.
test.each([
  {owed: 37.67, pending: [], balance: 37.67},
  {owed: 37.67, pending: [{amount: '-7.23'}], balance: 44.9},
  {owed: 37.67, pending: [{amount: '7.67'}], balance: 30},
  {owed: 0.3, pending: [{amount: '0.1'}, {amount: '0.2'}], balance: 0},
  {owed: 37.67, pending: [{amount: '-7.23', isDispute: true}], balance: 37.67},
  {
    owed: 37.67,
    pending: [{amount: '-7', transactionTypeId: TransactionTypeId.CHECK_PAY_HOLD}],
    balance: 37.67,
  },
])('$owed owed with $pending pending is a balance of $balance today', ({owed, pending, balance}) => {
  const transactions = pending.map((fields, index) =>
    TransactionResponseFactory.build({id: `T${index}`, isPending: true, ...fields}),
  );
  // The response has a debt as a negative balance; the selectors give it as a positive one.
  const state = stateAfter({
    GET_CARD_SUCCEEDED: {ledgerBalance: -owed},
    GET_TRANSACTIONS_SUCCEEDED: {transactions},
  });
  // toBe tells 0 from -0, so the rounding must give a plain 0.
  expect(totalBalanceTodaySelector(state)).toBe(balance);
});

test('without a card there is no balance', () => {
  expect(totalBalanceTodaySelector(initialState)).toBeNull();
});

// Neither being inactive nor being overdue is enough alone.
test.each([
  {status: CardStatusCode.INACTIVE, isOverdue: true, isSuspended: true},
  {status: CardStatusCode.INACTIVE, isOverdue: false, isSuspended: false},
  {status: CardStatusCode.OPEN, isOverdue: true, isSuspended: false},
])('a card of status $status, overdue $isOverdue, is suspended: $isSuspended', ({isSuspended, ...card}) => {
  expect(isCardSuspendedSelector(stateAfter({GET_CARD_SUCCEEDED: card}))).toBe(isSuspended);
});
