import {put, select} from 'typed-redux-saga';
import {getVantageScore, getZentLineIncreaseOffer, getZentPaymentStreak} from '#/actions/requests';
import {isZentOnSelector} from '#/selectors/zent';

/** Asks for all that the Zent programme shows, for members who take part. */
export function* fetchZentData() {
  if (!(yield* select(isZentOnSelector))) return;
  yield* put(getZentPaymentStreak());
  yield* put(getVantageScore());
  yield* put(getZentLineIncreaseOffer());
}
