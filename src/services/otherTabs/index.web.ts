import {getUuidFromAuthToken, STORAGE_KEY} from '../authToken';

/**
 * All tabs of a browser share one session. When another tab ends it, or signs in somebody else, this page starts
 * anew: it would otherwise go on showing one member's money and send its calls for another.
 */
export function followOtherTabs(restart = restartAtOnce): void {
  addEventListener('storage', ({key, oldValue, newValue}) => {
    const memberHere = getUuidFromAuthToken(oldValue);
    if (key === STORAGE_KEY && memberHere && memberHere !== getUuidFromAuthToken(newValue)) restart();
  });
}

/** Not even money that is under way may have the browser ask first. */
function restartAtOnce() {
  addEventListener('beforeunload', event => event.stopImmediatePropagation(), {capture: true});
  location.reload();
}
