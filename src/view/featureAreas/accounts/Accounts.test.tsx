import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';
import {ModalName} from '#/constants/modalNames';
import {copy, fatalErrorText} from '#/copy/copy';
import {createLinkedBanks} from '#/mocks/linkedBanks';
import {initialState, rootReducer} from '#/reducers/root';
import type {InstitutionAccount, InstitutionConnection} from '#/reducers/root/institutions';
import type {PaymentSourceAccount} from '#/reducers/root/paymentSources';
import type {RootState} from '#/reducers/root/types';
import {act, press, render, screen} from '#/testing';
import {readSheet} from '#/testing/readSheet';
import {stateAfter} from '#/testing/stateAfter';
import {PortalProvider} from '#/view/components/sheetParts/Portal';
import {Accounts} from './Accounts';

const source = (id: number, institutionName: string, fields: Partial<PaymentSourceAccount> = {}) =>
  ({
    accountId: id,
    id,
    institutionName,
    lastFour: `000${id}`,
    nickname: null,
    ...fields,
  }) as PaymentSourceAccount;

const sources = [
  source(1, 'First Bank'),
  source(2, 'Second Bank'),
  source(3, 'Typed Bank', {accountId: null}),
];
const banks = createLinkedBanks(sources);

/** What the store holds once everything has been read. */
const loaded = (answers: Parameters<typeof stateAfter>[0] = {}) =>
  stateAfter({
    GET_CARD_SUCCEEDED: {ledgerBalance: -37.67},
    GET_TRANSACTIONS_SUCCEEDED: {transactions: []},
    FETCH_CONNECTIONS_SUCCEEDED: banks.getConnections(),
    FETCH_AGGREGATOR_ACCOUNTS_SUCCEEDED: banks.getAccounts(),
    GET_PAYMENT_SOURCES_SUCCEEDED: {paymentSources: sources, pendingPaymentSources: []},
    GET_AUTOPAY_SETTINGS_SUCCEEDED: {enabled: false},
    GET_PAYMENTS_SUCCEEDED: {payments: []},
    GET_SCHEDULED_PAYMENTS_SUCCEEDED: {scheduledPayments: []},
    ...answers,
  });

async function open(state: RootState) {
  const store = legacy_createStore(rootReducer, state);
  const {unmount} = await render(
    <Provider store={store}>
      <PortalProvider>
        <Accounts />
      </PortalProvider>
    </Provider>,
  );
  return {store, unmount};
}
const pressOn = (element: Parameters<typeof press>[0]) => act(async () => press(element));

test('shows the error when banks or accounts could not be read, even while another is being linked', async () => {
  const institutions = {
    ...loaded().institutions,
    fetchAccountsStatus: 'error',
    postConnectionStatus: 'posting',
  } as const;
  await open({...initialState, institutions});
  expect(screen.getByText(fatalErrorText)).toBeTruthy();
  expect(screen.queryByTestId('accountsScreen')).toBeNull();
});

test('typed-in accounts that could not be read are missed aloud', async () => {
  await open(loaded({GET_PAYMENT_SOURCES_SUCCEEDED: {}, GET_PAYMENT_SOURCES_FAILED: {}}));
  expect(screen.getByText(copy.manuallyAddedAccountsError)).toBeTruthy();
});

test('the page shows once no offer can push its accounts down any more, or the accounts are there', async () => {
  const asked = {GET_CREDIT_LINE_UPGRADE_REQUESTED: {}, GET_FEATURE_FLAGS: {}};
  const answered = {
    GET_CREDIT_LINE_UPGRADE_SUCCEEDED: {},
    GET_FEATURE_FLAGS_SUCCEEDED: {featureFlags: {}},
  };
  const isShown = async (state: RootState) => {
    const {unmount} = await open(state);
    const isThere = screen.queryByTestId('accountsScreen') !== null;
    await unmount();
    return isThere;
  };
  expect(await isShown(stateAfter(asked))).toBe(false);
  expect(await isShown(stateAfter({...asked, ...answered}))).toBe(true);
  expect(await isShown(loaded(asked))).toBe(true);
});

test('a member without banks finds an empty row and the way to add one', async () => {
  await open(loaded({FETCH_AGGREGATOR_ACCOUNTS_SUCCEEDED: {accounts: []}}));
  expect(screen.getByText(copy.accounts.noneConnected)).toBeTruthy();
  expect(screen.queryByText(copy.accounts.categories.Credit)).toBeNull();
  expect(screen.getByTestId('addBank')).toBeTruthy();
});

