/*
 * Tests the choice of the pay button. Each case lists only its differences from one unpaid
 * statement, and the differences are spread last so that they win.
 */
import {AmountType} from '#/constants/payments';
import {USER_STATE_PAY_BUTTON} from '#/constants/userStates';
import {choosePaymentButton, type PaymentSituation} from './paymentButtonVariant';

const {HIDDEN, PAY, PAY_EARLY, PAY_MORE, PAY_NOW} = USER_STATE_PAY_BUTTON;

/** A statement of 100 dollars that nothing has been paid of. */
const unpaid: PaymentSituation = {
  autoPayAmountType: null,
  balanceAfterPendingPayments: 150,
  closedBalance: 100,
  hasClosedStatement: true,
  hasPaid: false,
  inFlightAmount: 0,
  isAutoPayOn: false,
  isOverdue: false,
  maxPaymentAmount: null,
  remainingMinPay: 25,
  remainingStatementBalance: 100,
};
/**
 * With no statement there is nothing left to pay of one, so the balance of 150 decides and gives
 * PAY_EARLY.
 */
const newMember = {
  closedBalance: null,
  hasClosedStatement: false,
  remainingMinPay: 0,
  remainingStatementBalance: 0,
};
/**
 * The statement's rest stays at 100, because choosePaymentButton itself takes off what is in
 * flight: 40 leaves 60, hence PAY_MORE.
 */
const scheduled = (inFlightAmount: number) => ({hasPaid: true, inFlightAmount});
const autoPay = (autoPayAmountType: AmountType) => ({autoPayAmountType, isAutoPayOn: true});

// Some cases depend on the order of the checks. Minimum AutoPay alone gives PAY, as an unpaid
// statement with nothing in flight is looked at first. Once 100 is scheduled that check fails, and
// the AutoPay check gives PAY_MORE before PAY_EARLY can be reached.
test.each<[string, Partial<PaymentSituation>, USER_STATE_PAY_BUTTON]>([
  ['an unpaid statement', {}, PAY],
  ['a balance that is not known', {...newMember, balanceAfterPendingPayments: null}, HIDDEN],
  ['a statement and a balance that are paid', {balanceAfterPendingPayments: 0, ...scheduled(100)}, HIDDEN],
  ['charges before the first statement', newMember, PAY_EARLY],
  ['a first purchase that is still pending', {...newMember, maxPaymentAmount: 0}, HIDDEN],
  ['the same with minimum AutoPay', {...newMember, ...autoPay(AmountType.MINIMUM_PAYMENT)}, PAY_MORE],
  ['an overdue account', {isOverdue: true}, PAY_NOW],
  ['an overdue account with half of it scheduled', {isOverdue: true, ...scheduled(50)}, PAY_MORE],
  ['part of the statement scheduled', scheduled(40), PAY_MORE],
  ['all of the statement scheduled', scheduled(100), PAY_EARLY],
  [
    'a statement covered to the cent, though not by the sum of its numbers',
    {remainingStatementBalance: 100.2, ...scheduled(70.1 + 30.1)},
    PAY_EARLY,
  ],
  ['minimum AutoPay', autoPay(AmountType.MINIMUM_PAYMENT), PAY],
  ['minimum AutoPay that has paid', {...autoPay(AmountType.MINIMUM_PAYMENT), ...scheduled(100)}, PAY_MORE],
])('%s', (_, differences, expected) => {
  expect(choosePaymentButton({...unpaid, ...differences})).toBe(expected);
});
