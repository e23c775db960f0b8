import {withTimeout} from 'es-toolkit/promise';
import {call, select} from 'typed-redux-saga';
import type {HttpCallPayload, PayloadAction} from '#/actions/types';
import {getConnections, type NewConnection, postConnection} from '#/api/institutions';
import {FETCH_STATUSES} from '#/constants/fetchStatus';
import {CONNECTION_SYNC_STATUSES} from '#/constants/institutions';
import type {InstitutionsState} from '#/reducers/root/institutions';
import type {RootState} from '#/reducers/root/types';
import {wasRefused} from '#/services/http';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';

/** Has the back-end connect a bank that the member has linked. */
export function* connectBankSaga({payload}: PayloadAction<HttpCallPayload>) {
  const before = yield* select(({institutions}: RootState) => institutions);
  const requestMethod = (bank: NewConnection) => connectOrFindConnected(bank, before);
  yield* call(doSimpleHttpCallSaga, {payload: {...payload, requestMethod}});
}

/** Pages that show accounts, or pay from them, wait for the bank. */
const PATIENCE_MS = 60_000;

/**
 * The answer may get lost. Members who then linked the bank once more would have its money counted twice, so the list
 * of banks tells how it went.
 */
async function connectOrFindConnected(bank: NewConnection, before: InstitutionsState) {
  try {
    return await withTimeout(() => postConnection(bank), PATIENCE_MS);
  } catch (error) {
    const connection = wasRefused(error) ? undefined : await findConnected(bank, before);
    if (!connection) throw error;
    return {connection};
  }
}

async function findConnected(
  {aggregatorIdentifier}: NewConnection,
  {connections: known, fetchConnectionsStatus}: InstitutionsState,
) {
  // Any bank would look new.
  if (fetchConnectionsStatus !== FETCH_STATUSES.fetched) return undefined;
  const {connections} = await getConnections().catch(() => ({connections: []}));
  return connections.find(connection =>
    aggregatorIdentifier
      ? connection.aggregatorIdentifier === aggregatorIdentifier &&
        connection.status === CONNECTION_SYNC_STATUSES.good
      : !known.some(({connectionId}) => connectionId === connection.connectionId),
  );
}
