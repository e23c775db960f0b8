/*
 * Reads single fields of the institutions slice, so that callers need not know how it is laid out.
 * A selector hands out the stored value itself, without copying, so the result keeps its identity
 * until the reducer replaces that field.
 */
import type {InstitutionsState} from './types';

/**
 * Names just the slice that is needed, so a store with more slices fits as well.
 */
interface State {
  institutions: InstitutionsState;
}

export const institutionAccountsSelector = (state: State) => state.institutions.accounts;
export const institutionConnectionsSelector = (state: State) => state.institutions.connections;
/**
 * Null until a check has succeeded. A failed check keeps the earlier answer, so the matching fetch
 * status tells whether it is current.
 */
export const accountsHaveDepositorySelector = (state: State) => state.institutions.accountsHaveDepository;
export const aggregatorReadinessStatusSelector = (state: State) =>
  state.institutions.aggregatorReadinessStatus;
export const fetchAccountsStatusSelector = (state: State) => state.institutions.fetchAccountsStatus;
export const fetchConnectionsStatusSelector = (state: State) => state.institutions.fetchConnectionsStatus;
export const fetchAccountsHaveDepositoryStatusSelector = (state: State) =>
  state.institutions.fetchAccountsHaveDepositoryStatus;
export const postConnectionStatusSelector = (state: State) => state.institutions.postConnectionStatus;
export const deleteConnectionStatusSelector = (state: State) => state.institutions.deleteConnectionStatus;
export const updateAggregatorAccountStatusSelector = (state: State) =>
  state.institutions.updateAggregatorAccountStatus;
export const plaidOAuthStateSelector = (state: State) => state.institutions.plaidOAuthState;
export const plaidOAuthConnectionStatusSelector = (state: State) =>
  state.institutions.plaidOAuthConnectionStatus;
