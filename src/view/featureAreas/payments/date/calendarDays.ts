import {addDays} from 'date-fns/addDays';
import {endOfWeek} from 'date-fns/endOfWeek';
import {isSameDay} from 'date-fns/isSameDay';
import {isSameMonth} from 'date-fns/isSameMonth';
import {max} from 'date-fns/max';
import {startOfDay} from 'date-fns/startOfDay';
import {startOfWeek} from 'date-fns/startOfWeek';
import {chunk} from 'es-toolkit/array';
import {BUSINESS_TIME_ZONE} from '#/constants/dateFormats';
import {utcToZonedTime} from '#/constants/timeZones';

export interface DateRange {
  minimumDate: Date;
  /** Its whole day counts. */
  maximumDate: Date;
}

/** The back-end means the day that it is in its own time zone, whatever day that moment is on this device. */
export const lastPaymentDay = (maxPaymentDate: Date): Date =>
  utcToZonedTime(maxPaymentDate, BUSINESS_TIME_ZONE);

/** The weeks from that of the earliest to that of the latest date; the first one even when the latest date is gone. */
export function getDatesToDisplay({maximumDate, minimumDate}: DateRange): Date[][] {
  const end = endOfWeek(max([minimumDate, maximumDate]));
  const days: Date[] = [];
  for (let day = startOfWeek(minimumDate); day < end; day = addDays(day, 1)) days.push(day);
  return chunk(days, 7);
}

export const isDayOutsideRange = (day: Date, {maximumDate, minimumDate}: DateRange): boolean =>
  day < startOfDay(minimumDate) || day > maximumDate;

/** Days that can't be chosen keep their number in the first month only, under whose name they stand. */
export const hasNumber = (day: Date, range: DateRange): boolean =>
  !isDayOutsideRange(day, range) || isSameMonth(day, range.minimumDate);

interface DueDateTest {
  dueDate: Date | null;
  isOverdue: boolean;
  minimumDate: Date;
}

/** No payment can be in time any more. */
export const isDueDateMissed = ({dueDate, isOverdue, minimumDate}: DueDateTest): boolean =>
  isOverdue && dueDate !== null && minimumDate > dueDate && !isSameDay(minimumDate, dueDate);
