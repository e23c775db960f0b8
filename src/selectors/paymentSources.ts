import type {RootState} from '#/reducers/root/types';

/** The bank accounts that payments are drawn from, by `id`. */
export const paymentSourcesSelector = (state: RootState) => state.paymentSources.paymentSources;
export const pendingPaymentSourcesSelector = (state: RootState) => state.paymentSources.pendingPaymentSources;
