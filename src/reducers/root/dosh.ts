import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {withChanges} from './withChanges';

/** An offer of a merchant near the member. */
export interface DoshMarketingOffer {
  /** Where the offer holds, such as "Online Only". */
  availability: string;
  brandId: string;
  id: string;
  /** Address of the merchant's logo. */
  image: string;
  /** Ready to be shown, such as "5%". */
  percentage: string;
  title: string;
}

export interface DoshState {
  /** The member's token for the offers service. It stays in memory and is never stored on the device. */
  token: string | null;
  /** The member's own page of the offers service. */
  offersUrl: string | null;
  marketingOffers: DoshMarketingOffer[] | null;
}

export const doshInitialState: DoshState = {token: null, offersUrl: null, marketingOffers: null};

export function doshReducer(state: DoshState = doshInitialState, {type, payload}: ReducerAction): DoshState {
  switch (type) {
    case actionTypes.GET_DOSH_JWT_TOKEN_SUCCEEDED:
      return withChanges(state, {offersUrl: payload.setupUrl, token: payload.token});
    case actionTypes.GET_DOSH_MARKETING_OFFERS_SUCCEEDED:
      return withChanges(state, {marketingOffers: payload.marketingOffers});
    default:
      return state;
  }
}
