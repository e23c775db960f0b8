import type {RootState} from '#/reducers/root/types';

/** What merchant offers have earned. Everyday cash back has a selector of the same name. */
export const earningsTransactionsSelector = (state: RootState) => state.cardLinkedOffers.earningsTransactions;
export const offerAuthEventsSelector = (state: RootState) => state.cardLinkedOffers.offerAuthEvents;
