import {parse} from 'date-fns/parse';
import {DATE_FORMAT_YEAR_MONTH} from '#/constants/dateFormats';
import type {InsightsMonthDetails} from '#/reducers/root/insights';
import type {BarChartDatum} from '#/view/components/pictures/BarChart';
import {barOf} from '../months/barOf';
import {monthsFrom} from '../months/monthsFrom';

/** The months around the given one: up to four later ones, and seven in all. Only those that the answer holds. */
export function transformDataForBarChart(
  insightsDetails: Readonly<Record<string, InsightsMonthDetails>>,
  month: Date,
  today: Date,
): BarChartDatum[] {
  const last = new Date(Math.min(monthsFrom(month, 4).getTime(), monthsFrom(today, 0).getTime()));
  const first = monthsFrom(last, -6);
  return Object.entries(insightsDetails)
    .map(([key, {monthlyTotal = 0}]) =>
      barOf(parse(key, DATE_FORMAT_YEAR_MONTH, new Date(0)), monthlyTotal, month),
    )
    .filter(({date}) => date >= first && date <= last);
}
