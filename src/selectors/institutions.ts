import {createSelector} from 'reselect';
import {institutionConnectionsSelector} from '#/services/aggregator/selectors';
import {CONNECTION_SYNC_STATUSES} from '#/services/aggregator/types';

/** The banks that the member has to link again. */
export const brokenConnectionsSelector = createSelector([institutionConnectionsSelector], connections =>
  connections.filter(({status}) => status !== CONNECTION_SYNC_STATUSES.good),
);

export const shouldShowAccountsAlertSelector = createSelector(
  [brokenConnectionsSelector],
  connections => connections.length > 0,
);
