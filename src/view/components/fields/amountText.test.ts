import {
  amountOf,
  containValueBetweenMaximumAndMinimum,
  hasAllDigits,
  preserveTwoDecimalDigits,
  takeTypedText,
  withoutCommas,
} from './amountText';

test.each<[typed: string, text: string, amount: number]>([
  ['', '', 0],
  ['12.', '12.', 12],
  ['.', '.', 0],
  ['.5', '.5', 0.5],
  ['0.07', '0.07', 0.07],
  ['1234567.89', '1234567.89', 1234567.89],
  ['12.345', '12.34', 12.34],
  ['123456789', '12345678', 12345678],
  // None of these is an amount, whatever a number may look like elsewhere.
  ...['-5', '1e5', '1,5', '1.2.3', 'Infinity', '0x10', ' 7'].map((text): [string, string, number] => [
    text,
    '40',
    40,
  ]),
])('typing "%s" leaves "%s"', (typed, text, amount) => {
  expect(takeTypedText(typed, '40')).toBe(text);
  expect(amountOf(text)).toBe(amount);
});

test.each([
  ['', false],
  ['803.12|', true],
  ['|803.12', false],
  ['803|.12', false],
  ['803.|1', false],
  ['12345678|', true],
  ['1,234,567|', false],
  // The comma may turn out to group thousands.
  ['5,75|', false],
])('at the caret of "%s" all digits are there: %s', (text, isFull) => {
  expect(hasAllDigits(text.replace('|', ''), text.indexOf('|'))).toBe(isFull);
});

test.each([
  ['5,75', '5.75'],
  ['5,', '5.'],
  [',5', '.5'],
  ['1,200', '1200'],
  ['1,200.50', '1200.50'],
  ['1,200,50', '1200.50'],
  ['1,234,567', '1234567'],
])('"%s" is read as %s', (typed, amount) => expect(withoutCommas(typed)).toBe(amount));

test.each([
  ['12.', '12'],
  ['45.5', '45.50'],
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
});
