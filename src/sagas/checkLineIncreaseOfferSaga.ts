import {call, race, take} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {getZentLineIncreaseOffer} from '#/actions/requests';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';
import {checkCard} from './refreshCardSaga';

/**
 * Reads the offer again when the member's decision seems to have failed: it may have arrived all the same, or the offer
 * has lapsed meanwhile. Another attempt overtakes the reading, whose answer would be older.
 */
export function* checkLineIncreaseOffer() {
  yield* race([
    call(doSimpleHttpCallSaga, getZentLineIncreaseOffer()),
    take(actionTypes.UPDATE_ZENT_LINE_INCREASE_OFFER_STATUS),
  ]);
  yield* call(checkCard);
}
