import {addMonths} from 'date-fns/addMonths';
import {setDate} from 'date-fns/setDate';
import {setHours} from 'date-fns/setHours';
import type {AutopaySettingsRequest, ScheduledPaymentRequest} from '#/api/payments';
import type {Payment, PaymentRequest} from '#/api/paymentsService';
import {todayAtLoad} from '#/constants/dates';
import {PaymentSource, PaymentStatus} from '#/constants/paymentsService';
import type {AutopaySettingsAnswer} from '#/reducers/root/autopaySettings';
import type {ScheduledPaymentAnswer} from '#/reducers/root/scheduledPayments';

/*
 * What a back-end makes of a request, for the development answers and the test server. The server runs in plain
 * Node, so nothing here may load a platform's modules.
 */

export const randomId = () => 100 + Math.floor(Math.random() * 5000);

export const scheduledPayment = (payment: ScheduledPaymentRequest): ScheduledPaymentAnswer => ({
  ...payment,
  autoPay: false,
  canBeCancelledUntil: payment.date,
  paymentDatetime: payment.date,
  paymentId: randomId(),
});

export const payment = (request: PaymentRequest): Payment => ({
  paymentUuid: randomUuid(),
  amount: request.amount,
  date: request.date,
  accountNumberToken: request.account_number_token,
  routingNumber: request.routing_number,
  source: PaymentSource.WEB,
  status: PaymentStatus.SCHEDULED,
});

/** A version 4 UUID for samples only: it can be guessed. */
const randomUuid = () =>
  'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () => Math.floor(Math.random() * 16).toString(16));

/** AutoPay pays between 8:00 and 20:00 on the chosen day, next month when that day has come or gone. */
export function saveAutopaySettingsMockResponse(request: AutopaySettingsRequest): AutopaySettingsAnswer {
  const {amountType = null, customAmount = null, enabled, paymentSourceId = null} = request;
  const paymentDate = new Date(request.paymentDate ?? setDate(todayAtLoad, 26));
  const isStillToCome = todayAtLoad.getDate() < paymentDate.getDate();
  const start = setHours(isStillToCome ? paymentDate : addMonths(paymentDate, 1), 8);
  return {
    amountType,
    customAmount,
    enabled,
    paymentSourceId,
    nextPaymentProcessingStart: start.toISOString(),
    nextPaymentProcessingEnd: setHours(start, 20).toISOString(),
    rawInitialDayOfMonthSelection: paymentDate.toISOString(),
  };
}
