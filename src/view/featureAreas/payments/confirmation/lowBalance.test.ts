import {subDays} from 'date-fns/subDays';
import {PaymentSourceFactory} from '#/mocks/fixtures/paymentSources';
import {createLinkedBanks} from '#/mocks/linkedBanks';
import {stateAfter} from '#/testing/stateAfter';
import {lowBalanceCheckSelector} from './lowBalance';

const today = new Date(2025, 10, 18);
const paymentSource = PaymentSourceFactory.build({accountId: 4});

function warns(amount: number, account: object = {}, connection: object = {}, source = paymentSource) {
  const banks = createLinkedBanks([paymentSource]);
  const lastSuccessfulUpdate = subDays(today, 2).toISOString();
  const state = stateAfter({
    FETCH_AGGREGATOR_ACCOUNTS_SUCCEEDED: {
      accounts: [{...banks.getAccounts().accounts[0], balance: '50', lastSuccessfulUpdate, ...account}],
    },
    FETCH_CONNECTIONS_SUCCEEDED: {connections: [{...banks.getConnections().connections[0], ...connection}]},
  });
  return lowBalanceCheckSelector(state, {amount, paymentSource: source, today}) !== null;
}

test('warns of a balance below the payment, if the bank has told it lately', () => {
  expect(warns(50.01)).toBe(true);
  expect(warns(50)).toBe(false);
  expect(warns(60, {lastSuccessfulUpdate: subDays(today, 3).toISOString()})).toBe(false);
  expect(warns(60, {lastSuccessfulUpdate: null})).toBe(false);
  expect(warns(60, {balance: null})).toBe(false);
  expect(warns(60, {isHidden: true})).toBe(false);
  expect(warns(60, {}, {status: 'loginRequired'})).toBe(false);
  expect(warns(60, {}, {}, {...paymentSource, accountId: null})).toBe(false);
});
