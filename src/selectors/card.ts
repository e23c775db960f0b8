/*
 * Reads the card's fields from the state and derives a few answers from them, such as whether the
 * card is suspended and what is owed today. That balance joins two parts of the state, the card's
 * ledger balance and the transaction list, and is computed again only when one of them changes.
 * Other selectors build on these, so a null here means not known and is passed on unless a default
 * is given.
 */
import {sumBy} from 'es-toolkit/math';
import {createSelector} from 'reselect';
import {CARD_PROGRAM, CARD_TRANSITION_FLAG, CardStatusCode} from '#/constants/card';
import {TransactionTypeId} from '#/constants/transactions';
import type {Transaction} from '#/reducers/root/transactions';
import type {RootState} from '#/reducers/root/types';
import {toWholeCents} from '#/services/money';
import {sortedTransactionsSelector} from './transactions';

export const cardSelector = (state: RootState) => state.card;
export const activationErrorSelector = (state: RootState) => state.card.activationError;
export const allocatedCreditLimitSelector = (state: RootState) => state.card.allocatedCreditLimit;
export const aprSelector = (state: RootState) => state.card.apr;
export const availableCreditLimitSelector = (state: RootState) => state.card.availableCreditLimit;
export const cardProgramSelector = (state: RootState) => state.card.program;
export const cardholderAgreementSelector = (state: RootState) => state.card.cardholderAgreement;
export const cardStatusSelector = (state: RootState) => state.card.status;
export const delinquentDueAmountSelector = (state: RootState) => state.card.delinquentDueAmount;
export const delinquentTotalDaysSelector = (state: RootState) => state.card.delinquentTotalDays;
export const isActivationLockedSelector = (state: RootState) => state.card.isActivationLocked;
export const isOverdueSelector = (state: RootState) => state.card.isOverdue;
/**
 * Positive when the member owes money; pending transactions are not in it.
 */
export const ledgerBalanceSelector = (state: RootState) => state.card.ledgerBalance;
export const maxPaymentAmountSelector = (state: RootState) => state.card.maxPaymentAmount;
export const maxPaymentDateSelector = (state: RootState) => state.card.maxPaymentDate;
export const nextDueDateSelector = (state: RootState) => state.card.nextDueDate;
export const pendingProcessorPaymentAmountSelector = (state: RootState) => state.card.pendingPaymentsAmount;
export const programDisplayNameSelector = (state: RootState) => state.card.programDisplayName ?? '';
/** What is left of the minimum payment. Where the card doesn't say, the last statement does. */
export const remainingMinPaySelector = ({card, statements}: RootState) =>
  card.remainingMinPay ?? statements.closedStatement?.remainingMinimumPayment ?? null;

/**
 * One shared array, so that a missing list gives the same reference on each call. A new array each
 * time would look like a change to whatever compares by reference.
 */
const noFeeTypes: string[] = [];
export const feeTypesSelector = (state: RootState) => state.card.feeTypes ?? noFeeTypes;

/**
 * True only for an explicit YES, as the next selector is for an explicit NO; with no flag set both
 * are false.
 */
export const cardReissuedDueToExpirationSelector = (state: RootState) =>
  state.card.transitionFlag === CARD_TRANSITION_FLAG.YES;
export const cardReissuedToNewCardProgram = (state: RootState) =>
  state.card.transitionFlag === CARD_TRANSITION_FLAG.NO;

export const enrolledInTovra2Selector = (state: RootState) => state.card.program === CARD_PROGRAM.TOVRA_2;
export const enrolledInZWOTSelector = (state: RootState) => state.card.program === CARD_PROGRAM.ZWOT;

export const validCardStatusSelector = ({card: {status}}: RootState) =>
  status === CardStatusCode.OPEN || status === CardStatusCode.CARD_REISSUE;

/** An inactive card that is not overdue only waits for its activation. */
export const isCardSuspendedSelector = ({card: {status, isOverdue}}: RootState) =>
  status === CardStatusCode.INACTIVE && isOverdue === true;

/** What the member owes today, pending charges and credits included. Null until the card is known. */
export const totalBalanceTodaySelector = createSelector(
  [ledgerBalanceSelector, sortedTransactionsSelector],
  (ledgerBalance, transactions) => {
    // Compares with null, since a balance of 0 is a real one and must go on to the pending
    // amounts.
    if (ledgerBalance === null) return null;
    // Charges are negative and credits positive, so a charge of 7.23 adds -7.23 to the sum.
    const pendingAmount = sumBy(transactions, transaction =>
      isPendingActivity(transaction) ? transaction.amount : 0,
    );
    // Subtracting a negative sum raises the debt: 37.67 - (-7.23) = 44.9. Rounding to cents
    // removes floating-point remainders, as in 0.3 - (0.1 + 0.2).
    return toWholeCents(ledgerBalance - pendingAmount);
  },
);

/**
 * Disputed transactions and the two excluded types add nothing to the balance, even while pending.
 * The selector above may use this constant before its definition because it is called only once
 * the module has loaded.
 */
const isPendingActivity = ({isDispute, isPending, transactionTypeId}: Transaction) =>
  isPending &&
  !isDispute &&
  transactionTypeId !== TransactionTypeId.PROVISIONAL_DEBIT_REPRESENTMENT &&
  transactionTypeId !== TransactionTypeId.CHECK_PAY_HOLD;
