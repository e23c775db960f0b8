import {call, put} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {getCardAction} from '#/actions/requests';
import {getCard} from '#/api/card';

/** Reads the card again after a change that moves its figures. */
export function* refreshCard() {
  yield* put(getCardAction());
}

/**
 * The same after a change that failed: it may have been made all the same, and only its answer got lost. The page goes
 * on showing what it has.
 */
export function* checkCard() {
  try {
    const payload = yield* call(getCard);
    yield* put({type: actionTypes.GET_CARD_SUCCEEDED, payload});
  } catch {
    // The member has been told of the first failure.
  }
}
