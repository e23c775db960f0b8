import type {RootState} from '#/reducers/root/types';

export const doshMarketingOffersSelector = (state: RootState) => state.dosh.marketingOffers;
/** The member's own page at the partner of merchant offers. */
export const doshOffersUrlSelector = (state: RootState) => state.dosh.offersUrl;
