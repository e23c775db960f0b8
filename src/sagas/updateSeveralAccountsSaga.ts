import {call, select} from 'typed-redux-saga';
import type {HttpCallPayload, PayloadAction} from '#/actions/types';
import type {AggregatorAccountUpdate} from '#/api/institutions';
import {institutionAccountsSelector} from '#/selectors/institutions';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';

/** The list of hidden accounts knows no names, so each account goes out with the one it has. */
export function* updateSeveralAccountsSaga({payload}: PayloadAction<HttpCallPayload>) {
  const updates = (payload.values as {accounts: AggregatorAccountUpdate[]}).accounts;
  const known = yield* select(institutionAccountsSelector);
  const names = new Map(known.map(({id, userSetName}) => [id, userSetName]));
  const accounts = updates.map(update => ({...update, userSetName: names.get(update.id) ?? null}));
  yield* call(doSimpleHttpCallSaga, {payload: {...payload, values: {accounts}}});
}
