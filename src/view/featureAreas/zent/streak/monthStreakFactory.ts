/*
 * Builds rows of six months for stories and tests. A shape lists overrides by position, and months
 * past the end of its list keep the factory's defaults and whatever the caller may change.
 */
import {RecordFactory} from '#/mocks/recordFactory';
import type {MonthStreakDisplayItem} from './monthStreak';

/** One month as the row of months draws it. */
export const monthStreakItemFactory = new RecordFactory<MonthStreakDisplayItem>(() => ({
  icon: 'ic_circle_check_knockout',
  iconColor: 'lighterGrayDF',
  isCurrent: false,
  month: 'Jan',
}));

type MonthOverrides = Partial<MonthStreakDisplayItem>;

/** Six months from January on. What a shape says of a month comes before what its caller says. */
const shapeOf =
  (months: readonly MonthOverrides[], {isForFirstMonthOnly = false} = {}) =>
  (overrides: MonthOverrides = {}) =>
    [undefined, 'Feb', 'Mar', 'Apr', 'May', 'Jun'].map((month, index) =>
      monthStreakItemFactory.build({
        ...((index === 0 || !isForFirstMonthOnly) && overrides),
        ...(month && {month}),
        ...months[index],
      }),
    );

const current = {isCurrent: true};
/**
 * The const assertion keeps 'green' a literal type; without it the field would widen to string.
 */
const paid = {iconColor: 'green'} as const;
const clock = {icon: 'ic_circle_clock-1'} as const;
const missed = {icon: 'ic_circle_x_knockout', iconColor: 'darkGray'} as const;

/**
 * In the two shapes marked isForFirstMonthOnly the caller's overrides reach January alone.
 * January's name is the one a caller can change, except in withSecondMonthAsCurrent, which sets it
 * itself.
 */
export const sixMonthStreakFactory = {
  buildStreak: {
    withAllMonthsPaid: shapeOf([paid, paid, paid, paid, paid, {...paid, ...current}]),
    withAllMonthsPaidLastScheduled: shapeOf([paid, paid, paid, paid, paid, {...paid, ...clock, ...current}]),
    withFirstMonthAsCurrent: shapeOf([current], {isForFirstMonthOnly: true}),
    withFirstTwoMonthsPaid: shapeOf([paid, {...paid, ...current}]),
    withMissedFirstMonth: shapeOf([{...missed, ...current}], {isForFirstMonthOnly: true}),
    withOnePaidOneOffTrack: shapeOf([paid, {...clock, ...current, iconColor: 'richYellow'}]),
    withSecondMonthAsCurrent: shapeOf([{month: 'Jan'}, current]),
  },
};
