import {TransactionTypeId} from '#/constants/transactions';
import {activityTexts} from './activity';

const {type} = activityTexts.transaction;
const provisionalCredit = [type.tovraCreditReversal, type.tovraCredit] as const;

/** What each type of transaction is called. Of two names the first is for a charge, the second for a credit. */
const names: Partial<Record<TransactionTypeId, string | readonly [charge: string, credit: string]>> = {
  [TransactionTypeId.ANNUAL_FEE]: [type.annualFee, type.annualFeeReversal],
  [TransactionTypeId.CHECK_PAYMENT]: [type.checkPaymentReversal, type.checkPayment],
  [TransactionTypeId.COLLECTION_PAYMENT]: [type.paymentReversal, type.payment],
  [TransactionTypeId.CREDIT_REDEMPTION]: type.cashbackRedemption,
  [TransactionTypeId.DISPUTE_CREDIT_CB]: type.disputeCredit,
  [TransactionTypeId.DISPUTE_CREDIT_Q2]: type.disputeCredit,
  [TransactionTypeId.INTEREST]: type.interest,
  [TransactionTypeId.INTEREST_ADJUSTMENT]: type.interestAdjustment,
  [TransactionTypeId.MONTHLY_FEE]: [type.monthlyFee, type.monthlyFeeReversal],
  [TransactionTypeId.PROMOTIONAL_CREDIT]: type.credit,
  [TransactionTypeId.PROVISIONAL_CREDIT_FOR_DISPUTE]: provisionalCredit,
  [TransactionTypeId.PROVISIONAL_CREDIT_FOR_INTEREST]: provisionalCredit,
  [TransactionTypeId.REFUND]: type.refund,
  [TransactionTypeId.RETURN]: type.return,
  [TransactionTypeId.TOVRA_CREDIT]: type.tovraCredit,
  [TransactionTypeId.TOVRA_DEBIT]: type.tovraDebit,
};

/** Purchases have no name: they are called by their merchant. Payments and credits keep theirs when taken back. */
export function transactionName(typeId: TransactionTypeId | null, isCredit = true): string | undefined {
  const name = typeId === null ? undefined : names[typeId];
  return typeof name === 'object' ? name[isCredit ? 1 : 0] : name;
}
