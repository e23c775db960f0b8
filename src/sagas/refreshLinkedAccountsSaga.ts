import {put} from 'typed-redux-saga';
import {checkAccountsForDepository, fetchAccounts} from '#/actions/requests';

/** Other banks mean other accounts. */
export function* refreshLinkedAccountsSaga() {
  yield* put(fetchAccounts());
  yield* put(checkAccountsForDepository());
}
