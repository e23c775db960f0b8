import {
  amountOf,
  containValueBetweenMaximumAndMinimum,
  getMaxLengthForValue,
  preserveTwoDecimalDigits,
  shortTextOf,
  takeTypedText,
} from './amountText';

test.each<[typed: string, text: string, amount: number]>([
  ['', '', 0],
  ['12.', '12.', 12],
  ['.5', '.5', 0.5],
  ['0.07', '0.07', 0.07],
  ['1234567.89', '1234567.89', 1234567.89],
  ['12.345', '12.34', 12.34],
  ['123456789', '12345678', 12345678],
  // None of these is an amount, whatever a number may look like elsewhere.
  ...['.', '-5', '1e5', '1,5', '1.2.3', 'Infinity', '0x10', ' 7'].map((text): [string, string, number] => [
    text,
    '40',
    40,
  ]),
])('typing "%s" leaves "%s"', (typed, text, amount) => {
  expect(takeTypedText(typed, '40')).toBe(text);
  expect(amountOf(text)).toBe(amount);
});

test.each([
  ['', 8],
  ['1234', 8],
  ['12.3', 5],
  ['.5', 3],
])('"%s" has room for %d characters', (text, length) => expect(getMaxLengthForValue(text)).toBe(length));

test.each([
  ['12.', '12'],
  ['0.5', '1'],
  ['', '1'],
  ['5000', '1086.19'],
  ['1086.19', '1086.19'],
])('leaving the field with "%s" makes it "%s"', (value, text) => {
  expect(containValueBetweenMaximumAndMinimum({maximum: 1086.1899999999998, minimum: 1, value})).toBe(text);
});

test('a minimum above the maximum wins, and without limits a cent is the least', () => {
  expect(containValueBetweenMaximumAndMinimum({maximum: 0.2, minimum: 1, value: '7'})).toBe('1');
  expect(containValueBetweenMaximumAndMinimum({maximum: null, minimum: null, value: '0'})).toBe('0.01');
});

test('amounts become text in whole cents', () => {
  expect([35.5, 12, 1086.1899999999998, 1.005].map(preserveTwoDecimalDigits)).toEqual([
    '35.50',
    '12',
    '1086.19',
    '1.01',
  ]);
  expect(shortTextOf(35.5)).toBe('35.5');
});
