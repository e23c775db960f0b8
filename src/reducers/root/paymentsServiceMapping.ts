import {format} from 'date-fns/format';
import {parseISO} from 'date-fns/parseISO';
import type {Payment} from '#/api/paymentsService';
import {DATE_FORMAT_ISO} from '#/constants/dateFormats';
import {AmountType} from '#/constants/payments';
import {PaymentAmountType, PaymentSource} from '#/constants/paymentsService';
import {centsToDollars} from '#/services/money';
import {readDate} from './readDate';
import type {ScheduledPayment, ScheduledPaymentAnswer} from './scheduledPayments';

const amountTypes: Record<PaymentAmountType, AmountType> = {
  [PaymentAmountType.CURRENT_BALANCE]: AmountType.CURRENT_BALANCE,
  [PaymentAmountType.CUSTOM_AMOUNT]: AmountType.OTHER,
  [PaymentAmountType.CUSTOM_AMOUNT_AT_LEAST_MINIMUM]: AmountType.CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM,
  [PaymentAmountType.MINIMUM_PAYMENT]: AmountType.MINIMUM_PAYMENT,
  [PaymentAmountType.STATEMENT_BALANCE]: AmountType.STATEMENT_BALANCE,
};

/** A payment of the payments service as a scheduled payment. It is made, and can be cancelled, until its day. */
export function mapPaymentToLegacyScheduledPayment(
  {amount, date, paymentUuid, source}: Payment,
  paymentSourceId: number,
): ScheduledPayment {
  const startOfDay = readDate(date);
  return {
    amount: centsToDollars(amount.amount),
    amountType: amountTypes[amount.amountType],
    autoPay: source === PaymentSource.AUTOPAY,
    canBeCancelledUntil: startOfDay,
    paymentDatetime: startOfDay,
    paymentId: paymentUuid,
    paymentSourceId,
  };
}

/** The same in the form in which the scheduled-payments resource answers. */
export function mapPaymentResponseToScheduledPaymentResponse(
  payment: Payment,
  paymentSourceId: number,
): ScheduledPaymentAnswer {
  const startOfDay = format(parseISO(payment.date), DATE_FORMAT_ISO);
  return {
    ...mapPaymentToLegacyScheduledPayment(payment, paymentSourceId),
    canBeCancelledUntil: startOfDay,
    paymentDatetime: startOfDay,
    scheduled: true,
  };
}
