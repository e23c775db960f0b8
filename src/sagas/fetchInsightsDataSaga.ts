import {isSameMonth} from 'date-fns/isSameMonth';
import {put, select} from 'typed-redux-saga';
import {readTwice} from '#/actions/operationSchema';
import {getInsights} from '#/actions/requests';
import {getToday} from '#/constants/dates';
import {dateSelectedSelector, timeBasedSelector} from '#/selectors/insights';

/**
 * Asks for the selected month's spending. The monthly totals come along unless that month's is held for good; the
 * current one grows, and would no longer fit what was spent at each merchant.
 */
export function* fetchInsightsData() {
  const dateSelected = yield* select(dateSelectedSelector);
  const {summaries} = yield* select(timeBasedSelector);
  const isHeld = summaries.some(({date}) => date.getTime() === dateSelected.getTime());
  yield* put(
    readTwice(
      getInsights({
        month: dateSelected.getMonth() + 1,
        year: dateSelected.getFullYear(),
        getSummaries: !isHeld || isSameMonth(dateSelected, getToday()),
      }),
    ),
  );
}
