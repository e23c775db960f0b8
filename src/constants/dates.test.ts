/*
 * Checks that renewing within a day keeps the same Date object and calls no listener, while a new
 * day replaces it and calls the listener once.
 */
import {getToday, onTodayRenewed, renewToday} from './dates';

test('today moves on when the day has changed, and only then', () => {
  jest.useFakeTimers();
  const listener = jest.fn();
  const ignore = onTodayRenewed(listener);
  const firstDay = getToday();

  renewToday();
  expect(getToday()).toBe(firstDay);
  expect(listener).not.toHaveBeenCalled();

  const nextDay = new Date(firstDay);
  nextDay.setDate(firstDay.getDate() + 1);
  // One minute past midnight, so the expected start of day differs from the clock.
  jest.setSystemTime(nextDay.getTime() + 60_000);
  renewToday();
  expect(getToday()).toEqual(nextDay);
  expect(listener).toHaveBeenCalledTimes(1);
  ignore();
});
