/*
 * Runs the saga against the phones' window, which is the handle in runtimeFlags.Plaid. The saga
 * fills the handle's payload and calls onOpen, here a mock, and a test then plays the member by
 * calling the handle's event handlers. Outcomes are read from the store, from the recorded actions
 * and from the mocked back-end. Since the saga works asynchronously, a test has to await settle
 * before it looks at them.
 */
import {runtimeFlags} from '../runtimeFlags';
import {
  batchUpdateAggregatorAccount,
  deleteConnection,
  fetchAccounts,
  openAggregatorWidgetPressed,
  updateConnections,
} from './actions';
import {createAggregatorHandle} from './handle';
import {account, connection, createTestStore, settle} from './testStore';

const open = jest.fn();
beforeEach(() => {
  // A new handle for every test, so no payload or event handler is carried over from the one
  // before.
  runtimeFlags.Plaid = {...createAggregatorHandle(), onOpen: open};
});

/**
 * Waits for both lists, because the tests that use it start from connection 7 and account 1 in the
 * store.
 */
async function withLinkedBank() {
  const store = createTestStore();
  store.dispatch(updateConnections());
  store.dispatch(fetchAccounts());
  await settle();
  return store;
}

test('links a bank in the window and counts it among the others', async () => {
  const {api, dispatch, institutions, prepareWidget} = await withLinkedBank();
  // The id differs from the 7 that is already in the store, so the reducer appends the bank. With
  // the default answer it would replace the first one.
  api.postConnection.mockResolvedValue({...connection, connectionId: 8});
  await prepareWidget();
  dispatch(openAggregatorWidgetPressed({createNewAggregatorConnection: true}));
  await settle();
  expect(open).toHaveBeenCalledTimes(1);
  expect(runtimeFlags.Plaid?.payload).toEqual({args: {token: 'link-token'}});

  runtimeFlags.Plaid?.eventHandlers.onSuccess('public-token', {});
  await settle();
  expect(api.postConnection).toHaveBeenCalledWith({aggregatorIdentifier: null, publicToken: 'public-token'});
  expect(institutions()).toMatchObject({
    connections: [connection, {connectionId: 8}],
    postConnectionStatus: 'posted',
  });
});

test('a window that cannot open says so, and the next attempt works', async () => {
  const {actions, api, dispatch, institutions, prepareWidget} = createTestStore();
  await prepareWidget();
  // Rejects once; the second attempt below gets the default token again.
  api.createLinkToken.mockRejectedValueOnce({status: 500});
  dispatch(openAggregatorWidgetPressed({aggregatorIdentifier: 'item-7'}));
  await settle();
  expect(actions).toContainEqual({type: 'AGGREGATOR_LOAD_TIMEOUT'});
  // The failure first sets the status to error. The timeout action then makes the saga prepare the
  // window again with the settings it kept, which ends in ready.
  expect(institutions().aggregatorReadinessStatus.plaid).toBe('ready');

  dispatch(openAggregatorWidgetPressed({aggregatorIdentifier: 'item-7'}));
  await settle();
  expect(open).toHaveBeenCalledTimes(1);
});

test('an answer that comes after the sign-out is not the next member’s', async () => {
  const {api, dispatch, institutions} = createTestStore();
  // The promise below runs its executor at once, so answer is the real resolve function before the
  // request starts.
  let answer = (_: (typeof account)[]) => {};
  api.getAccounts.mockReturnValue(
    new Promise(resolve => {
      answer = resolve;
    }),
  );
  dispatch(fetchAccounts());
  await settle();
  // The sign-out wins the race inside the saga's report, so the accounts that arrive afterwards
  // are not put into the store.
  dispatch({type: 'LOGOUT'});
  answer([account]);
  await settle();
  expect(institutions().accounts).toEqual([]);
});

test('shows hidden accounts again under the names that they have', async () => {
  const {api, dispatch, institutions} = await withLinkedBank();
  // The update names no userSetName, yet "Rent" is expected at the back-end: the saga looks it up
  // in the store by account id.
  dispatch(batchUpdateAggregatorAccount([{hide: true, id: 1, userSetName: null}]));
  // Checked without waiting, because the reducer handles the action during dispatch.
  expect(institutions().updateAggregatorAccountStatus).toBe('posting');
  await settle();
  expect(api.updateAccounts).toHaveBeenCalledWith([{hide: true, id: 1, userSetName: 'Rent'}]);
  expect(institutions().accounts).toEqual([{...account, isHidden: true}]);
});

test('removes a bank with its accounts, and keeps both when that fails', async () => {
  const {api, dispatch, institutions} = await withLinkedBank();
  api.deleteConnection.mockRejectedValueOnce({status: 500});
  dispatch(deleteConnection(7));
  await settle();
  // A failed call changes the status alone, so account 1 is still listed.
  expect(institutions()).toMatchObject({accounts: [account], deleteConnectionStatus: 'error'});
  dispatch(deleteConnection(7));
  await settle();
  expect(institutions()).toMatchObject({accounts: [], connections: [], deleteConnectionStatus: 'posted'});
});
