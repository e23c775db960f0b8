import type {Payment} from '#/api/paymentsService';
import {ActivityFeedTypes} from '#/constants/activityFeed';
import {type ProcessorPaymentStatusCodesKey, processorPaymentStatusCodes} from '#/constants/payments';
import {PaymentSource, PaymentStatus} from '#/constants/paymentsService';
import {TransactionTypeId} from '#/constants/transactions';
import type {ProcessorPayment} from '#/reducers/root/processorPayments';
import {readDate} from '#/reducers/root/readDate';
import {centsToDollars} from '#/services/money';
import type {PaymentDetails, PaymentItem} from './types';

/** The payments that the card processor reports, as far back as the window reaches. */
export const transformLegacyPaymentsToActivityFeedItems = (
  payments: readonly ProcessorPayment[],
  windowStart: Date,
): PaymentItem[] =>
  payments
    .filter(({date}) => date !== null && date > windowStart)
    .map(payment => toItem(payment.id, detailsOfProcessorPayment(payment)));

/** Those of the payments service. Payments to come have a card of their own. */
export const transformPaymentsToActivityFeedItems = (
  payments: readonly Payment[],
  windowStart: Date,
): PaymentItem[] =>
  payments
    .filter(({status}) => status !== PaymentStatus.SCHEDULED)
    .map(payment => toItem(payment.paymentUuid, detailsOfServicePayment(payment)))
    .filter(({time}) => time > windowStart.getTime());

const toItem = (id: string | number, details: PaymentDetails): PaymentItem => ({
  source: 'payment',
  record: details,
  id: `payment-${id}`,
  type: ActivityFeedTypes.PAYMENT_OR_CREDIT,
  time: details.date?.getTime() ?? 0,
});

const failedStatuses: readonly ProcessorPaymentStatusCodesKey[] = [
  'failed',
  'failedNOC',
  'failedNegativelyListed',
  'failedToReturn',
];

function detailsOfProcessorPayment(payment: ProcessorPayment): PaymentDetails {
  const {amount, date, isAutopay, onHold, paymentSourceId, postedDate, status} = payment;
  const isCanceled = status === 'canceled';
  const isPaymentFailed = status != null && failedStatuses.includes(status);
  const isPending = status === 'inprogress' || status === 'scheduled';
  return {
    amount,
    date: postedDate ?? date,
    isAutopay,
    isCanceled,
    isFinishedPayment: status === 'processed' && !onHold,
    isPaymentFailed,
    isPaymentReturned: status === 'failed',
    isPending,
    onHold,
    paymentSourceId,
    statusText:
      isCanceled || isPaymentFailed || isPending ? processorPaymentStatusCodes[status].displayLabel : null,
    transactionTypeId: TransactionTypeId.BANK_TO_CARD_TRANSFER_PAYMENT,
  };
}

/** The two services spell their states differently. */
const serviceStatusTexts: Partial<Record<PaymentStatus, string>> = {
  CANCELED: 'Cancelled',
  FAILED: 'Failed',
  PENDING: 'In progress',
  SETTLED: 'Processed',
};

const detailsOfServicePayment = ({amount, date, source, status}: Payment): PaymentDetails => ({
  amount: centsToDollars(amount.amount),
  date: readDate(date),
  isAutopay: source === PaymentSource.AUTOPAY,
  isCanceled: status === PaymentStatus.CANCELED,
  isFinishedPayment: status === PaymentStatus.SETTLED,
  isPaymentFailed: status === PaymentStatus.FAILED,
  isPending: status === PaymentStatus.PENDING,
  onHold: status === PaymentStatus.HOLD_PENDING,
  statusText: serviceStatusTexts[status] ?? null,
  transactionTypeId: TransactionTypeId.BANK_TO_CARD_TRANSFER_PAYMENT,
});
