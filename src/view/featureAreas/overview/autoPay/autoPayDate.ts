import {isSameDay} from 'date-fns/isSameDay';
import type {ScheduledPayment} from '#/reducers/root/scheduledPayments';

type Payments = readonly Pick<ScheduledPayment, 'autoPay' | 'paymentDatetime'>[];

export const isAutoPayScheduledFor = (day: Date, scheduledPayments: Payments) =>
  scheduledPayments.some(
    ({autoPay, paymentDatetime}) => autoPay && paymentDatetime !== null && isSameDay(paymentDatetime, day),
  );

/** When AutoPay pays next. While today's payment is under way, the settings already name the one after it. */
export const determineAutoPayDateToShow = (
  nextAutoPayDate: Date | null,
  scheduledPayments: Payments,
  today: Date,
) => (isAutoPayScheduledFor(today, scheduledPayments) ? today : nextAutoPayDate);
