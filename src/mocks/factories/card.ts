import {CARD_PROGRAM, CARD_TRANSITION_FLAG, CardStatusCode} from '#/constants/card';
import {relativeStartOfToday as today} from '#/constants/dates';
import type {CardState} from '#/reducers/root/card';
import {buildSettings} from '../buildSettings';
import {RecordFactory} from '../recordFactory';

const dueDate = today.add.months(1).startOf.month().add.days(25).format('short');

const response = {
  allocatedCreditLimit: 3000,
  apr: 14.43,
  availableCreditLimit: 3000,
  balance: 0,
  canBeActivated: false,
  delinquentDueAmount: 0,
  delinquentTotalDays: 0,
  dueDate,
  isOverdue: false,
  ledgerBalance: 0,
  maxPaymentAmount: 0,
  maxPaymentDate: today.add.days(10).format('ISO'),
  minPaymentDate: today.format('ISO'),
  pendingPaymentsAmount: 0,
  remainingMinPay: 0,
  status: CardStatusCode.OPEN as CardStatusCode,
  transitionFlag: CARD_TRANSITION_FLAG.NO as CARD_TRANSITION_FLAG,
};

/** A card as the back-end sends it: a balance is negative while the member owes. */
export const CardResponseFactory = new RecordFactory<typeof response & {id: number}>(({sequence}) => ({
  ...response,
  id: sequence,
}));

/** A card as the store keeps it: a balance is positive while the member owes. */
export const CardStateFactory = new RecordFactory<CardState & {dueDate: string}>(({sequence}) => ({
  activationError: null,
  allocatedCreditLimit: 3000,
  apr: 14.43,
  availableCreditLimit: 3000,
  canBeActivated: false,
  cardholderAgreement: `${buildSettings.PROD_BASE_PATH}/terms/tovra-2-cardholder-agreement`,
  delinquentDueAmount: null,
  delinquentTotalDays: null,
  dueDate,
  feeTypes: ['None'],
  id: sequence,
  isActivationLocked: false,
  isOverdue: false,
  ledgerBalance: 0,
  maxPaymentAmount: 0,
  maxPaymentDate: today.add.days(17).endOf.day(),
  minPaymentDate: today,
  nextDueDate: null,
  pendingPaymentsAmount: 0,
  program: CARD_PROGRAM.TOVRA_2,
  programDisplayName: 'Tovra 2 Visa ®',
  remainingMinPay: 0,
  status: CardStatusCode.OPEN,
  transitionFlag: CARD_TRANSITION_FLAG.NO,
}));
