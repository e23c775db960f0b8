import type {RootState} from '#/reducers/root/types';

export const settlementOffersSelector = (state: RootState) => state.settlementOffers;
export const shouldShowSettlementOffersSelector = (state: RootState) =>
  state.settlementOffers.shouldShowSettlementOffers;
