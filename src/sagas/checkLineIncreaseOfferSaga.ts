import {call} from 'typed-redux-saga';
import {getZentLineIncreaseOffer} from '#/actions/requests';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';
import {readQuietly} from './readQuietly';

/**
 * Reads the offer again when the member's decision seems to have failed: it may have arrived all the same, or the offer
 * has lapsed meanwhile.
 */
export function* checkLineIncreaseOffer() {
  yield* call(doSimpleHttpCallSaga, getZentLineIncreaseOffer());
  yield* readQuietly('card');
}
