import {uniqBy} from 'es-toolkit/array';
import {type ActionType, actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import type {AggregatorAccountUpdate} from '#/api/institutions';
import {FETCH_STATUSES} from '#/constants/fetchStatus';
import {
  AGGREGATOR_READINESS_STATUSES,
  type CONNECTION_SYNC_STATUSES,
  PlaidOAuthConnectionStatus,
  POST_CONNECTION_STATUSES,
  type TovraCategory,
  type TovraType,
} from '#/constants/institutions';

/** An account at a linked bank. */
export interface InstitutionAccount {
  id: number;
  connectionId: number;
  /** Dollars, as the bank last reported them. */
  balance: number | string;
  /** Such as "checking" or "savings"; other kinds of accounts have none. */
  depositoryType: string | null;
  isHidden: boolean;
  lastFour: string;
  /** ISO 8601 */
  lastSuccessfulUpdate: string;
  nickname: string | null;
  tovraCategory: TovraCategory;
  tovraType: TovraType;
  /** The member's own name for the account. */
  userSetName: string | null;
}

/** A bank that the member has linked. */
export interface InstitutionConnection {
  connectionId: number;
  aggregatorIdentifier: string;
  aggregatorType: string;
  /** A PNG picture as Base64 text. */
  institutionLogo: string | null;
  institutionName: string;
  institutionPrimaryColor: string | null;
  status: CONNECTION_SYNC_STATUSES;
}

/** How the bank-linking window is set up for the signed-in member. */
export interface LinkWidgetSettings {
  ensureAuth: true;
  oauthRedirectUri: string | null;
  androidPackageName: string | null;
}

/** Linked banks and their accounts, and how far the calls about them have come. */
export interface InstitutionsState {
  accounts: InstitutionAccount[];
  accountsHaveDepository: boolean | null;
  aggregatorReadinessStatus: {plaid: AGGREGATOR_READINESS_STATUSES};
  connections: InstitutionConnection[];
  deleteConnectionStatus: POST_CONNECTION_STATUSES;
  fetchAccountsHaveDepositoryStatus: FETCH_STATUSES;
  fetchAccountsStatus: FETCH_STATUSES;
  fetchConnectionsStatus: FETCH_STATUSES;
  /** Null until the window is asked for. */
  linkWidgetSettings: LinkWidgetSettings | null;
  plaidOAuthConnectionStatus: PlaidOAuthConnectionStatus;
  plaidOAuthState: string | null;
  postConnectionStatus: POST_CONNECTION_STATUSES;
  updateAggregatorAccountStatus: POST_CONNECTION_STATUSES;
}

export const institutionInitialState: InstitutionsState = {
  accounts: [],
  accountsHaveDepository: null,
  aggregatorReadinessStatus: {plaid: AGGREGATOR_READINESS_STATUSES.loadingNotYetStarted},
  connections: [],
  deleteConnectionStatus: POST_CONNECTION_STATUSES.notYetPosted,
  fetchAccountsHaveDepositoryStatus: FETCH_STATUSES.notYetFetched,
  fetchAccountsStatus: FETCH_STATUSES.notYetFetched,
  fetchConnectionsStatus: FETCH_STATUSES.notYetFetched,
  linkWidgetSettings: null,
  plaidOAuthConnectionStatus: PlaidOAuthConnectionStatus.noConnectionInProgress,
  plaidOAuthState: null,
  postConnectionStatus: POST_CONNECTION_STATUSES.notYetPosted,
  updateAggregatorAccountStatus: POST_CONNECTION_STATUSES.notYetPosted,
};

export function institutionReducer(
  state: InstitutionsState = institutionInitialState,
  action: ReducerAction,
): InstitutionsState {
  const changes = progress[action.type] ?? changesBy(state, action);
  return changes ? {...state, ...changes} : state;
}

/** What only moves the progress of a call. */
const progress: Partial<Record<ActionType, Partial<InstitutionsState>>> = {
  FETCH_CONNECTIONS: {fetchConnectionsStatus: FETCH_STATUSES.fetching},
  FETCH_CONNECTIONS_FAILED: {fetchConnectionsStatus: FETCH_STATUSES.error},
  FETCH_AGGREGATOR_ACCOUNTS: {fetchAccountsStatus: FETCH_STATUSES.fetching},
  FETCH_AGGREGATOR_ACCOUNTS_FAILED: {fetchAccountsStatus: FETCH_STATUSES.error},
  CHECK_ACCOUNTS_FOR_DEPOSITORY: {fetchAccountsHaveDepositoryStatus: FETCH_STATUSES.fetching},
  CHECK_ACCOUNTS_FOR_DEPOSITORY_FAILED: {fetchAccountsHaveDepositoryStatus: FETCH_STATUSES.error},
  POST_CONNECTION: {postConnectionStatus: POST_CONNECTION_STATUSES.posting},
  POST_CONNECTION_FAILED: {postConnectionStatus: POST_CONNECTION_STATUSES.error},
  DELETE_CONNECTION: {deleteConnectionStatus: POST_CONNECTION_STATUSES.posting},
  DELETE_CONNECTION_FAILED: {deleteConnectionStatus: POST_CONNECTION_STATUSES.error},
  UPDATE_AGGREGATOR_ACCOUNT: {updateAggregatorAccountStatus: POST_CONNECTION_STATUSES.posting},
  UPDATE_AGGREGATOR_ACCOUNT_FAILED: {updateAggregatorAccountStatus: POST_CONNECTION_STATUSES.error},
  BATCH_UPDATE_AGGREGATOR_ACCOUNT: {updateAggregatorAccountStatus: POST_CONNECTION_STATUSES.posting},
  BATCH_UPDATE_AGGREGATOR_ACCOUNT_FAILED: {updateAggregatorAccountStatus: POST_CONNECTION_STATUSES.error},
};

function changesBy(
  state: InstitutionsState,
  {type, payload, requestValues}: ReducerAction,
): Partial<InstitutionsState> | undefined {
  switch (type) {
    case actionTypes.FETCH_CONNECTIONS_SUCCEEDED:
      return {
        connections: uniqBy(payload.connections as InstitutionConnection[], ({connectionId}) => connectionId),
        fetchConnectionsStatus: FETCH_STATUSES.fetched,
        // The list tells by now how the last linking ended, also one that seemed to fail.
        postConnectionStatus:
          state.postConnectionStatus === POST_CONNECTION_STATUSES.error
            ? POST_CONNECTION_STATUSES.notYetPosted
            : state.postConnectionStatus,
      };
    case actionTypes.FETCH_AGGREGATOR_ACCOUNTS_SUCCEEDED:
      // An account listed twice would count twice.
      return {
        accounts: uniqBy(payload.accounts as InstitutionAccount[], ({id}) => id),
        fetchAccountsStatus: FETCH_STATUSES.fetched,
      };
    case actionTypes.CHECK_ACCOUNTS_FOR_DEPOSITORY_SUCCEEDED:
      return {
        accountsHaveDepository: payload.hasDepository,
        fetchAccountsHaveDepositoryStatus: FETCH_STATUSES.fetched,
      };
    case actionTypes.POST_CONNECTION_SUCCEEDED:
      return {
        connections: payload?.connection
          ? withConnection(state.connections, payload.connection)
          : state.connections,
        postConnectionStatus: POST_CONNECTION_STATUSES.posted,
      };
    case actionTypes.DELETE_CONNECTION_SUCCEEDED: {
      const isLeft = ({connectionId}: {connectionId: number}) => connectionId !== requestValues.connectionId;
      return {
        accounts: state.accounts.filter(isLeft),
        connections: state.connections.filter(isLeft),
        deleteConnectionStatus: POST_CONNECTION_STATUSES.posted,
      };
    }
    case actionTypes.UPDATE_AGGREGATOR_ACCOUNT_SUCCEEDED:
    case actionTypes.BATCH_UPDATE_AGGREGATOR_ACCOUNT_SUCCEEDED:
      return {
        accounts: withUpdates(state.accounts, requestValues.accounts),
        updateAggregatorAccountStatus: POST_CONNECTION_STATUSES.posted,
      };

    case actionTypes.INITIALIZE_AGGREGATOR_WIDGET:
      return {
        aggregatorReadinessStatus: institutionInitialState.aggregatorReadinessStatus,
        linkWidgetSettings: payload,
      };
    case actionTypes.SET_AGGREGATOR_READINESS_STATUS:
      // Without a window nobody can finish a bank's sign-in, and screens would wait for it for ever.
      return payload.plaid === AGGREGATOR_READINESS_STATUSES.error
        ? {aggregatorReadinessStatus: payload, ...nothingToFinish}
        : {aggregatorReadinessStatus: payload};
    case actionTypes.SET_PLAID_OAUTH_STATE:
      return {plaidOAuthState: payload.oauthStateId};
    case actionTypes.SET_PLAID_OAUTH_CONNECTION_STATUS:
      return payload === PlaidOAuthConnectionStatus.noConnectionInProgress
        ? nothingToFinish
        : {plaidOAuthConnectionStatus: payload};
    default:
      return undefined;
  }
}

const nothingToFinish = {
  plaidOAuthConnectionStatus: PlaidOAuthConnectionStatus.noConnectionInProgress,
  plaidOAuthState: null,
};

/** A bank linked again takes its old place, a new one comes last. */
function withConnection(connections: InstitutionConnection[], linked: InstitutionConnection) {
  const isLinkedAgain = connections.some(({connectionId}) => connectionId === linked.connectionId);
  return isLinkedAgain
    ? connections.map(connection => (connection.connectionId === linked.connectionId ? linked : connection))
    : [...connections, linked];
}

function withUpdates(accounts: InstitutionsState['accounts'], updates: AggregatorAccountUpdate[]) {
  const updatesById = new Map(updates.map(update => [update.id, update]));
  return accounts.map(account => {
    const update = updatesById.get(account.id);
    return update ? {...account, isHidden: update.hide, userSetName: update.userSetName} : account;
  });
}
