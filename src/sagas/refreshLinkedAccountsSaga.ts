import {put} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {checkAccountsForDepository, fetchAccounts, updateConnections} from '#/actions/requests';
import type {AppAction} from '#/actions/types';

/** Other banks mean other accounts. */
export function* refreshLinkedAccountsSaga({payload, type}: AppAction) {
  const isBankKnown = type !== actionTypes.POST_CONNECTION_SUCCEEDED || payload?.connection;
  if (!isBankKnown) {
    // The list of banks comes back here, and then has it.
    yield* put(updateConnections());
    return;
  }
  yield* put(fetchAccounts());
  yield* put(checkAccountsForDepository());
}
