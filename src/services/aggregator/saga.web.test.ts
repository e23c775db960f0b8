/*
 * Runs the saga against the web window, with a mocked create function in place of the one that the
 * service's script provides. Tests fire the script element's load or error event and call the
 * callbacks that were passed to create, as the service would. The order of the tests matters: the
 * first one installs the global Plaid object and reports the script as loaded, and the later ones
 * build on that.
 */
import {openAggregatorWidgetPressed, setPlaidOAuthState} from './actions';
import {getPlaidOAuthRedirectUri, getPlaidOAuthState} from './oauth';
import {connection, createTestStore, settle} from './testStore';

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
/**
 * The options of the latest window. It throws if no window has been created, so call it after the
 * opening has settled.
 */
const lastWindow = () => create.mock.lastCall![0];

/**
 * Needs a script element in the page, so prepareWidget has to come first.
 */
const loadScript = (event: 'load' | 'error') =>
  document.querySelector('script')!.dispatchEvent(new Event(event));

test('a script that does not load makes the window unusable, until it does load', async () => {
  const {dispatch, institutions, prepareWidget} = createTestStore();
  // Set beforehand so that the test can see it cleared: when the window is unusable, nobody can
  // finish that sign-in.
  dispatch(setPlaidOAuthState({oauthStateId: 'state-1'}));
  await prepareWidget();
  loadScript('error');
  await settle();
  expect(institutions()).toMatchObject({aggregatorReadinessStatus: {plaid: 'error'}, plaidOAuthState: null});

  // Leads the saga to prepare the window once more with the settings from the first attempt.
  dispatch({type: 'AGGREGATOR_LOAD_TIMEOUT'});
  await settle();
  // The global has to exist before the load event, as it does when a real script has run.
  Object.assign(globalThis, {Plaid: {create}});
  loadScript('load');
  await settle();
  expect(institutions().aggregatorReadinessStatus.plaid).toBe('ready');
});

test('goes on after the bank’s own sign-in, which reloads the page', async () => {
  const returnAddress = 'https://app.tovra.example/dashboard-oauth';
  const before = createTestStore();
  await before.prepareWidget(returnAddress);
  before.dispatch(openAggregatorWidgetPressed({aggregatorIdentifier: 'item-7'}));
  await settle();
  // Holds the link token and "item-7", which the saga stored before it opened the window.
  const pendingLink = [...before.stored];

  // A second store plays the reloaded page: its state starts empty, and just the device's stored
  // entries are copied over.
  const after = createTestStore();
  for (const [key, value] of pendingLink) after.stored.set(key, value);
  const state = getPlaidOAuthState('/dashboard-oauth', '/dashboard-oauth', {oauth_state_id: 'state-1'});
  after.dispatch(setPlaidOAuthState({oauthStateId: state}));
  await after.prepareWidget(getPlaidOAuthRedirectUri(returnAddress, state));
  after.dispatch(openAggregatorWidgetPressed({completingOAuthFlow: true}));
  await settle();
  expect(lastWindow()).toMatchObject({
    token: 'link-token',
    receivedRedirectUri: `${returnAddress}?oauth_state_id=state-1`,
  });
  // Readiness is reported once the window is up. It must not open the window a second time.
  expect(after.institutions().plaidOAuthConnectionStatus).toBe('finalizing');
  lastWindow().onLoad();
  await settle();
  expect(after.institutions().plaidOAuthConnectionStatus).toBe('finalizing');

  // Resuming takes the identifier from storage, since the action that reopened the window carries
  // none.
  lastWindow().onSuccess('public-token');
  await settle();
  expect(after.api.postConnection).toHaveBeenCalledWith({
    aggregatorIdentifier: 'item-7',
    publicToken: 'public-token',
  });
  expect(after.institutions()).toMatchObject({
    connections: [connection],
    plaidOAuthConnectionStatus: 'noConnectionInProgress',
    plaidOAuthState: null,
  });
  // The saga removes the pending link when the attempt ends, so a later page load finds nothing to
  // resume.
  expect(after.stored.size).toBe(0);
});

// Signing in is covered too, because a session can end without a sign-out and leave its entries
// behind.
test.each(['LOGOUT', 'LOGIN_SUCCEEDED'] as const)('nothing is left to finish after %s', async type => {
  const {dispatch, stored} = createTestStore();
  stored.set('pendingBankLink', JSON.stringify({token: 'of-another-member', aggregatorIdentifier: null}));
  stored.set('aggregatorState', JSON.stringify({route: '/app/payments'}));
  dispatch({type});
  await settle();
  expect(stored.size).toBe(0);
});

test('closes the window at a sign-out, also one that is still opening', async () => {
  const {dispatch, prepareWidget} = createTestStore();
  await prepareWidget();
  dispatch(openAggregatorWidgetPressed({createNewAggregatorConnection: true}));
  await settle();
  dispatch({type: 'LOGOUT'});
  // The window finishes loading after the sign-out has cancelled the saga. Its clean-up waits for
  // the opening and closes the window then, hence the one destroy call.
  lastWindow().onLoad();
  await settle();
  expect(destroyWindow).toHaveBeenCalledTimes(1);
});

test('a window that refuses to open ends the attempt', async () => {
  const {actions, dispatch, prepareWidget} = createTestStore();
  await prepareWidget();
  dispatch(openAggregatorWidgetPressed({createNewAggregatorConnection: true}));
  await settle();
  // The exit comes before onLoad, so the opening itself fails and the saga reports the timeout.
  lastWindow().onExit({error_code: 'INVALID_LINK_TOKEN'});
  await settle();
  expect(actions).toContainEqual({type: 'AGGREGATOR_LOAD_TIMEOUT'});
});
