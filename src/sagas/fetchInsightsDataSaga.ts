import {put, select} from 'typed-redux-saga';
import {getInsights} from '#/actions/requests';
import {dateSelectedSelector, timeBasedSelector} from '#/selectors/insights';

/** Asks for the selected month's spending, with the monthly totals when that month's is not among them. */
export function* fetchInsightsData() {
  const dateSelected = yield* select(dateSelectedSelector);
  const {summaries} = yield* select(timeBasedSelector);
  yield* put(
    getInsights({
      month: dateSelected.getMonth() + 1,
      year: dateSelected.getFullYear(),
      getSummaries: !summaries.some(({date}) => date.getTime() === dateSelected.getTime()),
    }),
  );
}
