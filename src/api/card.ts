import {type CARD_PROGRAM, CardStatusCode} from '#/constants/card';
import {mockRequest} from '#/mocks/mockSwitch';
import type {CardAnswer} from '#/reducers/root/card';
import type {MemberRepricingDecisionState} from '#/reducers/root/memberRepricingDecision';
import type {SettlementOffersState} from '#/reducers/root/settlementOffers';
import {apiResources} from '#/services/apiResources';
import {HttpMethod} from '#/services/http';
import {callBackEnd, noAnswer, sendChange} from './callBackEnd';
import {orFindOutcome} from './orFindOutcome';
import {hasFields, isAmount, isFlag, isIdentifier} from './readableAnswers';

export const getCard = () =>
  callBackEnd<CardAnswer>(
    {
      apiResource: apiResources.card,
      isReadable: hasFields({ledgerBalance: isAmount}),
      method: HttpMethod.Get,
    },
    () => mockRequest('card'),
  );

export interface CardProgramAnswer {
  cardProgram: CARD_PROGRAM;
  displayName?: string;
  feeTypes?: string[];
  /** Address of the agreement's document. */
  cardholderAgreement?: string;
}

export const getCardProgram = () =>
  callBackEnd<CardProgramAnswer>(
    {
      apiResource: apiResources.cardProgram,
      isReadable: hasFields({cardProgram: isIdentifier}),
      method: HttpMethod.Get,
    },
    () => mockRequest('cardProgram'),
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

/** The answer may refuse the card. One that says nothing of it does not. */
export const sendActivateCardRequest = async ({values}: {values: CardActivation}) =>
  (await orFindOutcome(
    sendChange<ActivateCardAnswer>(
      {
        apiResource: apiResources.activateCard,
        isReadable: hasFields({active: isFlag}),
        method: HttpMethod.Post,
        payload: values,
      },
      () => mockRequest('activateCard'),
    ),
    async () => {
      const {canBeActivated, status} = await getCard();
      return status === CardStatusCode.OPEN && canBeActivated === false;
    },
  )) ?? {active: true, changed: true, error: '', locked: false};

/** Freezes the card (`LOST_CARD`) or unfreezes it (`OPEN`). */
export const postUpdateCardStatus = async ({cardStatus}: {cardStatus: CardStatusCode}) =>
  (await orFindOutcome(
    sendChange<{cardStatus: CardStatusCode}>(
      {
        apiResource: apiResources.postUpdateCardStatus,
        isReadable: hasFields({cardStatus: isIdentifier}),
        method: HttpMethod.Post,
        payload: {cardStatus},
      },
      () => ({cardStatus}),
    ),
    async () => (await getCard()).status === cardStatus,
  )) ?? {cardStatus};

/** Has the back-end e-mail how a new member changes the address. */
export const sendNewUserAddressChangeInstructions = () =>
  callBackEnd<void>(
    {
      apiResource: apiResources.sendNewUserAddressChangeInstructions,
      isChange: true,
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
