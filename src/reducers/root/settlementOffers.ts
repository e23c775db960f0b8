import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {withChanges} from './withChanges';

/** The settlement offered to a member who is far behind with payments. The texts are shown as they come. */
export interface SettlementOffersState {
  shouldShowSettlementOffers: boolean;
  /** Such as "40% OFF". */
  discountPercentageOff: string | null;
  /** The stage of the delinquency as a digit. */
  delinquencyBucket: string | null;
  /** "MM/dd/yyyy". */
  offerEndDate: string | null;
  /** Dollars, as is the amount that settles the account. */
  totalAmountOwed: string | null;
  settlementOfferAmount: string | null;
}

export const settlementOffersInitialState: SettlementOffersState = {
  shouldShowSettlementOffers: false,
  discountPercentageOff: null,
  delinquencyBucket: null,
  offerEndDate: null,
  totalAmountOwed: null,
  settlementOfferAmount: null,
};

export function settlementOffersReducer(
  state: SettlementOffersState = settlementOffersInitialState,
  {type, payload}: ReducerAction,
): SettlementOffersState {
  return type === actionTypes.GET_SETTLEMENT_OFFERS_SUCCEEDED ? withChanges(state, payload) : state;
}
