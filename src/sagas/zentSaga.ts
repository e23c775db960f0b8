import {put, select, takeEvery} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {getVantageScore, getZentLineIncreaseOffer, getZentPaymentStreak} from '#/actions/creators';
import {isZentOnSelector} from '#/selectors/zent';

/** Keeps the Zent programme's data fresh: a scheduled payment moves the streak at once. */
export function* zentSaga() {
  yield* takeEvery(actionTypes.GET_FEATURE_FLAGS_SUCCEEDED, fetchZentData);
  yield* takeEvery(actionTypes.SCHEDULE_PAYMENT_SUCCEEDED, fetchZentData);
}

export function* fetchZentData() {
  if (!(yield* select(isZentOnSelector))) return;
  yield* put(getZentPaymentStreak());
  yield* put(getVantageScore());
  yield* put(getZentLineIncreaseOffer());
}
