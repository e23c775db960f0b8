import {TransactionTypeId} from '#/constants/transactions';
import {copy} from '#/copy/copy';
import {transactionName} from '#/copy/transactionNames';
import type {Transaction} from '#/reducers/root/transactions';
import type {PaymentDetails} from '#/selectors/activityFeed/types';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import type {DescriptionRowProps} from '#/view/components/sheetParts/ActivityFeedItemDescriptionRow';

/** A payment, or a card transaction that is a payment, a credit or interest. */
export type PaymentOrCredit = Pick<Transaction, 'amount' | 'transactionTypeId'> &
  Partial<Omit<PaymentDetails, 'amount' | 'transactionTypeId'>>;

const {disclaimer, type} = copy.transaction;

export const getHeader = ({isAutopay, transactionTypeId}: PaymentOrCredit): string =>
  transactionName(transactionTypeId) ?? (isAutopay ? type.autoPayment : type.payment);

/** What the credit is for, or why it was taken back. */
export function describeCredit({amount, transactionTypeId}: PaymentOrCredit): DescriptionRowProps | null {
  const isCredit = amount > 0;
  const link = EXTERNAL_LINKS.disputingCharge;
  switch (transactionTypeId) {
    case TransactionTypeId.TOVRA_CREDIT:
      return {body: disclaimer.tovraCredit};
    case TransactionTypeId.PROVISIONAL_CREDIT_FOR_DISPUTE:
      return isCredit
        ? {headerText: type.provisionalCreditForDispute, body: disclaimer.provisionalCreditForDispute, link}
        : {
            headerText: type.provisionalCreditReversalForDispute,
            body: disclaimer.provisionalCreditReversal,
            link,
          };
    case TransactionTypeId.PROVISIONAL_CREDIT_FOR_INTEREST:
      return isCredit
        ? {headerText: type.provisionalCreditForInterest, body: disclaimer.provisionalCreditForInterest, link}
        : {
            headerText: type.provisionalCreditReversalForInterest,
            body: disclaimer.provisionalCreditReversal,
            link,
          };
    case TransactionTypeId.DISPUTE_CREDIT_CB:
    case TransactionTypeId.DISPUTE_CREDIT_Q2:
      return {body: disclaimer.disputeCreditApplied};
    case TransactionTypeId.CHECK_PAYMENT:
    case TransactionTypeId.COLLECTION_PAYMENT:
      return isCredit ? null : {headerText: type.reversed, body: disclaimer.paymentNotSuccessful};
    default:
      return null;
  }
}
