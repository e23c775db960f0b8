import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import type {OfferAuthEventAnswer, OfferEarningAnswer} from '#/api/offers';
import {readDate} from './readDate';

/** Cash back earned from one merchant offer. */
export interface OfferEarning {
  /** Dollars. */
  amount: number;
  statementId: number | string | null;
  transactionDate: Date | null;
  uuid: string;
}

/** A purchase that qualified for a merchant offer, with everything the back-end tells about it. */
export interface OfferAuthEvent {
  merchant: string;
  offerTitle: string;
  transactionDate: Date | null;
  uuid: string;
}

export interface CardLinkedOffersState {
  earningsTransactions: OfferEarning[];
  offerAuthEvents: OfferAuthEvent[];
}

export const cardLinkedOffersInitialState: CardLinkedOffersState = {
  earningsTransactions: [],
  offerAuthEvents: [],
};

export function cardLinkedOffersReducer(
  state: CardLinkedOffersState = cardLinkedOffersInitialState,
  {type, payload}: ReducerAction,
): CardLinkedOffersState {
  switch (type) {
    case actionTypes.GET_CARD_LINKED_OFFERS_EARNINGS_SUCCEEDED:
      return {...state, earningsTransactions: payload.earnings.map(earningOf)};
    case actionTypes.GET_CARD_LINKED_OFFERS_SUCCEEDED:
      return {...state, offerAuthEvents: payload.offerAuthEvents.map(authEventOf)};
    default:
      return state;
  }
}

const earningOf = ({amount, dateCreated, statementId, uuid}: OfferEarningAnswer): OfferEarning => ({
  amount,
  statementId,
  transactionDate: readDate(dateCreated),
  uuid,
});

const authEventOf = (event: OfferAuthEventAnswer) => ({
  ...event,
  transactionDate: readDate(event.transactionDate),
});
