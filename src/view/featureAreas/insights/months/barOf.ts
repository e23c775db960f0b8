import {format} from 'date-fns/format';
import {ABBREVIATED_MONTH_FORMAT} from '#/constants/dateFormats';
import {copy} from '#/copy/copy';
import {formatDollarsDisplay} from '#/services/format';
import type {BarChartDatum} from '#/view/components/pictures/BarChart';

/** What was spent in one month. Those who can't see the chart are told the month, its year and the amount. */
export const barOf = (date: Date, value: number, dateSelected: Date): BarChartDatum => ({
  date,
  description: copy.insights.monthlySpend(format(date, 'MMMM yyyy'), formatDollarsDisplay(value)),
  highlight: date.getTime() === dateSelected.getTime(),
  label: format(date, ABBREVIATED_MONTH_FORMAT),
  value,
});
