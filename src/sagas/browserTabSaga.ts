import {call, put} from 'typed-redux-saga';
import {browserTabClosed} from '#/actions/creators';
import type {AppAction} from '#/actions/types';
import {browserTab} from '#/services/browserTab';
import {logError} from '#/services/logger';
import {isWebAddress} from '#/services/urls';

/** Opens a web page over the application. Addresses also come from links that anybody can write. */
export function* openBrowserTabSaga({payload: address}: AppAction) {
  if (!address) return;
  if (!isWebAddress(address)) {
    logError('Only web pages open in the browser tab');
    return;
  }
  try {
    yield* call(browserTab.open, address);
  } catch (error) {
    logError(error, 'WebBrowser throw an exception');
  }
  yield* put(browserTabClosed());
}
