import {initializeAggregatorWidget, openAggregatorWidgetPressed} from '#/actions/creators';
import {createLinkToken, postConnection} from '#/api/institutions';
import {createLinkedBanks} from '#/mocks/linkedBanks';
import {createAggregatorHandle} from '#/services/linkWidget/handle';
import {runtimeFlags} from '#/services/runtimeFlags';
import {createTestStore, until} from '#/testing/testStore';

jest.mock('#/services/pushNotifications', () => ({pushNotifications: {listenToTaps: () => () => {}}}));
jest.mock('#/api/institutions');

const open = jest.fn();

function start() {
  const app = createTestStore();
  runtimeFlags.Plaid = {...createAggregatorHandle(), onOpen: open};
  jest.mocked(createLinkToken).mockResolvedValue({linkToken: 'link-token'});
  app.dispatch(
    initializeAggregatorWidget({ensureAuth: true, oauthRedirectUri: null, androidPackageName: null}),
  );
  return {...app, banks: () => app.state().institutions};
}

test('links a bank in the window and counts it among the others', async () => {
  const {banks, dispatch} = start();
  jest.mocked(postConnection).mockImplementation(async link => createLinkedBanks().postConnection(link));
  dispatch(openAggregatorWidgetPressed({createNewAggregatorConnection: true}));
  await until(() => open.mock.calls.length === 1);
  expect(runtimeFlags.Plaid?.payload).toEqual({args: {token: 'link-token'}});

  runtimeFlags.Plaid?.eventHandlers.onSuccess('public-token', {});
  await until(() => banks().postConnectionStatus === 'posted');
  expect(postConnection).toHaveBeenCalledWith({aggregatorIdentifier: null, publicToken: 'public-token'});
  expect(banks().connections).toHaveLength(1);
});

test('a window that cannot open says so, and the next attempt works', async () => {
  const {banks, dispatch, state} = start();
  jest.mocked(createLinkToken).mockRejectedValueOnce({status: 500});
  dispatch(openAggregatorWidgetPressed({aggregatorIdentifier: 'item-7'}));
  await until(() => state().meta.notifications);
  await until(() => banks().aggregatorReadinessStatus.plaid === 'ready');

  dispatch(openAggregatorWidgetPressed({aggregatorIdentifier: 'item-7'}));
  await until(() => open.mock.calls.length === 1);
});
