/*
 * Follows three notices through the queue under fake timers, where sheets opening and closing
 * decide when the next gets its turn.
 */
import {noteOpenSheet, whenNoSheetIsOpen} from './openSheets';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Runs out the module's pending timer, as its state outlives a test.
  jest.runAllTimers();
  jest.useRealTimers();
});

test('one notice at a time gets its turn, and none while a sheet is open or hands over to the next', () => {
  const notices: string[] = [];
  const closeFirst = noteOpenSheet();
  whenNoSheetIsOpen(() => notices.push('payment'));
  const forget = whenNoSheetIsOpen(() => notices.push('identity'));
  whenNoSheetIsOpen(() => notices.push('income'));
  jest.advanceTimersByTime(10_000);
  closeFirst();
  // Shorter than the 400 ms hand-over, so the second sheet is up before the timer fires.
  jest.advanceTimersByTime(100);
  const closeSecond = noteOpenSheet();
  jest.advanceTimersByTime(10_000);
  expect(notices).toEqual([]);

  closeSecond();
  jest.advanceTimersByTime(1000);
  expect(notices).toEqual(['payment']);
  const closeNotice = noteOpenSheet();
  forget();
  jest.advanceTimersByTime(10_000);
  expect(notices).toEqual(['payment']);
  closeNotice();
  jest.advanceTimersByTime(1000);
  expect(notices).toEqual(['payment', 'income']);
});
