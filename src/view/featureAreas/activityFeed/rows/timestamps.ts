/*
 * Words a date for a row, by time passed or by day; a missing date stays null.
 */
import {addDays} from 'date-fns/addDays';
import {format} from 'date-fns/format';
import {isSameDay} from 'date-fns/isSameDay';
import {subYears} from 'date-fns/subYears';
import {MONTH_DAY_FORMAT, MONTH_DAY_YEAR_FORMAT} from '#/constants/dateFormats';
import {getPreciseFormatDisplayText} from '#/services/elapsedTime';

/** "5m ago" for today, else "Mar 5", with the year once it is a year ago. */
export const getTimestamp = (date: Date | null, today: Date): string | null =>
  date && isSameDay(date, today) ? getPreciseFormatDisplayText(date) : getDayText(date, today);

export const getDayText = (date: Date | null, today: Date): string | null =>
  date && format(date, isAtLeastOneYearAgo(date, today) ? MONTH_DAY_YEAR_FORMAT : MONTH_DAY_FORMAT);

/**
 * The limit is a year ago plus one day. For 15 June 2024 it is 16 June 2023, so last year's 15
 * June gets its year and cannot be taken for today.
 */
const isAtLeastOneYearAgo = (date: Date, today: Date) => date < addDays(subYears(today, 1), 1);
