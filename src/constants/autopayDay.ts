import {startOfDay} from 'date-fns/startOfDay';
import {BUSINESS_TIME_ZONE} from './dateFormats';
import {now} from './dates';
import {utcToZonedTime, zonedTimeToUtc} from './timeZones';

/*
 * AutoPay pays on a day of the month, which the back-end keeps as a date. Only the day counts that this date falls
 * on in the business time zone; its month and year say nothing.
 */

/** The date that stands for a day of the month. Every month must have the day. */
export function setPaymentUtcDateFromSelectedDay(dayOfMonth: number, moment = now()): Date {
  const day = startOfDay(moment);
  day.setDate(dayOfMonth);
  return zonedTimeToUtc(day, BUSINESS_TIME_ZONE);
}

export const setSelectedDayFromPaymentDate = (paymentDate: Date | null | undefined): number | null =>
  paymentDate ? utcToZonedTime(paymentDate, BUSINESS_TIME_ZONE).getDate() : null;
