import {getNextValue, getSnapValue, shareOf} from './values';

const range = {maxValue: 1000, minValue: 0};

test.each([
  ['sticks to the end', 960, [], 1000],
  ['exactly 5 % away from the end it is free', 950, [], 950],
  ['sticks to the start', 30, [], 0],
  ['is whole elsewhere, halves up', 412.5, [], 413],
  ['sticks to a pivot in cents', 100, [123.45], 123.45],
  ['the first pivot wins over a nearer one', 510, [550, 510], 550],
  ['the end wins over a pivot', 985, [990], 1000],
  ['a pivot that is no number is passed over', 400, [Number.NaN], 400],
])('a point on the track: %s', (_, currentValue, pivotValues, expected) => {
  expect(getSnapValue({...range, currentValue, pivotValues})).toBe(expected);
});

test('a whole number beyond a broken maximum gives the maximum', () => {
  expect(getSnapValue({currentValue: 5.6, maxValue: 5.9, minValue: 1, pivotValues: []})).toBe(5.9);
});

test.each([
  ['to the next whole number', 35.5, 1, [], 36],
  ['to the one before', 35.5, -1, [], 35],
  ['stops at a pivot in between', 412, 1, [412.35], 412.35],
  ['gets away from a pivot', 412.35, 1, [412.35], 413],
  ['stops at the nearest of several, downwards', 100, -50, [60, 80], 80],
  ['ends at the end', 990, 100, [], 1000],
])('a step by key: %s', (_, currentValue, step, pivotValues, expected) => {
  expect(getNextValue({...range, currentValue, pivotValues, step})).toBe(expected);
});

test('values outside the range, or no numbers, still have a place on the track', () => {
  expect([5000, -3, Number.NaN].map(value => shareOf(value, range))).toEqual([1, 0, 0]);
  expect(shareOf(5, {maxValue: 0, minValue: 0})).toBe(0);
});
