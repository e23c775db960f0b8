import {put} from 'typed-redux-saga';
import {getCardAction} from '#/actions/requests';

/** Reads the card again after a change that moves its figures. */
export function* refreshCard() {
  yield* put(getCardAction());
}
