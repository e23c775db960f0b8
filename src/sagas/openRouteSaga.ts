import {call, put, select} from 'typed-redux-saga';
import {setReferrerLocation, setRoute} from '#/actions/creators';
import {nonAuthedPaths, routerPaths} from '#/constants/routerPaths';
import type {LocationModifierData} from '#/reducers/root/router';
import {operationRequiresMfaAuthSelector} from '#/selectors/operations';
import {routerLocationSelector} from '#/selectors/router';
import {hasSessionSelector} from '#/selectors/user';
import {getAuthTokenIfValid} from '#/services/authToken';
import {withoutQuery} from '#/services/urls';
import {closeSheets} from './closeSheets';

/** A phone that starts still holds a token, but ends that session. */
function* hasSessionSaga() {
  const token = yield* call(getAuthTokenIfValid);
  return (yield* select(hasSessionSelector)) && Boolean(token);
}

/** While the back-end still waits for a code, signed-in pages would stay empty. */
function* mayOpenSaga(path: string) {
  if (nonAuthedPaths.includes(path)) return true;
  const isCodeMissing = yield* select(operationRequiresMfaAuthSelector);
  return (path === routerPaths.mfa || !isCodeMissing) && (yield* call(hasSessionSaga));
}

/**
 * Opens a path that was asked for from outside, above which no sheet of the last page stays. A signed-in page waits for
 * the sign-in. Answers whether it opened.
 */
export function* openRouteSaga(path: string, modifiers?: LocationModifierData) {
  const mayOpen = yield* call(mayOpenSaga, path);
  const isShown = path === withoutQuery(yield* select(routerLocationSelector)) && !modifiers;
  if (mayOpen && !isShown) yield* call(closeSheets);
  yield* put(mayOpen ? setRoute(path, modifiers) : setReferrerLocation(path));
  return mayOpen;
}
