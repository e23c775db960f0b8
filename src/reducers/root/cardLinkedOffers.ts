import {actionTypes} from '#/actions/actionTypes';
import type {AppAction} from '#/actions/types';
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
  [field: string]: unknown;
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
  {type, payload}: AppAction,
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

function earningOf({
  amount,
  dateCreated,
  statementId,
  uuid,
}: Omit<OfferEarning, 'transactionDate'> & {dateCreated: string}): OfferEarning {
  return {amount, statementId, transactionDate: readDate(dateCreated), uuid};
}

function authEventOf(event: OfferAuthEvent): OfferAuthEvent {
  return {...event, transactionDate: readDate(event.transactionDate)};
}
