import {call, select} from 'typed-redux-saga';
import type {HttpCallPayload, PayloadAction} from '#/actions/types';
import {getConnections, type NewConnection, postConnection} from '#/api/institutions';
import {orFindOutcome} from '#/api/orFindOutcome';
import {FETCH_STATUSES} from '#/constants/fetchStatus';
import {CONNECTION_SYNC_STATUSES} from '#/constants/institutions';
import type {InstitutionConnection} from '#/reducers/root/institutions';
import type {RootState} from '#/reducers/root/types';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';

/** Has the back-end connect a bank that the member has linked. */
export function* connectBankSaga({payload}: PayloadAction<HttpCallPayload>) {
  const {connections, fetchConnectionsStatus} = yield* select(({institutions}: RootState) => institutions);
  const isRead = fetchConnectionsStatus === FETCH_STATUSES.fetched;
  const requestMethod = async (bank: NewConnection) =>
    // After a bank's own sign-in the page has only just begun to load.
    connectOrFindConnected(bank, isRead ? connections : await readConnections());
  yield* call(doSimpleHttpCallSaga, {payload: {...payload, requestMethod}});
}

/**
 * The answer may get lost. Members who then linked the bank once more would have its money counted twice, so the list
 * of banks tells how it went.
 */
const connectOrFindConnected = (bank: NewConnection, known: InstitutionConnection[] | null) =>
  orFindOutcome(postConnection(bank), async () => {
    const connections = known && (await readConnections());
    const connection = connections?.find(one =>
      bank.aggregatorIdentifier
        ? one.aggregatorIdentifier === bank.aggregatorIdentifier &&
          one.status === CONNECTION_SYNC_STATUSES.good
        : !known?.some(({connectionId}) => connectionId === one.connectionId),
    );
    return connection && {connection};
  });

async function readConnections() {
  try {
    return (await getConnections()).connections;
  } catch {
    return null;
  }
}
