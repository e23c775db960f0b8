import {call, select} from 'typed-redux-saga';
import type {HttpCallPayload, PayloadAction} from '#/actions/types';
import {getConnections, type NewConnection, postConnection} from '#/api/institutions';
import {orFindOutcome} from '#/api/orFindOutcome';
import {FETCH_STATUSES} from '#/constants/fetchStatus';
import {CONNECTION_SYNC_STATUSES} from '#/constants/institutions';
import type {InstitutionConnection} from '#/reducers/root/institutions';
import type {RootState} from '#/reducers/root/types';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';

/**
 * Has the back-end connect a bank that the member has linked. The answer may get lost. Members who then linked the bank
 * once more would have its money counted twice, so the list of banks tells how it went.
 */
export function* connectBankSaga({payload}: PayloadAction<HttpCallPayload>) {
  const {connections, fetchConnectionsStatus} = yield* select(({institutions}: RootState) => institutions);
  // After a bank's own sign-in the page has only just begun to load, and nobody knows which banks are new.
  const known = fetchConnectionsStatus === FETCH_STATUSES.fetched ? connections : null;
  const requestMethod = (bank: NewConnection) =>
    orFindOutcome(postConnection(bank), async () => known !== null && (await isConnected(bank, known)));
  yield* call(doSimpleHttpCallSaga, {payload: {...payload, requestMethod}});
}

/** Another bank may have been linked elsewhere meanwhile. */
async function isConnected(bank: NewConnection, known: InstitutionConnection[]): Promise<boolean> {
  const {connections} = await getConnections();
  const {aggregatorIdentifier, institutionName} = bank;
  const isWorking = (one: InstitutionConnection) =>
    one.aggregatorIdentifier === aggregatorIdentifier && one.status === CONNECTION_SYNC_STATUSES.good;
  if (aggregatorIdentifier) return connections.some(isWorking) && !known.some(isWorking);
  return connections.some(
    one =>
      known.every(({connectionId}) => connectionId !== one.connectionId) &&
      (!institutionName || institutionName === one.institutionName),
  );
}
