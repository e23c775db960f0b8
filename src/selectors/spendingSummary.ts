import {sumBy} from 'es-toolkit/math';
import {createSelector} from 'reselect';
import {processorPaymentStatusCodes} from '#/constants/payments';
import {TransactionTypeId} from '#/constants/transactions';
import type {Transaction} from '#/reducers/root/transactions';
import type {RootState} from '#/reducers/root/types';
import {toWholeCents} from '#/services/money';
import {allocatedCreditLimitSelector, availableCreditLimitSelector, totalBalanceTodaySelector} from './card';
import {processorPaymentsListSelector} from './processorPayments';
import {
  billingCycleFromDateSelector,
  closedStatementBalanceSelector,
  transactionsPostedThisCycleSelector,
} from './statements';

export const spendingPlanSelector = (state: RootState) => state.spendingPlan;

export const processorPaymentsThisCycleSelector = createSelector(
  [processorPaymentsListSelector, billingCycleFromDateSelector],
  (payments, fromDate) => (fromDate ? payments.filter(({date}) => date !== null && date >= fromDate) : []),
);

/** Payments and other credits of the open billing cycle. */
export const creditsThisMonthSelector = createSelector(
  [transactionsPostedThisCycleSelector, processorPaymentsThisCycleSelector],
  (transactions, payments) => {
    const {canceled, failed} = processorPaymentStatusCodes;
    const validPayments = payments.filter(
      ({status}) => status !== canceled.statusName && status !== failed.statusName,
    );
    return (
      sumBy(transactions.filter(isNonPaymentCredit), ({amount}) => amount) +
      sumBy(validPayments, ({amount}) => amount)
    );
  },
);

const creditTypes: readonly (TransactionTypeId | null)[] = [
  TransactionTypeId.DISPUTE_CREDIT_CB,
  TransactionTypeId.DISPUTE_CREDIT_Q2,
  TransactionTypeId.REFUND,
  TransactionTypeId.PROVISIONAL_CREDIT_FOR_DISPUTE,
  TransactionTypeId.PROVISIONAL_DEBIT_REPRESENTMENT,
  TransactionTypeId.PROVISIONAL_CREDIT_FOR_INTEREST,
  TransactionTypeId.TOVRA_CREDIT,
  TransactionTypeId.PROMOTIONAL_CREDIT,
];

/** Payments are left out: they are counted from the processor's list. The listed types count with either sign. */
const isNonPaymentCredit = ({amount, transactionTypeId}: Transaction) =>
  creditTypes.includes(transactionTypeId) ||
  (amount > 0 &&
    transactionTypeId !== TransactionTypeId.BANK_TO_CARD_TRANSFER_PAYMENT &&
    transactionTypeId !== TransactionTypeId.INTEREST_ADJUSTMENT);

/** Credits first pay off the closed statement; only what goes beyond it lowers this cycle's charges. */
export const creditsBeyondStatementBalanceSelector = (state: RootState) =>
  Math.max(0, creditsThisMonthSelector(state) - Math.max(0, closedStatementBalanceSelector(state) ?? 0));

const grossChargesThisMonthSelector = createSelector([transactionsPostedThisCycleSelector], transactions => {
  const charges = transactions.filter(
    ({amount, transactionTypeId}) =>
      amount < 0 &&
      transactionTypeId !== TransactionTypeId.INTEREST &&
      transactionTypeId !== TransactionTypeId.BANK_TO_CARD_TRANSFER_PAYMENT,
  );
  return 0 - sumBy(charges, ({amount}) => amount);
});

/** Charges of the open billing cycle. Below 0 when credits exceed them and the closed balance. */
export const chargesThisMonthSelector = (state: RootState) =>
  grossChargesThisMonthSelector(state) - creditsBeyondStatementBalanceSelector(state);

/** The part of the credit limit that is neither used nor available yet: payments still on their way. */
export function pendingAvailableCreditSelector(state: RootState): number {
  const creditLimit = allocatedCreditLimitSelector(state);
  const balance = totalBalanceTodaySelector(state);
  const availableCredit = availableCreditLimitSelector(state);
  if (creditLimit === null || balance === null || availableCredit === null) return 0;
  return Math.max(0, toWholeCents(creditLimit - balance - availableCredit));
}
