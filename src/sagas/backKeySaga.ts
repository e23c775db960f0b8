import {BackHandler} from 'react-native';
import {buffers, eventChannel} from 'redux-saga';
import {put, select, takeEvery} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {setRoute} from '#/actions/creators';
import {nonAuthedPaths, routerPaths} from '#/constants/routerPaths';
import {routerLocationSelector} from '#/selectors/router';

/** Lets the hardware key of Android phones step back through the visited routes. */
export function* watchBackKey() {
  let visited: readonly string[] = [];
  yield* takeEvery(actionTypes.SET_ROUTE, function* remember() {
    visited = getUpdatedVisitedRoutes(yield* select(routerLocationSelector), visited);
  });
  // The platform asks the newest listener first, so sheets and screens may keep the key to themselves.
  const steps = eventChannel<{to: string}>(step => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      const to = getBackTarget(visited);
      if (to !== null) step({to});
      return to !== null;
    });
    return () => subscription.remove();
  }, buffers.expanding());
  yield* takeEvery(steps, function* stepBack({to}) {
    yield* put(setRoute(to));
  });
}

const MOST_REMEMBERED = 50;
/** Nobody returns from the signed-in pages to the code, to the set-up, or to a notice that they have dismissed. */
const DONE_FOR_GOOD = [
  routerPaths.mfa,
  routerPaths.onboarding,
  routerPaths.memberRepricing,
  routerPaths.settlementOffers,
];

/**
 * The visited routes, oldest first, after a move to a location. A move to the one before the last is a step back, unless
 * Home opens the dismissed offer again. One to the page that shows anyway, as by its tab, is none.
 */
export function getUpdatedVisitedRoutes(location: string, visited: readonly string[]): readonly string[] {
  const isOpenedAgain = location === routerPaths.settlementOffers && visited.at(-1) === routerPaths.overview;
  if (location === visited.at(-2) && !isOpenedAgain) return visited.slice(0, -1);
  if (location === visited.at(-1)) return visited;
  return [...visited.slice(-MOST_REMEMBERED), location];
}

/** Where the key leads; null leaves it to the platform, which closes the application. */
export function getBackTarget(visited: readonly string[]): string | null {
  const [target, current] = [visited.at(-2), visited.at(-1)];
  if (target === undefined || current === undefined) return null;
  const crossesSignIn = nonAuthedPaths.includes(target) !== nonAuthedPaths.includes(current);
  const isDone = DONE_FOR_GOOD.includes(target) && current.startsWith(routerPaths.overview);
  return crossesSignIn || isDone ? null : target;
}
