/*
 * Keeps the linked banks, their accounts and the progress of the calls about them. An action goes
 * through changesBy, which names just the fields that change, and institutionReducer merges them
 * into a new state. The start of a call sets its status, and the data changes when the call
 * succeeds, so after a failure the earlier lists are still there. The lists are replaced and not
 * mutated, which lets readers detect a change by comparing references.
 */
import type {AppAction} from '#/actions/types';
import {FETCH_STATUSES} from '../fetchStatuses';
import {
  AGGREGATOR_READINESS_STATUSES,
  type AggregatorAccountUpdate,
  type InstitutionConnection,
  type InstitutionsState,
  PlaidOAuthConnectionStatus,
  POST_CONNECTION_STATUSES,
} from './types';

/**
 * In accountsHaveDepository, null means that no check has succeeded yet, which differs from a
 * check that answered false.
 */
export const institutionInitialState: InstitutionsState = {
  accounts: [],
  accountsHaveDepository: null,
  aggregatorReadinessStatus: {plaid: AGGREGATOR_READINESS_STATUSES.loadingNotYetStarted},
  connections: [],
  deleteConnectionStatus: POST_CONNECTION_STATUSES.notYetPosted,
  fetchAccountsHaveDepositoryStatus: FETCH_STATUSES.notYetFetched,
  fetchAccountsStatus: FETCH_STATUSES.notYetFetched,
  fetchConnectionsStatus: FETCH_STATUSES.notYetFetched,
  plaidLinkToken: null,
  plaidOAuthConnectionStatus: PlaidOAuthConnectionStatus.noConnectionInProgress,
  plaidOAuthState: null,
  postConnectionStatus: POST_CONNECTION_STATUSES.notYetPosted,
  updateAggregatorAccountStatus: POST_CONNECTION_STATUSES.notYetPosted,
};

/** Linked banks and their accounts, and how far the calls about them have come. */
export function institutionReducer(
  state: InstitutionsState = institutionInitialState,
  action: AppAction,
): InstitutionsState {
  const changes = changesBy(state, action);
  // For an action that concerns nothing here the same object is returned, so subscribers that
  // compare references see no change.
  return changes ? {...state, ...changes} : state;
}

/**
 * Returns the changed fields alone; undefined stands for no change.
 */
