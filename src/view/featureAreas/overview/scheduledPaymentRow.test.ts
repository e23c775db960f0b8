/*
 * Checks the title, subtitle and value of a scheduled payment's row against one fixed day.
 */
import {AmountType} from '#/constants/payments';
import {ScheduledPaymentFactory} from '#/mocks/factories/scheduledPayments';
import {mapScheduledPaymentToItem} from './scheduledPaymentRow';

/**
 * Months count from zero, so 2 is March. The first case falls at 20:00 on this date and still
 * reads as today, since the calendar day decides and not the hour.
 */
const today = new Date(2024, 2, 18);

test.each([
  [{amount: 100, paymentDatetime: new Date(2024, 2, 18, 20)}, ['Payment', 'Today', '-$100.00']],
  [
    {amountType: AmountType.MINIMUM_PAYMENT, autoPay: true, paymentDatetime: new Date(2024, 2, 19)},
    ['AutoPayment', 'Mar 19', 'Minimum Payment'],
  ],
  [
    {amount: 35, amountType: AmountType.OTHER, autoPay: true, paymentDatetime: null},
    ['AutoPayment', null, '-$35.00'],
  ],
])('the row of %o', (payment, texts) => {
  const {subtitle, title, value} = mapScheduledPaymentToItem(ScheduledPaymentFactory.build(payment), today);
  expect([title, subtitle, value]).toEqual(texts);
});
