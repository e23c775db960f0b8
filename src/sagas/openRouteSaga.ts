import {call, put, select} from 'typed-redux-saga';
import {setReferrerLocation, setRoute} from '#/actions/creators';
import {nonAuthedPaths} from '#/constants/routerPaths';
import type {LocationModifierData} from '#/reducers/root/router';
import {hasSessionSelector} from '#/selectors/user';
import {getAuthTokenIfValid} from '#/services/authToken';

/** Whether the member may see signed-in pages. A phone that starts still holds a token, but ends that session. */
export function* hasSessionSaga() {
  const token = yield* call(getAuthTokenIfValid);
  return (yield* select(hasSessionSelector)) && Boolean(token);
}

/** Opens a path that was asked for from outside. A signed-in page waits for the sign-in. Answers whether it opened. */
export function* openRouteSaga(path: string, modifiers?: LocationModifierData) {
  const mayOpen = nonAuthedPaths.includes(path) || (yield* call(hasSessionSaga));
  yield* put(mayOpen ? setRoute(path, modifiers) : setReferrerLocation(path));
  return mayOpen;
}
