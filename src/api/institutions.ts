import {tovraCategories, tovraTypes} from '#/constants/institutions';
import {loadDevelopmentAnswers} from '#/mocks/loadDevelopmentAnswers';
import type {InstitutionAccount, InstitutionConnection} from '#/reducers/root/institutions';
import {HttpMethod} from '#/services/http';
import {callBackEnd} from './callBackEnd';
import {orFindOutcome} from './orFindOutcome';
import {hasFields, isFlag, isIdentifier, isListOf, isOneOf} from './readableAnswers';

/** What a member may change of an account at a linked bank. */
export interface AggregatorAccountUpdate {
  hide: boolean;
  id: number;
  userSetName: string | null;
}

interface LinkTokenRequest {
  /** The bank to link again; null for a new one. */
  aggregatorIdentifier: string | null;
  androidPackageName: string | null;
  ensureAuth: boolean;
  redirectUri: string | null;
}

/** What the bank-linking window gave for a bank that the member has signed in to. */
export interface NewConnection {
  aggregatorIdentifier: string | null;
  publicToken: string;
  /** Finds the bank in the list. The back-end needs no name. */
  institutionName?: string;
}

const CONNECTIONS = 'api/institutions/connections';
const ACCOUNTS = 'api/institutions/accounts';

const linkedBanks = async () => (await loadDevelopmentAnswers()).getLinkedBanks();

export const getConnections = () =>
  callBackEnd<{connections: InstitutionConnection[]}>(
    {
      apiResource: CONNECTIONS,
      isReadable: hasFields({connections: isListOf({connectionId: isIdentifier})}),
      method: HttpMethod.Get,
    },
    async () => (await linkedBanks()).getConnections(),
  );

export const getInstitutionAccounts = () =>
  callBackEnd<{accounts: InstitutionAccount[]}>(
    {
      apiResource: ACCOUNTS,
      // An account of no known kind would be missing from the page and from its totals, unsaid.
      isReadable: hasFields({
        accounts: isListOf({
          connectionId: isIdentifier,
          id: isIdentifier,
          tovraCategory: isOneOf(tovraCategories),
          tovraType: isOneOf(tovraTypes),
        }),
      }),
      method: HttpMethod.Get,
    },
    async () => (await linkedBanks()).getAccounts(),
  );

export const hasDepositoryAccount = () =>
  callBackEnd<{hasDepository: boolean}>(
    {
      apiResource: `${ACCOUNTS}/depository`,
      isReadable: hasFields({hasDepository: isFlag}),
      method: HttpMethod.Get,
    },
    async () => (await linkedBanks()).hasDepositoryAccount(),
  );

/** Allows the bank-linking window to open once. */
export const createLinkToken = (payload: LinkTokenRequest) =>
  callBackEnd<{linkToken: string}>(
    {
      apiResource: 'api/institutions/link-token',
      isReadable: hasFields({linkToken: isIdentifier}),
      method: HttpMethod.Post,
      payload,
    },
    async () => (await linkedBanks()).createLinkToken(),
  );

/** The bank is linked also when the answer doesn't say which; the list of banks then tells. */
export const postConnection = ({aggregatorIdentifier, publicToken}: NewConnection) =>
  callBackEnd<{connection?: InstitutionConnection} | undefined>(
    {
      apiResource: CONNECTIONS,
      method: HttpMethod.Post,
      payload: {aggregatorIdentifier, publicToken},
    },
    async () => (await linkedBanks()).postConnection({aggregatorIdentifier}),
  );

export const deleteConnection = ({connectionId}: {connectionId: number}) =>
  orFindOutcome(
    callBackEnd<unknown>(
      {apiResource: `${CONNECTIONS}/${encodeURIComponent(connectionId)}`, method: HttpMethod.Delete},
      async () => (await linkedBanks()).deleteConnection(connectionId),
    ),
    async () => {
      const {connections} = await getConnections();
      return connections.every(connection => connection.connectionId !== connectionId);
    },
  );

export const updateInstitutionAccounts = (payload: {accounts: AggregatorAccountUpdate[]}) =>
  orFindOutcome(
    callBackEnd<unknown>({apiResource: ACCOUNTS, method: HttpMethod.Patch, payload}, async () =>
      (await linkedBanks()).updateAccounts(payload),
    ),
    async () => {
      const {accounts} = await getInstitutionAccounts();
      return payload.accounts.every(({hide, id, userSetName}) =>
        accounts.some(
          account =>
            account.id === id &&
            account.isHidden === hide &&
            (account.userSetName || null) === (userSetName || null),
        ),
      );
    },
  );
