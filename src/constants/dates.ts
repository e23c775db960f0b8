import {addDays} from 'date-fns/addDays';
import {addHours} from 'date-fns/addHours';
import {addMinutes} from 'date-fns/addMinutes';
import {addMonths} from 'date-fns/addMonths';
import {addWeeks} from 'date-fns/addWeeks';
import {addYears} from 'date-fns/addYears';
import {endOfDay} from 'date-fns/endOfDay';
import {endOfMonth} from 'date-fns/endOfMonth';
import {format} from 'date-fns/format';
import {isSameDay} from 'date-fns/isSameDay';
import {startOfDay} from 'date-fns/startOfDay';
import {startOfMonth} from 'date-fns/startOfMonth';
import {BUSINESS_TIME_ZONE, DATE_FORMAT_ISO, DATE_FORMAT_SHORT} from './dateFormats';
import {utcToZonedTime, zonedTimeToUtc} from './timeZones';

export {utcToZonedTime, zonedTimeToUtc};

type DateInput = Date | number | string;

const formatAliases: Record<string, string | undefined> = {ISO: DATE_FORMAT_ISO, short: DATE_FORMAT_SHORT};

export function throwErrorIfDateIsInvalid(date: Date): void {
  if (Number.isNaN(date.getTime())) {
    throw new RangeError('Invalid date');
  }
}

/**
 * A date that is calculated with: each operation gives a new value. Days and months are those of the device;
 * who wants the business day converts first. A text without a time, "2021-03-05", is midnight UTC.
 */
export class RelativeDate extends Date {
  constructor(value?: DateInput | null) {
    super(value ?? Date.now());
    throwErrorIfDateIsInvalid(this);
  }

  get add() {
    return this.movedBy(1);
  }

  get sub() {
    return this.movedBy(-1);
  }

  get startOf() {
    return {
      day: () => new RelativeDate(startOfDay(this)),
      month: () => new RelativeDate(startOfMonth(this)),
    };
  }

  get endOf() {
    return {
      day: () => new RelativeDate(endOfDay(this)),
      month: () => new RelativeDate(endOfMonth(this)),
    };
  }

  /** Writes the date by a pattern, or by one of the names "ISO" and "short". */
  format(pattern: string): string {
    return format(this, formatAliases[pattern] ?? pattern);
  }

  isSameDayAs(other: DateInput): boolean {
    return isSameDay(this, new RelativeDate(other));
  }

  isBefore(other: DateInput): boolean {
    return this.getTime() < new RelativeDate(other).getTime();
  }

  isAfter(other: DateInput): boolean {
    return this.getTime() > new RelativeDate(other).getTime();
  }

  isSameDayOrBefore(other: DateInput): boolean {
    return this.isSameDayAs(other) || this.isBefore(other);
  }

  isSameDayOrAfter(other: DateInput): boolean {
    return this.isSameDayAs(other) || this.isAfter(other);
  }

  isWithinInterval({start, end}: {start: Date | number; end: Date | number}): boolean {
    return Number(start) <= this.getTime() && this.getTime() <= Number(end);
  }

  utcToZonedTime(timeZone: string): RelativeDate {
    return new RelativeDate(utcToZonedTime(this, timeZone));
  }

  utcToBusinessTz(): RelativeDate {
    return this.utcToZonedTime(BUSINESS_TIME_ZONE);
  }

  zonedTimeToUtc(timeZone: string): RelativeDate {
    return new RelativeDate(zonedTimeToUtc(this, timeZone));
  }

  businessTzToUtc(): RelativeDate {
    return this.zonedTimeToUtc(BUSINESS_TIME_ZONE);
  }

  private movedBy(direction: 1 | -1) {
    const by = (move: (date: Date, count: number) => Date) => (count: number) =>
      new RelativeDate(move(this, direction * count));
    return {
      days: by(addDays),
      hours: by(addHours),
      minutes: by(addMinutes),
      months: by(addMonths),
      weeks: by(addWeeks),
      years: by(addYears),
    };
  }
}

interface PaymentCycleTest {
  dueDate?: DateInput | null;
  statementDate?: DateInput | null;
  testDate?: DateInput | null;
}

/**
 * Whether a date falls into the payment cycle, from the day of the statement to the due day, both included.
 * Business dates are converted before they come here.
 */
export function isDateInPaymentCycle({dueDate, statementDate, testDate}: PaymentCycleTest): boolean {
  if (dueDate == null || statementDate == null || testDate == null) {
    return false;
  }
  return new RelativeDate(testDate).isWithinInterval({
    start: new RelativeDate(statementDate).startOf.day(),
    end: new RelativeDate(dueDate).endOf.day(),
  });
}

export const now = (): Date => new Date();

/** The day on which the program was loaded. It never moves on; the sample members are built around it. */
export const relativeStartOfToday = new RelativeDate().startOf.day();

/**
 * The start of the device's current day, renewed by `renewToday`. Read it where it is used, never into a
 * constant. A memoised selector takes `getToday` as an input, and a component reads `useToday`: both would
 * otherwise keep results of an earlier day.
 */
export let todayAtLoad: Date = startOfDay(now());

export const getToday = (): Date => todayAtLoad;

const todayListeners = new Set<() => void>();

/** Calls the listener after each change of the day; the result ends that. */
export function onTodayRenewed(listener: () => void): () => void {
  todayListeners.add(listener);
  return () => todayListeners.delete(listener);
}

/** Takes today anew: at a sign-in, and when the application comes back to the foreground. */
export function renewToday(): void {
  const today = startOfDay(now());
  if (today.getTime() === todayAtLoad.getTime()) {
    return;
  }
  todayAtLoad = today;
  for (const listener of todayListeners) {
    listener();
  }
}
