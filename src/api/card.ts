import type {CARD_PROGRAM, CARD_TRANSITION_FLAG, CardStatusCode} from '#/constants/card';
import {mockRequest} from '#/mocks/mockSwitch';
import {apiResources} from '#/services/apiResources';
import {HttpMethod} from '#/services/http';
import {callBackEnd, noAnswer} from './callBackEnd';

/** Amounts are dollars. */
export interface CardAnswer {
  allocatedCreditLimit: number;
  apr: number;
  availableCreditLimit: number;
  canBeActivated: boolean;
  delinquentDueAmount: number;
  delinquentTotalDays: number;
  /** yyyy-MM-dd */
  dueDate?: string | null;
  id: number | string;
  isOverdue: boolean;
  /** Below 0 while the member owes money. */
  ledgerBalance: number;
  maxPaymentAmount: number;
  /** ISO 8601 date and time. */
  maxPaymentDate: string;
  /** Paid, but not yet posted by the card processor. */
  pendingPaymentsAmount?: number;
  program: CARD_PROGRAM;
  remainingMinPay: number;
  status: CardStatusCode;
  transitionFlag: CARD_TRANSITION_FLAG | null;
}

export const getCard = () =>
  callBackEnd<Partial<CardAnswer>>({apiResource: apiResources.card, method: HttpMethod.Get}, () =>
    mockRequest('card'),
  );

export interface CardProgramAnswer {
  cardProgram: CARD_PROGRAM;
  displayName?: string;
  feeTypes?: string[];
  /** Address of the agreement's document. */
  cardholderAgreement?: string;
}

export const getCardProgram = () =>
  callBackEnd<CardProgramAnswer>({apiResource: apiResources.cardProgram, method: HttpMethod.Get}, () =>
    mockRequest('cardProgram'),
  );

export interface CardActivation {
  isReissuedCard: boolean;
  /** Four digits, as is the expiry date. */
  cardLastFour: string;
  expiryDate?: string;
}

export interface ActivateCardAnswer {
  active: boolean;
  changed: boolean;
  error: string;
  /** No further attempt is allowed. */
  locked: boolean;
}

export const sendActivateCardRequest = ({values}: {values: CardActivation}) =>
  callBackEnd<ActivateCardAnswer>(
    {apiResource: apiResources.activateCard, method: HttpMethod.Post, payload: values},
    () => mockRequest('activateCard'),
  );

/** Freezes the card (`LOST_CARD`) or unfreezes it (`OPEN`). */
export const postUpdateCardStatus = ({cardStatus}: {cardStatus: CardStatusCode}) =>
  callBackEnd<{cardStatus: CardStatusCode}>(
    {apiResource: apiResources.postUpdateCardStatus, method: HttpMethod.Post, payload: {cardStatus}},
    () => ({cardStatus}),
  );

/** Has the back-end e-mail how a new member changes the address. */
export const sendNewUserAddressChangeInstructions = () =>
  callBackEnd<void>(
    {apiResource: apiResources.sendNewUserAddressChangeInstructions, method: HttpMethod.Get},
    noAnswer,
  );

/** What a delinquent member may pay to settle the account; amounts are numbers as text. */
export interface SettlementOfferAnswer {
  shouldShowSettlementOffers: boolean;
  discountPercentageOff: string | null;
  delinquencyBucket: string | null;
  offerEndDate: string | null;
  totalAmountOwed: string | null;
  settlementOfferAmount: string | null;
}

export const getSettlementOffers = () =>
  callBackEnd<Partial<SettlementOfferAnswer>>(
    {apiResource: apiResources.settlementOffers, method: HttpMethod.Get},
    () => mockRequest('settlementOffers'),
  );

/** A change of the card's terms, tried out in numbered test cells. */
export interface MemberRepricingDecision {
  /** "close_account", or the name of the conversion that the member took. */
  decision: string | null;
  periodStartDate: string | null;
  periodEndDate: string | null;
  testCell: number | null;
  isPendingClosureForChangeInTerms: boolean | null;
  isClt: boolean | null;
  isFullRollout: boolean | null;
  linkToCit?: string;
  linkToCha?: string;
}

const memberRepricingDecisionResource = '/api/member-repricing-decision';

export const getMemberRepricingDecision = () =>
  callBackEnd<Partial<MemberRepricingDecision>>(
    {apiResource: memberRepricingDecisionResource, method: HttpMethod.Get},
    () => mockRequest('memberRepricingDecision'),
  );

export const updateMemberRepricingDecision = (decision: object) =>
  callBackEnd<unknown>(
    {apiResource: memberRepricingDecisionResource, method: HttpMethod.Patch, payload: decision},
    () => ({success: true}),
  );
