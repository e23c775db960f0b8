import type {ActionType} from '#/actions/actionTypes';
import type {AppAction, PayloadAction} from '#/actions/types';
import type {
  AGGREGATOR_READINESS_STATUSES,
  AggregatorAccountUpdate,
  InitializeAggregatorWidgetPayload,
  OpenAggregatorWidgetArguments,
  PlaidOAuthConnectionStatus,
} from './types';

const plain = (type: ActionType) => (): AppAction => ({type});
const withPayload =
  <Payload>(type: ActionType) =>
  (payload: Payload): PayloadAction<Payload> => ({type, payload});

export const updateConnections = plain('FETCH_CONNECTIONS');
export const fetchAccounts = plain('FETCH_AGGREGATOR_ACCOUNTS');
export const checkAccountsForDepository = plain('CHECK_ACCOUNTS_FOR_DEPOSITORY');

/** Removes a linked bank, by the connection's id. */
export const deleteConnection = withPayload<number>('DELETE_CONNECTION');
/** Renames, hides or shows one account. */
export const updateAggregatorAccount = withPayload<AggregatorAccountUpdate>('UPDATE_AGGREGATOR_ACCOUNT');
/** Hides or shows several accounts. Their names stay, whatever the updates say. */
export const batchUpdateAggregatorAccount = withPayload<AggregatorAccountUpdate[]>(
  'BATCH_UPDATE_AGGREGATOR_ACCOUNT',
);

export const initializeAggregatorWidget = withPayload<InitializeAggregatorWidgetPayload>(
  'INITIALIZE_AGGREGATOR_WIDGET',
);
export const openAggregatorWidgetPressed = withPayload<OpenAggregatorWidgetArguments>(
  'OPEN_AGGREGATOR_WIDGET_PRESSED',
);
export const setAggregatorReadinessStatus = withPayload<{plaid: AGGREGATOR_READINESS_STATUSES}>(
  'SET_AGGREGATOR_READINESS_STATUS',
);
/** Remembers the sign-in at a bank that came back through the browser; null when there is nothing to finish. */
export const setPlaidOAuthState = withPayload<{oauthStateId: string | null}>('SET_PLAID_OAUTH_STATE');
export const setPlaidOAuthConnectionStatus = withPayload<PlaidOAuthConnectionStatus>(
  'SET_PLAID_OAUTH_CONNECTION_STATUS',
);