test('totals say that a balance is missing, or that one may count twice', async () => {
  const [first, second] = banks.getAccounts().accounts as [InstitutionAccount, InstitutionAccount];
  const [bank] = banks.getConnections().connections as [InstitutionConnection];
  const notes = async (
    accounts: InstitutionAccount[],
    connections: InstitutionConnection[],
    answers: Parameters<typeof loaded>[0] = {},
  ) => {
    const {unmount} = await open(
      loaded({
        ...answers,
        FETCH_AGGREGATOR_ACCOUNTS_SUCCEEDED: {accounts},
        FETCH_CONNECTIONS_SUCCEEDED: {connections},
      }),
    );
    const {doubleBalances, missingBalances, notLinked} = copy.accounts;
    const found = [doubleBalances, missingBalances, notLinked, copy.emptyPlaceholder, copy.refresh].filter(
      text => screen.queryAllByText(text).length > 0,
    );
    await unmount();
    return found;
  };
  const {doubleBalances, missingBalances, notLinked} = copy.accounts;
  const unknown = copy.emptyPlaceholder;
  const brokenBank = {...bank, status: 'loginRequired'} as const;
  expect(await notes([first], [bank])).toEqual([]);
  expect(await notes([{...first, balance: 'n/a'}], [bank])).toEqual([missingBalances, unknown]);
  expect(await notes([first], [brokenBank])).toEqual([missingBalances, unknown, copy.refresh]);
  expect(await notes([first, second], [bank])).toEqual([missingBalances, notLinked]);
  const withoutCard = {GET_CARD_SUCCEEDED: {ledgerBalance: null}};
  expect(await notes([first], [bank], withoutCard)).toEqual([missingBalances, unknown]);
  const again = {...first, connectionId: 9, id: 9};
  expect(await notes([first, again], [bank, {...bank, connectionId: 9}])).toEqual([doubleBalances]);
});

describe('an account is removed', () => {
  const payment = {amount: 5, paymentDatetime: '2031-01-01T12:00:00Z', paymentId: 7, paymentSourceId: 1};
  test.each([
    [
      'First Bank',
      {GET_AUTOPAY_SETTINGS_SUCCEEDED: {enabled: true, paymentSourceId: 1}},
      ModalName.disconnectAutopay,
    ],
    [
      'First Bank',
      {GET_SCHEDULED_PAYMENTS_SUCCEEDED: {scheduledPayments: [payment]}},
      ModalName.cancelScheduledPayment,
    ],
    [
      'Second Bank',
      {GET_SCHEDULED_PAYMENTS_SUCCEEDED: {scheduledPayments: [payment]}},
      ModalName.deleteConnectionConfirmation,
    ],
    ['Typed Bank', {}, ModalName.deleteBankAccountConfirmation],
  ])('%s: after %j the member sees %s', async (name, answers, sheet) => {
    const {store} = await open(loaded(answers));
    await pressOn(screen.getByText(copy.accountManagement.removeAccounts));
    await pressOn(screen.getByRole('button', {name: copy.accountManagement.remove(name)}));
    await act(async () => new Promise(resolve => setTimeout(resolve)));
    expect(store.getState().meta.modals.map(modal => modal.name)).toEqual([sheet]);
  });

  test('but not while nobody knows what payments need', async () => {
    const {store} = await open(loaded({GET_AUTOPAY_SETTINGS_FAILED: {}}));
    await pressOn(screen.getByText(copy.accountManagement.removeAccounts));
    // Asked for again with the page, and once more in vain.
    await act(async () => store.dispatch({type: 'GET_AUTOPAY_SETTINGS_FAILED', payload: {}} as never));
    await pressOn(screen.getByRole('button', {name: copy.accountManagement.remove('First Bank')}));
    await act(async () => new Promise(resolve => setTimeout(resolve)));
    expect(store.getState().meta.modals).toEqual([]);
    expect(screen.getByText(copy.genericError)).toBeTruthy();
  });
});

test('an account that AutoPay needs stays visible until that is settled', async () => {
  const {store} = await open(loaded({GET_AUTOPAY_SETTINGS_SUCCEEDED: {enabled: true, paymentSourceId: 1}}));
  await pressOn(screen.getByText('First Bank...0001'));
  await pressOn(screen.getByRole('switch', {name: copy.accountManagement.displayInApp}));
  await readSheet();
  await pressOn(screen.getByRole('button', {name: copy.save}));
  expect(store.getState().meta.modals).toMatchObject([
    {name: ModalName.disconnectAutopay, data: {isHide: true}},
  ]);
  expect(store.getState().institutions.updateAggregatorAccountStatus).toBe('notYetPosted');
});
