import {type CARD_PROGRAM, CardStatusCode} from '#/constants/card';
import {mockRequest} from '#/mocks/mockSwitch';
import type {CardAnswer} from '#/reducers/root/card';
import type {MemberRepricingDecisionState} from '#/reducers/root/memberRepricingDecision';
import type {SettlementOffersState} from '#/reducers/root/settlementOffers';
import {apiResources} from '#/services/apiResources';
import {HttpMethod, wasRefused} from '#/services/http';
import {callBackEnd, noAnswer} from './callBackEnd';
import {hasFields, isAmount, isIdentifier} from './readableAnswers';

export const getCard = () =>
  callBackEnd<CardAnswer>(
    {
      apiResource: apiResources.card,
      isReadable: hasFields({ledgerBalance: isAmount}),
      method: HttpMethod.Get,
    },
    () => mockRequest('card'),
  );

/**
 * Makes a change to the card. When its outcome stays unclear, as with an answer that was lost, the card itself tells
 * whether it was made: `readAnswer` gives the answer then, and null otherwise.
 */
async function changeCard<Answer>(change: Promise<Answer>, readAnswer: (card: CardAnswer) => Answer | null) {
  try {
    return await change;
  } catch (error) {
    if (wasRefused(error)) throw error;
    const card = await getCard().catch(() => null);
    const answer = card && readAnswer(card);
    if (!answer) throw error;
    return answer;
  }
}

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

interface CardActivation {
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
  changeCard(
    callBackEnd<ActivateCardAnswer>(
      {apiResource: apiResources.activateCard, method: HttpMethod.Post, payload: values},
      () => mockRequest('activateCard'),
    ),
    ({canBeActivated, status}) =>
      status === CardStatusCode.OPEN && canBeActivated === false
        ? {active: true, changed: true, error: '', locked: false}
        : null,
  );

/** Freezes the card (`LOST_CARD`) or unfreezes it (`OPEN`). */
export const postUpdateCardStatus = ({cardStatus}: {cardStatus: CardStatusCode}) =>
  changeCard(
    callBackEnd<{cardStatus: CardStatusCode}>(
      {
        apiResource: apiResources.postUpdateCardStatus,
        isReadable: hasFields({cardStatus: isIdentifier}),
        method: HttpMethod.Post,
        payload: {cardStatus},
      },
      () => ({cardStatus}),
    ),
    card => (card.status === cardStatus ? {cardStatus} : null),
  );

/** Has the back-end e-mail how a new member changes the address. */
export const sendNewUserAddressChangeInstructions = () =>
  callBackEnd<void>(
    {
      apiResource: apiResources.sendNewUserAddressChangeInstructions,
      hasEffect: true,
      method: HttpMethod.Get,
    },
    noAnswer,
  );

export const getSettlementOffers = () =>
  callBackEnd<Partial<SettlementOffersState>>(
    {apiResource: apiResources.settlementOffers, method: HttpMethod.Get},
    () => mockRequest('settlementOffers'),
  );

const memberRepricingDecisionResource = '/api/member-repricing-decision';

export const getMemberRepricingDecision = () =>
  callBackEnd<Partial<MemberRepricingDecisionState>>(
    {apiResource: memberRepricingDecisionResource, method: HttpMethod.Get},
    () => mockRequest('memberRepricingDecision'),
  );

export const updateMemberRepricingDecision = (decision: object) =>
  callBackEnd<unknown>(
    {apiResource: memberRepricingDecisionResource, method: HttpMethod.Patch, payload: decision},
    () => ({success: true}),
  );
