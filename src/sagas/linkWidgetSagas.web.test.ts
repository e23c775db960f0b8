import {
  activateModal,
  deactivateModal,
  handleAggregatorLoading,
  initializeAggregatorWidget,
  openAggregatorWidgetPressed,
  setPlaidOAuthState,
} from '#/actions/creators';
import {createLinkToken, postConnection} from '#/api/institutions';
import {createLinkedBanks} from '#/mocks/linkedBanks';
import {createStoreFn} from '#/reducers/store';
import {getPlaidOAuthRedirectUri, getPlaidOAuthState} from '#/services/linkWidget/oauth';
import {getAggregatorState, pendingLink, setAggregatorState} from '#/services/linkWidget/storage';
import {createTestStore, until, wait} from '#/testing/testStore';

jest.mock('#/api/institutions');

/** The bank-linking service's script, as far as a page sees it. */
interface WindowOptions {
  token: string;
  receivedRedirectUri?: string;
  onLoad: () => void;
  onSuccess: (publicToken: string) => void;
  onExit: (error: {error_code: string} | null) => void;
}
const openWindow = jest.fn();
const destroyWindow = jest.fn();
const create = jest.fn((_: WindowOptions) => ({open: openWindow, destroy: destroyWindow}));
const lastWindow = () => create.mock.lastCall![0];

async function loadScript(event: 'load' | 'error') {
  await until(() => document.querySelector('script'));
  document.querySelector('script')!.dispatchEvent(new Event(event));
}

const RETURN_ADDRESS = 'https://app.tovra.example/dashboard-oauth';

type Store = Pick<ReturnType<typeof createStoreFn>, 'dispatch' | 'getState'>;

/** A device on which nothing was kept, and the application on it. */
function start() {
  const {dispatch, state} = createTestStore();
  jest.mocked(createLinkToken).mockResolvedValue({linkToken: 'link-token'});
  return {dispatch, getState: state};
}
const banks = ({getState}: Store) => getState().institutions;
const prepare = ({dispatch}: Store, oauthRedirectUri = RETURN_ADDRESS) =>
  dispatch(initializeAggregatorWidget({ensureAuth: true, oauthRedirectUri, androidPackageName: null}));

async function openFor(store: Store, args: Parameters<typeof openAggregatorWidgetPressed>[0]) {
  const known = create.mock.calls.length;
  store.dispatch(openAggregatorWidgetPressed(args));
  await until(() => create.mock.calls.length > known);
}

test('a script that does not load ends the attempt, and the next one asks for it again', async () => {
  const store = start();
  prepare(store);
  // A proxy's page in the place of the script loads well, and is none.
  for (const event of ['error', 'load'] as const) {
    store.dispatch(handleAggregatorLoading({createNewAggregatorConnection: true}));
    await loadScript(event);
    await until(() => store.getState().meta.modals.length === 0);
    expect(store.getState().meta.notifications.data).not.toBeNull();
  }

  Object.assign(globalThis, {Plaid: {create}});
  store.dispatch(handleAggregatorLoading({createNewAggregatorConnection: true}));
  await loadScript('load');
  await until(() => create.mock.calls.length === 1);
});

test('a press that the window never becomes ready for ends with a message, not with a loader', async () => {
  jest.useFakeTimers();
  const store = start();
  store.dispatch(handleAggregatorLoading({createNewAggregatorConnection: true}));
  store.dispatch(activateModal({modalName: 'loaderModal'}));
  await jest.advanceTimersByTimeAsync(5001);
  expect(store.getState().meta.modals).toEqual([]);
  expect(store.getState().meta.notifications.data).not.toBeNull();
  jest.useRealTimers();
});

test('goes on after the bank’s own sign-in, which reloads the page', async () => {
  const before = start();
  prepare(before);
  await openFor(before, {aggregatorIdentifier: 'item-7'});

  const after = createStoreFn();
  const state = getPlaidOAuthState('/dashboard-oauth', '/dashboard-oauth', {oauth_state_id: 'state-1'});
  after.dispatch(setPlaidOAuthState({oauthStateId: state}));
  const known = create.mock.calls.length;
  prepare(after, getPlaidOAuthRedirectUri(RETURN_ADDRESS, state));
  await until(() => create.mock.calls.length > known);
  expect(lastWindow()).toMatchObject({
    token: 'link-token',
    receivedRedirectUri: `${RETURN_ADDRESS}?oauth_state_id=state-1`,
  });
  // Readiness is reported once the window is up. It must not open the window a second time.
  expect(banks(after).plaidOAuthConnectionStatus).toBe('finalizing');
  lastWindow().onLoad();
  await until(() => openWindow.mock.calls.length > 0);
  expect(banks(after).plaidOAuthConnectionStatus).toBe('finalizing');

  jest.mocked(postConnection).mockImplementation(async link => createLinkedBanks().postConnection(link));
  lastWindow().onSuccess('public-token');
  await until(() => banks(after).postConnectionStatus === 'posted');
  expect(postConnection).toHaveBeenCalledWith({
    aggregatorIdentifier: 'item-7',
    publicToken: 'public-token',
  });
  expect(banks(after)).toMatchObject({
    connections: [{connectionId: 1}],
    plaidOAuthConnectionStatus: 'noConnectionInProgress',
    plaidOAuthState: null,
  });
  expect(await pendingLink.get()).toBeNull();
});

test.each(['LOGOUT', 'LOGIN_SUCCEEDED'] as const)('nothing is left to finish after %s', async type => {
  const {dispatch} = start();
  await pendingLink.set({token: 'of-another-member', aggregatorIdentifier: null});
  await setAggregatorState({route: '/app/payments'});
  dispatch({type, payload: {}});
  await wait(5);
  expect([await pendingLink.get(), await getAggregatorState()]).toEqual([null, null]);
});

test('closes the window at a sign-out, also one that is still opening', async () => {
  const store = start();
  prepare(store);
  await openFor(store, {createNewAggregatorConnection: true});
  store.dispatch({type: 'LOGOUT', payload: {}});
  lastWindow().onLoad();
  await until(() => destroyWindow.mock.calls.length === 1);
});

test('closing the loader ends the attempt: no window comes up later', async () => {
  const store = start();
  prepare(store);
  const destroyed = destroyWindow.mock.calls.length;
  await openFor(store, {createNewAggregatorConnection: true});
  store.dispatch(deactivateModal('loaderModal'));
  lastWindow().onLoad();
  await until(() => destroyWindow.mock.calls.length > destroyed);
  expect(store.getState().meta.notifications.data).toBeNull();
});

test('a window that refuses to open ends the attempt', async () => {
  const store = start();
  prepare(store);
  await openFor(store, {createNewAggregatorConnection: true});
  lastWindow().onExit({error_code: 'INVALID_LINK_TOKEN'});
  await until(() => store.getState().meta.notifications.data);
});
