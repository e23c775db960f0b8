import {format} from 'date-fns/format';
import {startOfDay} from 'date-fns/startOfDay';
import {memoize} from 'es-toolkit/function';
import {BUSINESS_TIME_ZONE, DATE_FORMAT_SHORT} from '#/constants/dateFormats';
import {utcToZonedTime, zonedTimeToUtc} from '#/constants/timeZones';
import {readDate} from './readDate';

/** Reads the text of a business date, "2021-03-05": midnight of that day in the business time zone. */
export const readBusinessDate = (value: unknown): Date | null =>
  typeof value === 'string' ? startOfBusinessDay(value) : readDate(value);

/** Remembers the days: time zones are slow to reckon with, and the transactions of a page share few days. */
const startOfBusinessDay = memoize((text: string) => {
  const day = readDate(text);
  return day && businessDateOf(day);
});

/**
 * The calendar day that a date stands for, as a date of this device. A business date is midnight in the business
 * time zone, which west of it is still the evening before: take its day, its text, or the start and end of its
 * day from here. Any other date already has the device's own day.
 */
export function calendarDayOf(date: Date): Date {
  const businessTime = utcToZonedTime(date, BUSINESS_TIME_ZONE);
  return businessTime.getTime() === startOfDay(businessTime).getTime() ? businessTime : date;
}

/** The business date of a calendar day of this device. */
export const businessDateOf = (day: Date): Date => zonedTimeToUtc(day, BUSINESS_TIME_ZONE);

/** "2021-03-05": the key of the day under which the open cycle's transactions are found. */
export const dayKeyOf = (date: Date): string => format(calendarDayOf(date), DATE_FORMAT_SHORT);
