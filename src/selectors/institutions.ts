import {createSelector} from 'reselect';
import type {RootState} from '#/reducers/root/types';
import {
  fetchAccountsStatusSelector,
  fetchConnectionsStatusSelector,
  institutionConnectionsSelector,
  plaidOAuthConnectionStatusSelector,
  plaidOAuthStateSelector,
  postConnectionStatusSelector,
} from '#/services/aggregator/selectors';
import {
  CONNECTION_SYNC_STATUSES,
  PlaidOAuthConnectionStatus,
  POST_CONNECTION_STATUSES,
} from '#/services/aggregator/types';
import {FETCH_STATUSES} from '#/services/fetchStatuses';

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
