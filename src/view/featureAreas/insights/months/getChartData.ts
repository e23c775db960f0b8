import {sortBy} from 'es-toolkit/array';
import type {InsightsSummary} from '#/reducers/root/insights';
import type {BarChartDatum} from '#/view/components/pictures/BarChart';
import {barOf} from './barOf';

const MOST_BARS = 7;

/**
 * The bars beside that of the selected month: it and what follows, moved back as far as there is nothing later. None
 * while that month's total has not come.
 */
export function getChartData(summaries: readonly InsightsSummary[], dateSelected: Date): BarChartDatum[] {
  const months = sortBy(summaries, [({date}) => date.getTime()]);
  const selected = months.findIndex(({date}) => date.getTime() === dateSelected.getTime());
  if (selected < 0) return [];
  const start = Math.max(0, Math.min(selected, months.length - MOST_BARS));
  return months.slice(start, start + MOST_BARS).map(({amount, date}) => barOf(date, amount, dateSelected));
}
