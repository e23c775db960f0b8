import {getInitialAmount, getMax} from './planAmounts';

test.each([
  {charges: 400, credit: 1600, maximum: 2000},
  {charges: 412.1, credit: 1600.2, maximum: 2012.3},
  {charges: -20, credit: 1600, maximum: 1600},
  {charges: 0, credit: null, maximum: 0},
])('with $charges charged and $credit available, a plan can reach $maximum', ({charges, credit, maximum}) => {
  expect(getMax(charges, credit)).toBe(maximum);
});

test.each([
  {planned: 750, maximum: 2000, start: '750'},
  {planned: null, maximum: 1999, start: '999'},
  {planned: 0, maximum: 0, start: '0'},
])('a plan of $planned starts at $start', ({planned, maximum, start}) => {
  expect(getInitialAmount(planned, maximum)).toBe(start);
});
