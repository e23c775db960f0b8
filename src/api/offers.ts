import {mockRequest} from '#/mocks/mockSwitch';
import type {DoshMarketingOffer} from '#/reducers/root/dosh';
import {apiResources} from '#/services/apiResources';
import {HttpMethod} from '#/services/http';
import {callBackEnd} from './callBackEnd';
import {hasFields, isIdentifier, isListOf} from './readableAnswers';

/** A purchase that qualified for a merchant's offer. */
export interface OfferAuthEventAnswer {
  merchant: string;
  offerTitle: string;
  /** ISO 8601 date and time. */
  transactionDate: string;
  uuid: string;
}

export const getCardLinkedOffers = () =>
  callBackEnd<{offerAuthEvents: OfferAuthEventAnswer[]}>(
    {apiResource: apiResources.cardLinkedOffers, method: HttpMethod.Get},
    () => mockRequest('cardLinkedOffers'),
  );

export interface OfferEarningAnswer {
  amount: number;
  /** ISO 8601 date and time. */
  dateCreated: string;
  statementId: number | string | null;
  uuid: string;
}

export const getCardLinkedOffersEarnings = () =>
  callBackEnd<{earnings: OfferEarningAnswer[]}>(
    {apiResource: apiResources.cardLinkedOffersEarnings, method: HttpMethod.Get},
    () => mockRequest('cardLinkedOffersEarnings'),
  );

/** The member's key to the partner Dosh, and the address of their offers page. */
export const getDoshJwtToken = () =>
  callBackEnd<{token: string; setupUrl: string}>(
    {apiResource: apiResources.doshJwtToken, method: HttpMethod.Get},
    () => mockRequest('dosh'),
  );

/** Offers near a position, or anywhere. */
export const getDoshMarketingOffers = ({latitude, longitude}: {latitude?: number; longitude?: number} = {}) =>
  callBackEnd<{marketingOffers: DoshMarketingOffer[]}>(
    {
      apiResource: 'v2/dosh/marketing-offers',
      isReadable: hasFields({marketingOffers: isListOf({brandId: isIdentifier})}),
      method: HttpMethod.Get,
      paramsObject: {...(latitude && {latitude}), ...(longitude && {longitude})},
    },
    () => mockRequest('dosh'),
  );
