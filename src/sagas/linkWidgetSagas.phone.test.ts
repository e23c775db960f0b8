import {initializeAggregatorWidget, logout, openAggregatorWidgetPressed} from '#/actions/creators';
import {createLinkToken, postConnection} from '#/api/institutions';
import {createLinkedBanks} from '#/mocks/linkedBanks';
import {createTestStore, until} from '#/testing/testStore';

jest.mock('#/services/pushNotifications', () => ({pushNotifications: {listenToTaps: () => () => {}}}));
jest.mock('#/api/institutions');

/** The bank-linking service's package; its native side is on phones only. */
const mockPackage = {create: jest.fn(), dismissLink: jest.fn(), open: jest.fn()};
jest.mock('react-native-plaid-link-sdk', () => mockPackage);

function start() {
  const app = createTestStore();
  jest.mocked(createLinkToken).mockResolvedValue({linkToken: 'link-token'});
  app.dispatch(
    initializeAggregatorWidget({ensureAuth: true, oauthRedirectUri: null, androidPackageName: null}),
  );
  return {...app, banks: () => app.state().institutions};
}
const isOpen = () => mockPackage.open.mock.calls.length === 1;

test('links a bank in the window, counts it among the others, and reports nothing secret', async () => {
  const {banks, dispatch, track} = start();
  jest.mocked(postConnection).mockImplementation(async link => createLinkedBanks().postConnection(link));
  dispatch(openAggregatorWidgetPressed({createNewAggregatorConnection: true}));
  await until(isOpen);
  expect(mockPackage.create).toHaveBeenCalledWith({noLoadingState: false, token: 'link-token'});

  const institution = {id: 'ins_1', name: 'First Bank'};
  const metadata = {
    accounts: [{mask: '1234'}],
    institution,
    metadataJson: '{"public_token": "public-token"}',
  };
  mockPackage.open.mock.lastCall[0].onSuccess({publicToken: 'public-token', metadata});
  await until(() => banks().postConnectionStatus === 'posted');
  expect(postConnection).toHaveBeenCalledWith({
    aggregatorIdentifier: null,
    institutionName: 'First Bank',
    publicToken: 'public-token',
  });
  expect(banks().connections).toHaveLength(1);
  expect(track).toHaveBeenCalledWith(
    'plaid_native_sdk_link_succeeded',
    expect.objectContaining({institution}),
  );
  expect(JSON.stringify(track.mock.calls)).not.toMatch(/public-token|link-token|1234/);
});

test('a window that cannot open says so, and the next attempt works', async () => {
  const {banks, dispatch, state} = start();
  jest.mocked(createLinkToken).mockRejectedValueOnce({status: 500});
  dispatch(openAggregatorWidgetPressed({aggregatorIdentifier: 'item-7'}));
  await until(() => state().meta.notifications.data);
  await until(() => banks().aggregatorReadinessStatus.plaid === 'ready');

  dispatch(openAggregatorWidgetPressed({aggregatorIdentifier: 'item-7'}));
  await until(isOpen);
});

test('the window goes with the session', async () => {
  const {dispatch, track} = start();
  dispatch(openAggregatorWidgetPressed({createNewAggregatorConnection: true}));
  await until(isOpen);
  dispatch(logout({}));
  await until(() => mockPackage.dismissLink.mock.calls.length > 0);
  expect(track).toHaveBeenCalledWith('plaid_native_sdk_link_modal_dismissed', undefined);
});

test('what goes wrong as the window closes is recorded', async () => {
  const {dispatch, track} = start();
  const events = () => track.mock.calls.map(([event]) => event);
  mockPackage.dismissLink.mockImplementationOnce(() => {
    throw new Error('no window');
  });
  dispatch(openAggregatorWidgetPressed({createNewAggregatorConnection: true}));
  await until(isOpen);
  mockPackage.open.mock.lastCall[0].onSuccess({
    publicToken: 'public-token',
    get metadata() {
      throw new Error('no metadata');
    },
  });
  await until(() => events().includes('plaid_native_sdk_link_modal_failed_to_dismiss'));
  expect(events()).toContain('plaid_native_sdk_link_failed_to_exit');
});