function changesBy(
  state: InstitutionsState,
  {type, payload}: AppAction,
): Partial<InstitutionsState> | undefined {
  switch (type) {
    case 'FETCH_CONNECTIONS':
      return {fetchConnectionsStatus: FETCH_STATUSES.fetching};
    case 'FETCH_CONNECTIONS_SUCCEEDED':
      return {connections: payload, fetchConnectionsStatus: FETCH_STATUSES.fetched};
    case 'FETCH_CONNECTIONS_FAILED':
      return {fetchConnectionsStatus: FETCH_STATUSES.error};

    case 'FETCH_AGGREGATOR_ACCOUNTS':
      return {fetchAccountsStatus: FETCH_STATUSES.fetching};
    case 'FETCH_AGGREGATOR_ACCOUNTS_SUCCEEDED':
      return {accounts: payload, fetchAccountsStatus: FETCH_STATUSES.fetched};
    case 'FETCH_AGGREGATOR_ACCOUNTS_FAILED':
      return {fetchAccountsStatus: FETCH_STATUSES.error};

    case 'CHECK_ACCOUNTS_FOR_DEPOSITORY':
      return {fetchAccountsHaveDepositoryStatus: FETCH_STATUSES.fetching};
    case 'CHECK_ACCOUNTS_FOR_DEPOSITORY_SUCCEEDED':
      return {accountsHaveDepository: payload, fetchAccountsHaveDepositoryStatus: FETCH_STATUSES.fetched};
    case 'CHECK_ACCOUNTS_FOR_DEPOSITORY_FAILED':
      return {fetchAccountsHaveDepositoryStatus: FETCH_STATUSES.error};

    case 'POST_CONNECTION':
      return {postConnectionStatus: POST_CONNECTION_STATUSES.posting};
    case 'POST_CONNECTION_SUCCEEDED':
      return {
        connections: withConnection(state.connections, payload),
        postConnectionStatus: POST_CONNECTION_STATUSES.posted,
      };
    case 'POST_CONNECTION_FAILED':
      return {postConnectionStatus: POST_CONNECTION_STATUSES.error};

    case 'DELETE_CONNECTION':
      return {deleteConnectionStatus: POST_CONNECTION_STATUSES.posting};
    // The payload is the id of the removed connection. With 7, the bank whose connectionId is 7
    // goes, and so do the accounts that carry connectionId 7, so no account is left without its
    // bank.
    case 'DELETE_CONNECTION_SUCCEEDED':
      return {
        accounts: state.accounts.filter(({connectionId}) => connectionId !== payload),
        connections: state.connections.filter(({connectionId}) => connectionId !== payload),
        deleteConnectionStatus: POST_CONNECTION_STATUSES.posted,
      };
    case 'DELETE_CONNECTION_FAILED':
      return {deleteConnectionStatus: POST_CONNECTION_STATUSES.error};

    // Single and batch updates share one status, so whichever action comes last decides what it
    // shows.
    case 'UPDATE_AGGREGATOR_ACCOUNT':
    case 'BATCH_UPDATE_AGGREGATOR_ACCOUNT':
      return {updateAggregatorAccountStatus: POST_CONNECTION_STATUSES.posting};
    // Both actions must carry a list of updates; the saga wraps a single update in an array for
    // that reason.
    case 'UPDATE_AGGREGATOR_ACCOUNT_SUCCEEDED':
    case 'BATCH_UPDATE_AGGREGATOR_ACCOUNT_SUCCEEDED':
      return {
        accounts: withUpdates(state.accounts, payload),
        updateAggregatorAccountStatus: POST_CONNECTION_STATUSES.posted,
      };
    case 'UPDATE_AGGREGATOR_ACCOUNT_FAILED':
    case 'BATCH_UPDATE_AGGREGATOR_ACCOUNT_FAILED':
      return {updateAggregatorAccountStatus: POST_CONNECTION_STATUSES.error};

    // Goes back to loadingNotYetStarted, so an earlier ready or error is not taken for the outcome
    // of the new preparation.
    case 'INITIALIZE_AGGREGATOR_WIDGET':
      return {aggregatorReadinessStatus: institutionInitialState.aggregatorReadinessStatus};
    case 'SET_AGGREGATOR_READINESS_STATUS':
      // Without a window nobody can finish a bank's sign-in, and screens would wait for it for ever.
      return payload.plaid === AGGREGATOR_READINESS_STATUSES.error
        ? {aggregatorReadinessStatus: payload, ...nothingToFinish}
        : {aggregatorReadinessStatus: payload};
    case 'SET_PLAID_OAUTH_STATE':
      return {plaidOAuthState: payload.oauthStateId};
    // Ending a sign-in also clears plaidOAuthState, so the finished one is not picked up again.
    // While the status is finalizing, the state id is kept.
    case 'SET_PLAID_OAUTH_CONNECTION_STATUS':
      return payload === PlaidOAuthConnectionStatus.noConnectionInProgress
        ? nothingToFinish
        : {plaidOAuthConnectionStatus: payload};
    default:
      return undefined;
  }
}

/**
 * Spread into the state wherever a bank's sign-in ends, so that the status and the state id are
 * reset together.
 */
const nothingToFinish = {
  plaidOAuthConnectionStatus: PlaidOAuthConnectionStatus.noConnectionInProgress,
  plaidOAuthState: null,
};

/** A bank linked again takes its old place, a new one comes last. */
function withConnection(connections: InstitutionConnection[], linked: InstitutionConnection) {
  // Connections are matched by connectionId and not by aggregatorIdentifier. With banks 7 and 8 in
  // the list, a linked 7 replaces the first entry, while a linked 9 is appended.
  const isLinkedAgain = connections.some(({connectionId}) => connectionId === linked.connectionId);
  return isLinkedAgain
    ? connections.map(connection => (connection.connectionId === linked.connectionId ? linked : connection))
    : [...connections, linked];
}

function withUpdates(accounts: InstitutionsState['accounts'], updates: AggregatorAccountUpdate[]) {
  // If an id occurs twice among the updates, the later one wins. An update for an account that is
  // not in the list has no effect.
  const updatesById = new Map(updates.map(update => [update.id, update]));
  return accounts.map(account => {
    const update = updatesById.get(account.id);
    // An update spells the flag hide, the account isHidden. The name is overwritten even by null,
    // so an update has to carry the name that should remain.
    return update ? {...account, isHidden: update.hide, userSetName: update.userSetName} : account;
  });
}
