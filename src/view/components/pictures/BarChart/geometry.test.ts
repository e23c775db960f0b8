/*
 * Checks the axis position and the bar heights, including negative, empty and unreadable values.
 */
import {getBarHeight, getPositions} from './geometry';

const positionsOf = (...values: number[]) => getPositions(values.map(value => ({value})));

// 60 and -40 span 100, of which 1 - 60 / 100 = 0.4 lies below zero.
test.each([
  [[10, 20, 40], {basis: 0, range: 40}],
  [[60, -40], {basis: 0.4, range: 100}],
  [[-10, -40], {basis: 1, range: 40}],
  [[0, 0], {basis: 0, range: 0}],
  [[20, Number.NaN], {basis: 0, range: 20}],
])('%j stand on the axis, with room under it for what is negative', (values, expected) => {
  expect(positionsOf(...values)).toEqual(expected);
});

// 10 of 40 fills a quarter of the track; 240 of 100 is cut off at its top.
test.each([
  [40, 10, 25],
  [100, -40, 40],
  [100, 240, 100],
  [0, 0, 0],
  [100, Number.NaN, 0],
])('in a range of %d a value of %d is drawn %d px high', (range, value, height) => {
  expect(getBarHeight(range, value)).toBe(height);
});
