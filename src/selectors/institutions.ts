import {createSelector} from 'reselect';
import {FETCH_STATUSES} from '#/constants/fetchStatus';
import {
  CONNECTION_SYNC_STATUSES,
  PlaidOAuthConnectionStatus,
  POST_CONNECTION_STATUSES,
} from '#/constants/institutions';
import type {RootState} from '#/reducers/root/types';

export const institutionAccountsSelector = (state: RootState) => state.institutions.accounts;
export const institutionConnectionsSelector = (state: RootState) => state.institutions.connections;
export const accountsHaveDepositorySelector = (state: RootState) => state.institutions.accountsHaveDepository;
export const aggregatorReadinessStatusSelector = (state: RootState) =>
  state.institutions.aggregatorReadinessStatus;
export const fetchAccountsStatusSelector = (state: RootState) => state.institutions.fetchAccountsStatus;
export const fetchConnectionsStatusSelector = (state: RootState) => state.institutions.fetchConnectionsStatus;
export const fetchAccountsHaveDepositoryStatusSelector = (state: RootState) =>
  state.institutions.fetchAccountsHaveDepositoryStatus;
export const postConnectionStatusSelector = (state: RootState) => state.institutions.postConnectionStatus;
export const plaidOAuthStateSelector = (state: RootState) => state.institutions.plaidOAuthState;
export const plaidOAuthConnectionStatusSelector = (state: RootState) =>
  state.institutions.plaidOAuthConnectionStatus;
export const linkWidgetSettingsSelector = (state: RootState) => state.institutions.linkWidgetSettings;

/** The banks that the member has to link again. */
export const brokenConnectionsSelector = createSelector([institutionConnectionsSelector], connections =>
  connections.filter(({status}) => status !== CONNECTION_SYNC_STATUSES.good),
);

export const shouldShowAccountsAlertSelector = createSelector(
  [brokenConnectionsSelector],
  connections => connections.length > 0,
);

/** How far the linked accounts and their banks have been read, taken together. */
export function accountsAndConnectionsFetchStatusSelector(state: RootState): FETCH_STATUSES {
  const statuses = [fetchAccountsStatusSelector(state), fetchConnectionsStatusSelector(state)];
  const {error, fetched, fetching, notYetFetched} = FETCH_STATUSES;
  return [error, fetching, notYetFetched].find(status => statuses.includes(status)) ?? fetched;
}

/** A bank is being linked: its accounts will be there in a moment. */
export const isAggregatorBusySelector = (state: RootState): boolean =>
  plaidOAuthConnectionStatusSelector(state) === PlaidOAuthConnectionStatus.finalizing ||
  plaidOAuthStateSelector(state) != null ||
  postConnectionStatusSelector(state) === POST_CONNECTION_STATUSES.posting;
