import {createSelector} from 'reselect';
import type {RootState} from '#/reducers/root/types';

/** The bank accounts that payments are drawn from, by `id`. */
export const paymentSourcesSelector = (state: RootState) => state.paymentSources.paymentSources;
export const pendingPaymentSourcesSelector = (state: RootState) => state.paymentSources.pendingPaymentSources;

/** Of all accounts, those that are still being verified included. */
export const accountIdsSelector = createSelector(
  [paymentSourcesSelector, pendingPaymentSourcesSelector],
  (sources, pendingSources) => [...Object.keys(sources), ...Object.keys(pendingSources)],
);
