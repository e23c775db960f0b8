import {initialState} from '#/reducers/root';
import type {InstitutionAccount, InstitutionConnection} from '#/reducers/root/institutions';
import type {PaymentSourceAccount} from '#/reducers/root/paymentSources';
import type {RootState} from '#/reducers/root/types';
import {stateAfter} from '#/testing/stateAfter';
import {accountsAndConnectionsFetchStatusSelector} from './institutions';
import {
  assetsAndDebtTotalsSelector,
  hiddenAccountsSelector,
  linkedAccountsSelector,
  manuallyAddedPaymentSourcesSelector,
} from './linkedAccounts';
import {noticeOfUseSelector, paymentSourceIdsOf} from './paymentAccountUse';

const bank = (connectionId: number, status = 'good') =>
  ({connectionId, institutionName: `Bank ${connectionId}`, status}) as InstitutionConnection;
const account = (id: number, connectionId: number, fields: Partial<InstitutionAccount> = {}) =>
  ({id, connectionId, balance: 10, isHidden: false, tovraType: 'Asset', ...fields}) as InstitutionAccount;

const withBanks = (accounts: InstitutionAccount[], connections = [bank(1), bank(2, 'loginRequired')]) =>
  stateAfter({
    FETCH_CONNECTIONS_SUCCEEDED: {connections},
    FETCH_AGGREGATOR_ACCOUNTS_SUCCEEDED: {accounts},
  });

const listed = (state: RootState) => linkedAccountsSelector(state).map(({id, balance}) => [id, balance]);

test('the own card heads the accounts, and stands alone never', () => {
  const hidden = account(5, 1, {isHidden: true});
  expect(listed(withBanks([account(4, 1, {balance: '7.5'}), hidden, account(6, 2), account(7, 9)]))).toEqual([
    [-1, ''],
    [4, '7.5'],
    [6, '0'],
    [7, 0],
  ]);
  expect(listed(withBanks([hidden]))).toEqual([]);
  expect(hiddenAccountsSelector(withBanks([hidden]))).toMatchObject([{id: 5, connection: {connectionId: 1}}]);
  expect(listed(withBanks([account(4, 1)], []))).toEqual([]);
});

test('totals are added up in cents, and an account that was sent twice counts once', () => {
  const cents = [0.3, -0.1, -0.2].map((balance, id) => account(id, 1, {balance}));
  const loan = account(8, 1, {balance: '250.10', tovraType: 'Debt'});
  const unread = account(9, 1, {balance: 'n/a'});
  expect(assetsAndDebtTotalsSelector(withBanks([...cents, loan, loan, unread]))).toEqual({
    assets: 0,
    debt: 250.1,
  });
  // The card's own balance has not been read either.
  expect(assetsAndDebtTotalsSelector(withBanks([unread]))).toEqual({assets: null, debt: null});
});

test.each([
  ['fetched', 'fetched', 'fetched'],
  ['fetched', 'fetching', 'fetching'],
  ['error', 'fetching', 'error'],
  ['fetched', 'notYetFetched', 'notYetFetched'],
] as const)(
  'accounts %s and banks %s are %s together',
  (fetchAccountsStatus, fetchConnectionsStatus, both) => {
    const institutions = {...initialState.institutions, fetchAccountsStatus, fetchConnectionsStatus};
    expect(accountsAndConnectionsFetchStatusSelector({...initialState, institutions})).toBe(both);
  },
);

describe('an account that pays', () => {
  const source = (id: number, accountId: number | string | null) => ({id, accountId}) as PaymentSourceAccount;
  const paying = (autopay: object, paymentSourceId: number | null): RootState => ({
    ...withBanks([account(4, 1), account(5, 1)]),
    autopaySettings: {...initialState.autopaySettings, ...autopay},
    paymentSources: {
      paymentSources: {21: source(21, 4), 22: source(22, 4), 23: source(23, null), 24: source(24, '')},
      pendingPaymentSources: {},
    },
    scheduledPayments: (paymentSourceId ? {1: {paymentId: 1, paymentSourceId}} : {}) as never,
  });

  test.each([
    [{enabled: true, paymentSourceId: 22}, 21, 'disconnectAutopay'],
    [{enabled: false, paymentSourceId: 22}, 21, 'cancelScheduledPayment'],
    [{enabled: false, paymentSourceId: 22}, null, null],
    [{enabled: true, paymentSourceId: 23}, 23, null],
  ])('AutoPay %j and a payment from %s: %s', (autopay, paymentSourceId, notice) => {
    const state = paying(autopay, paymentSourceId);
    const ids = paymentSourceIdsOf([{id: 4}], state.paymentSources.paymentSources);
    expect(noticeOfUseSelector(state, ids)).toBe(notice);
  });

  test('was typed in when no linked bank stands behind it', () => {
    const typedIn = manuallyAddedPaymentSourcesSelector(paying({}, null));
    expect(typedIn.map(({id}) => id)).toEqual([23, 24]);
  });
});
