/*
 * Turns a scheduled payment into a row of the feed and keeps the payment itself on the row. The
 * current day comes in as an argument, so the mapping reads no clock.
 */
import {format} from 'date-fns/format';
import {isSameDay} from 'date-fns/isSameDay';
import {MONTH_DAY_FORMAT} from '#/constants/dateFormats';
import {copy} from '#/copy/copy';
import type {ScheduledPayment} from '#/reducers/root/scheduledPayments';
import {formatCreditAmount} from '#/services/format';
import type {FeedRow} from '#/view/components/rows/FeedItem';

export interface ScheduledPaymentRow extends FeedRow {
  payment: ScheduledPayment;
}

/** AutoPay settles its amount on the day itself, so its kind of amount stands in place of a figure. */
export function mapScheduledPaymentToItem(payment: ScheduledPayment, today: Date): ScheduledPaymentRow {
  const {amount, amountType, autoPay, paymentDatetime, paymentId} = payment;
  // Undefined without AutoPay, without a kind of amount, or for a kind that copy has no label for.
  // The value then falls back to the figure: OTHER with an amount of 35 gives -$35.00.
  const amountTypeLabel = autoPay && amountType ? copy.autopay.amountTypes[amountType] : undefined;
  return {
    icon: 'ic_circle_clock',
    iconBackgroundColor: 'lightestGreen',
    id: String(paymentId),
    payment,
    subtitle: paymentDatetime && dayText(paymentDatetime, today),
    title: autoPay ? copy.transaction.type.autoPayment : copy.transaction.type.payment,
    value: amountTypeLabel ?? formatCreditAmount(amount),
    valueSubtext: copy.transaction.status.scheduled,
  };
}

const dayText = (date: Date, today: Date) =>
  isSameDay(date, today) ? copy.today : format(date, MONTH_DAY_FORMAT);
