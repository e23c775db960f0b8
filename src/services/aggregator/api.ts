/*
 * Sends the calls about linked banks to the back-end and unwraps the single field that a caller
 * needs from an answer. Callers obtain the implementation through getAggregatorApi, which asks the
 * development finder first and falls back to the network. Errors are not caught here, so a request
 * that rejects reaches the caller as a rejection.
 */
import {HttpMethod, httpRequest} from '../http';
import type {AggregatorAccountUpdate, InstitutionAccount, InstitutionConnection} from './types';

/** Calls about linked banks. */
export interface AggregatorApi {
  getConnections: () => Promise<InstitutionConnection[]>;
  getAccounts: () => Promise<InstitutionAccount[]>;
  hasDepositoryAccount: () => Promise<boolean>;
  /** Allows the bank-linking window to open once, for a new bank or for one that is linked already. */
  createLinkToken: (request: {
    /**
     * Null asks for a token for a new bank; a value such as "item-7" names the bank that is linked
     * already.
     */
    aggregatorIdentifier: string | null;
    androidPackageName: string | null;
    ensureAuth: boolean;
    redirectUri: string | null;
  }) => Promise<string>;
  postConnection: (link: {
    aggregatorIdentifier: string | null;
    publicToken: string;
  }) => Promise<InstitutionConnection>;
  deleteConnection: (connectionId: number) => Promise<unknown>;
  updateAccounts: (accounts: AggregatorAccountUpdate[]) => Promise<unknown>;
}

/**
 * Serves listing and posting as it is, and removal with the id appended: connection 7 is deleted
 * at api/institutions/connections/7.
 */
const CONNECTIONS = 'api/institutions/connections';
const ACCOUNTS = 'api/institutions/accounts';

const backEnd: AggregatorApi = {
  async getConnections() {
    const {connections} = await httpRequest<{connections: InstitutionConnection[]}>({
      apiResource: CONNECTIONS,
      method: HttpMethod.Get,
    });
    return connections;
  },
  async getAccounts() {
    const {accounts} = await httpRequest<{accounts: InstitutionAccount[]}>({
      apiResource: ACCOUNTS,
      method: HttpMethod.Get,
    });
    return accounts;
  },
  async hasDepositoryAccount() {
    const {hasDepository} = await httpRequest<{hasDepository: boolean}>({
      apiResource: `${ACCOUNTS}/depository`,
      method: HttpMethod.Get,
    });
    return hasDepository;
  },
  async createLinkToken(payload) {
    const {linkToken} = await httpRequest<{linkToken: string}>({
      apiResource: 'api/institutions/link-token',
      method: HttpMethod.Post,
      payload,
    });
    return linkToken;
  },
  async postConnection(payload) {
    const {connection} = await httpRequest<{connection: InstitutionConnection}>({
      apiResource: CONNECTIONS,
      method: HttpMethod.Post,
      payload,
    });
    return connection;
  },
  deleteConnection: connectionId =>
    httpRequest({
      apiResource: `${CONNECTIONS}/${encodeURIComponent(connectionId)}`,
      method: HttpMethod.Delete,
    }),
  // The list travels inside an object, and a change to one account is sent as a list of one.
  updateAccounts: accounts =>
    httpRequest({apiResource: ACCOUNTS, method: HttpMethod.Patch, payload: {accounts}}),
};

let findDevelopmentApi: () => Promise<AggregatorApi | null> = async () => null;

/** Development builds answer the calls themselves. The function is asked at each call; null means the network. */
export function setDevelopmentAggregatorApi(find: typeof findDevelopmentApi): void {
  findDevelopmentApi = find;
}

/**
 * Asked anew for every call, so a finder that is set later takes effect without a restart. If the
 * finder rejects, the call fails and does not fall back to the network.
 */
export const getAggregatorApi = async (): Promise<AggregatorApi> => (await findDevelopmentApi()) ?? backEnd;
