import {max} from 'date-fns/max';
import {pick} from 'es-toolkit/object';
import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {type CARD_PROGRAM, type CARD_TRANSITION_FLAG, CardStatusCode} from '#/constants/card';
import {BUSINESS_TIME_ZONE} from '#/constants/dateFormats';
import {utcToZonedTime} from '#/constants/timeZones';
import {readDate} from './readDate';

/** The credit-card account. Amounts are dollars. */
export interface CardState {
  activationError: string | null;
  allocatedCreditLimit: number | null;
  /** In per cent, such as 14.43. */
  apr: number | null;
  availableCreditLimit: number | null;
  canBeActivated: boolean | null;
  /** Address of the agreement document. */
  cardholderAgreement: string | null;
  delinquentDueAmount: number | null;
  delinquentTotalDays: number | null;
  feeTypes: string[] | null;
  id: string | number | null;
  isActivationLocked: boolean;
  isOverdue: boolean | null;
  /** What the member owes: positive, and negative while the account is in credit. */
  ledgerBalance: number | null;
  maxPaymentAmount: number | null;
  maxPaymentDate: Date | null;
  minPaymentDate: Date | null;
  nextDueDate: Date | null;
  /** Payments made that the card processor has not posted yet. */
  pendingPaymentsAmount?: number | null;
  program: CARD_PROGRAM | null;
  programDisplayName: string | null;
  /** Minimum payment still due in this cycle. */
  remainingMinPay: number | null;
  status: CardStatusCode | null;
  transitionFlag: CARD_TRANSITION_FLAG | null;
}

/** The card as the back-end sends it. An amount owed is negative here. */
export interface CardAnswer
  extends Partial<
    Omit<CardState, 'ledgerBalance' | 'maxPaymentDate' | 'minPaymentDate' | 'nextDueDate' | 'program'>
  > {
  balance?: number;
  /** A day: 2021-01-28. */
  dueDate?: string | null;
  ledgerBalance?: number | string | null;
  maxPaymentDate?: string | Date | null;
  minPaymentDate?: string | Date | null;
}

export const cardInitialState: CardState = {
  activationError: null,
  allocatedCreditLimit: null,
  apr: null,
  availableCreditLimit: null,
  canBeActivated: null,
  cardholderAgreement: null,
  delinquentDueAmount: null,
  delinquentTotalDays: null,
  feeTypes: null,
  id: null,
  isActivationLocked: false,
  isOverdue: null,
  ledgerBalance: null,
  maxPaymentAmount: null,
  maxPaymentDate: null,
  minPaymentDate: null,
  nextDueDate: null,
  pendingPaymentsAmount: null,
  program: null,
  programDisplayName: null,
  remainingMinPay: null,
  status: null,
  transitionFlag: null,
};

export function cardReducer(state = cardInitialState, action: ReducerAction): CardState {
  switch (action.type) {
    case actionTypes.GET_CARD_SUCCEEDED:
      return reduceGetCardSucceeded(action.payload, state);
    case actionTypes.GET_CARD_PROGRAM_SUCCEEDED: {
      const {cardProgram, displayName, feeTypes, cardholderAgreement} = action.payload;
      return {
        ...state,
        cardholderAgreement: cardholderAgreement ?? null,
        feeTypes: feeTypes ?? null,
        program: cardProgram,
        programDisplayName: displayName ?? null,
      };
    }
    case actionTypes.ACTIVATE_CARD_SUCCEEDED:
      return action.payload?.active
        ? {...state, status: CardStatusCode.OPEN, canBeActivated: state.canBeActivated && false}
        : state;
    case actionTypes.ACTIVATE_CARD_FAILED:
      return {
        ...state,
        activationError: action.payload?.body?.error ?? '',
        isActivationLocked: action.payload?.body?.locked ?? false,
      };
    case actionTypes.UPDATE_CARD_STATUS_SUCCEEDED:
      return action.payload?.cardStatus ? {...state, status: action.payload.cardStatus} : state;
    default:
      return state;
  }
}

/** Lays an answer over the card: fields that the answer lacks keep their values, but for those named here. */
export function reduceGetCardSucceeded(answer: CardAnswer, card: CardState = cardInitialState): CardState {
  const known = pick(answer, Object.keys(cardInitialState) as (keyof CardAnswer)[]);
  return {
    ...card,
    ...(known as Partial<CardState>),
    ledgerBalance: owedAmount(answer.ledgerBalance),
    maxPaymentDate: readDate(answer.maxPaymentDate),
    minPaymentDate: new Date(),
    nextDueDate: readDueDate(answer.dueDate),
    pendingPaymentsAmount: answer.pendingPaymentsAmount,
  };
}

/** Subtracting from zero keeps a balance of nothing from becoming minus zero, which shows as "-$0.00". */
function owedAmount(ledgerBalance: CardAnswer['ledgerBalance']) {
  const amount = Number.parseFloat(String(ledgerBalance));
  return Number.isNaN(amount) ? null : 0 - amount;
}

/**
 * The start of the due day as the business time zone's clock shows it. East of that zone its clock still shows
 * the day before, so there the day itself counts.
 */
function readDueDate(dueDate: CardAnswer['dueDate']) {
  const startOfDueDay = readDate(dueDate);
  if (!startOfDueDay) return null;
  const inBusinessZone = utcToZonedTime(startOfDueDay, BUSINESS_TIME_ZONE);
  return max([startOfDueDay, inBusinessZone]);
}
