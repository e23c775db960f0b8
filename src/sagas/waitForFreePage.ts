import {call, select, take} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {routerPaths} from '#/constants/routerPaths';
import {routerLocationSelector} from '#/selectors/router';
import {whenNoSheetIsOpen} from '#/services/openSheets';

/**
 * Holds a notice that comes by itself: the member may be signing in still, at a notice of a whole page, in the wizard,
 * at a payment, or in another sheet, whose typed text would be lost.
 */
export function* waitForFreePage() {
  while (!isFree(yield* select(routerLocationSelector))) {
    yield* take(actionTypes.SET_ROUTE);
  }
  yield* call(waitForTurn);
}

const isFree = (location: string) =>
  location.startsWith(routerPaths.overview) && !location.startsWith(routerPaths.payments);

function* waitForTurn() {
  let forget: (() => void) | undefined;
  try {
    yield* call(
      () =>
        new Promise<void>(resolve => {
          forget = whenNoSheetIsOpen(resolve);
        }),
    );
  } finally {
    forget?.();
  }
}
