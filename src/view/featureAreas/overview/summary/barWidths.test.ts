/*
 * Pins the arithmetic of the summary bar: how far its fills reach, their smallest widths, and
 * where the plan's marker and tooltip stand.
 */
import {getBarWidths, getMinimumWidths, getSpendingPlanWidth, getTooltipStyle} from './barWidths';

// An amount of 0 adds nothing to the widths and takes no step of 10 pixels, while a negative one
// gets 0 for both.
test.each([
  {amounts: [100, 300, 200], limit: 1000, widths: [10, 40, 60], minimums: [20, 30, 40]},
  {amounts: [0, 300, 200], limit: 1000, widths: [0, 30, 50], minimums: [0, 20, 30]},
  {amounts: [100, 300, -50], limit: 1000, widths: [10, 40, 0], minimums: [20, 30, 0]},
  {amounts: [0, 300, 200], limit: 0, widths: [0, 0, 0], minimums: [0, 20, 30]},
])('$amounts of $limit fill the bar up to $widths %', ({amounts, limit, minimums, widths}) => {
  expect(getBarWidths(amounts, limit)).toEqual(widths);
  expect(getMinimumWidths(amounts)).toEqual(minimums);
});

// The second plan would stand at 70 + 40 = 110 % and is held at 98.
test.each([
  {balanceWidth: 40, plan: 500, position: 90, style: 'RIGHT'},
  {balanceWidth: 40, plan: 700, position: 98, style: 'RIGHT'},
  {balanceWidth: 0, plan: 100, position: 10, style: 'LEFT'},
  {balanceWidth: 20, plan: 300, position: 50, style: 'CENTER'},
])('a plan of $plan stands at $position %', ({balanceWidth, plan, position, style}) => {
  expect(getSpendingPlanWidth(plan, 1000, balanceWidth)).toBe(position);
  expect(getTooltipStyle(position)).toBe(style);
});
