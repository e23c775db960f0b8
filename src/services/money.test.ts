/*
 * Checks how dollars become cents, typed text an amount and numbers a display text.
 */
import {formatDollarsDisplay} from './format';
import {dollarsToCents, normalizeTypedAmount} from './money';

// 1.005 times 100 falls just below 100.5; shifting the written form gives exactly 100.5, which
// rounds to 101.
test.each([
  [70.1 + 30.1, 10020],
  [28 + 31.77, 5977],
  [19.99, 1999],
  [1.005, 101],
  [1086.1899999999998, 108619],
  [-8.29, -829],
  [1e-7, 0],
])('%d dollars are %d cents', (dollars, cents) => {
  expect(dollarsToCents(dollars)).toBe(cents);
});

// 1.005 is stored slightly below its half, so toFixed gives 1.00, while 0.125 is exact and goes
// up.
test.each([
  ['$1,00.5', '100.50'],
  ['12.', '12'],
  ['007', '007'],
  ['-5', '5'],
  ['letters', ''],
  ['.', '0'],
  ['.5', '0.50'],
  ['1.2.3', '1.20'],
  ['1.005', '1.00'],
  ['0.125', '0.13'],
  [null, ''],
])('reads the typed amount %p as %p', (typed, amount) => {
  expect(normalizeTypedAmount(typed)).toBe(amount);
});

test.each([
  [0, '$0.00'],
  [1, '$1.00'],
  [-0.001, '$0.00'],
  [-1234.5, '-$1,234.50'],
  [1234567.899, '$1,234,567.90'],
])('shows %d as %s', (dollars, text) => {
  expect(formatDollarsDisplay(dollars)).toBe(text);
});
