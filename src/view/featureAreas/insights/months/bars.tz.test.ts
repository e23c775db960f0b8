import {format} from 'date-fns/format';
import {transformDataForBarChart} from '../details/transformDataForBarChart';
import {getChartData} from './getChartData';
import {monthsFrom} from './monthsFrom';

const november = new Date(2025, 10);
const namesOf = (bars: ReturnType<typeof getChartData>) =>
  bars.map(({highlight, label}) => (highlight ? `(${label})` : label)).join(' ');

describe('the chart of the page', () => {
  /** Newest first, as they come. */
  const summaries = (count: number) =>
    Array.from({length: count}, (_, ago) => ({amount: ago, date: monthsFrom(november, -ago)}));

  test.each([
    {held: 15, ago: 0, bars: 'May Jun Jul Aug Sep Oct (Nov)'},
    {held: 15, ago: 3, bars: 'May Jun Jul (Aug) Sep Oct Nov'},
    {held: 15, ago: 10, bars: '(Jan) Feb Mar Apr May Jun Jul'},
    {held: 5, ago: 4, bars: '(Jul) Aug Sep Oct Nov'},
    {held: 5, ago: 5, bars: ''},
  ])('shows "$bars" with $held months held, $ago months ago', ({ago, bars, held}) => {
    expect(namesOf(getChartData(summaries(held), monthsFrom(november, -ago)))).toBe(bars);
  });

  test('tells those who cannot see it the month, its year and the amount', () => {
    const [bar] = getChartData([{amount: 1080.5, date: november}], november);
    expect(bar?.description).toBe('November 2025: $1,080.50');
  });
});

describe('the chart of a merchant', () => {
  const details = Object.fromEntries(
    Array.from({length: 14}, (_, index) => [
      format(monthsFrom(november, index - 13), 'yyyy-MM'),
      {monthlyTotal: index, transactions: []},
    ]),
  );
  const firstMoment = november;
  const lastMoment = new Date(2025, 10, 30, 23, 59);

  test.each([
    {ago: 0, bars: 'May Jun Jul Aug Sep Oct (Nov)'},
    {ago: 3, bars: 'May Jun Jul (Aug) Sep Oct Nov'},
    {ago: 10, bars: 'Nov Dec (Jan) Feb Mar Apr May'},
    {ago: 13, bars: '(Oct) Nov Dec Jan Feb'},
  ])('shows "$bars" $ago months ago, on the first and on the last day of a month', ({ago, bars}) => {
    for (const today of [firstMoment, lastMoment]) {
      expect(namesOf(transformDataForBarChart(details, monthsFrom(november, -ago), today))).toBe(bars);
    }
  });
});
