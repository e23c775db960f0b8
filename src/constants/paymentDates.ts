import {addDays} from 'date-fns/addDays';
import {format} from 'date-fns/format';
import {max} from 'date-fns/max';
import {setHours} from 'date-fns/setHours';
import {startOfDay} from 'date-fns/startOfDay';
import {BUSINESS_TIME_ZONE, DATE_FORMAT_ISO, DATE_FORMAT_SHORT} from './dateFormats';
import {now} from './dates';
import {SAME_DAY_PAYMENT_POSTING_CUTOFF_HOURS} from './payments';
import {utcToZonedTime} from './timeZones';

const inBusinessTime = (moment: Date) => utcToZonedTime(moment, BUSINESS_TIME_ZONE);

/** Whether a payment for this day posts on the next business day if it is sent now. One for a day gone by is for today. */
export const willPostTomorrow = (date: Date, moment = now()): boolean =>
  startOfDay(date) <= moment && inBusinessTime(moment).getHours() >= SAME_DAY_PAYMENT_POSTING_CUTOFF_HOURS;

/**
 * The earliest date of a payment: this moment, until the last minute before payments of today post tomorrow. East
 * of the business time zone the next business day may have begun already.
 */
export function getMinPaymentDate(moment = now()): Date {
  const businessTime = inBusinessTime(moment);
  const minutesLeft = SAME_DAY_PAYMENT_POSTING_CUTOFF_HOURS * 60 - minutesOfDay(businessTime);
  return minutesLeft > 1 ? moment : max([moment, startOfDay(addDays(businessTime, 1))]);
}

const minutesOfDay = (date: Date) => date.getHours() * 60 + date.getMinutes();

/**
 * The date of a payment as it is sent. One for today carries the moment of its confirmation; a day that has passed
 * since it was chosen counts as today. Where only the day is sent, it may not be a business day that is over. A later
 * day goes out as its noon: in the business time zone its first hours may still belong to the day before.
 */
export function confirmedScheduledPaymentDate(date: Date, moment = now(), pattern = DATE_FORMAT_ISO): string {
  const day = startOfDay(date);
  if (day > moment) return format(setHours(day, 12), pattern);
  return format(pattern === DATE_FORMAT_SHORT ? max([moment, inBusinessTime(moment)]) : moment, pattern);
}
