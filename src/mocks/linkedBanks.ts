import type {AggregatorAccountUpdate, NewConnection} from '#/api/institutions';
import {CONNECTION_SYNC_STATUSES, tovraCategories, tovraTypes} from '#/constants/institutions';
import type {InstitutionAccount, InstitutionConnection} from '#/reducers/root/institutions';
import type {PaymentSourceAccount} from '#/reducers/root/paymentSources';
import bankLogos from './bankLogos.json';

const logos: Partial<Record<string, string>> = bankLogos;

/**
 * The banks behind one sample member's payment accounts, one connection for each bank. They answer the calls about
 * linked banks and remember what these change.
 */
export function createLinkedBanks(paymentSources: PaymentSourceAccount[] = []) {
  const linked = paymentSources.filter(({accountId}) => accountId !== null);
  const names = [...new Set(linked.map(({institutionName}) => institutionName))];
  let connections = names.map((name, index) => connectionTo(name, index + 1));
  let accounts = linked.map(source => accountOf(source, names.indexOf(source.institutionName) + 1));

  return {
    getConnections: () => ({connections}),
    getAccounts: () => ({accounts}),
    hasDepositoryAccount: () => ({
      hasDepository: accounts.some(({depositoryType}) => depositoryType !== null),
    }),
    createLinkToken: () => ({linkToken: `link-${connections.length + 1}`}),
    postConnection({aggregatorIdentifier}: Pick<NewConnection, 'aggregatorIdentifier'>) {
      const known = connections.find(one => one.aggregatorIdentifier === aggregatorIdentifier);
      if (known) {
        const connection = {...known, status: CONNECTION_SYNC_STATUSES.good};
        connections = connections.map(one => (one === known ? connection : one));
        return {connection};
      }
      const connectionId = Math.max(0, ...connections.map(one => one.connectionId)) + 1;
      const connection = connectionTo('Newly Linked Bank', connectionId);
      connections = [...connections, connection];
      accounts = [...accounts, ...accountsOfNewBank(connectionId)];
      return {connection};
    },
    deleteConnection(removedId: number) {
      const isLeft = ({connectionId}: {connectionId: number}) => connectionId !== removedId;
      connections = connections.filter(isLeft);
      accounts = accounts.filter(isLeft);
    },
    updateAccounts({accounts: updates}: {accounts: AggregatorAccountUpdate[]}) {
      accounts = accounts.map(account => {
        const update = updates.find(({id}) => id === account.id);
        return update ? {...account, isHidden: update.hide, userSetName: update.userSetName} : account;
      });
    },
  };
}

export type LinkedBanks = ReturnType<typeof createLinkedBanks>;

const connectionTo = (institutionName: string, connectionId: number): InstitutionConnection => ({
  connectionId,
  aggregatorIdentifier: `item-${connectionId}`,
  aggregatorType: 'Plaid',
  institutionLogo: logos[institutionName] ?? null,
  institutionName,
  institutionPrimaryColor: null,
  status:
    BROKEN_BANK === institutionName ? CONNECTION_SYNC_STATUSES.loginRequired : CONNECTION_SYNC_STATUSES.good,
});

/** Sample members find one bank that has to be linked again. */
const BROKEN_BANK = 'Example Checking Bank';

/** Dollars, by the account's id; the others hold the same amount each. */
const balances: Partial<Record<number, number>> = {4: 4120.5, 10: 12.4, 12: 862.14};

const accountOf = (source: PaymentSourceAccount, connectionId: number): InstitutionAccount => ({
  id: Number(source.accountId),
  connectionId,
  balance: balances[Number(source.accountId)] ?? 1250.75,
  depositoryType: source.depositoryType,
  isHidden: false,
  lastFour: source.lastFour,
  lastSuccessfulUpdate: new Date().toISOString(),
  nickname: null,
  tovraCategory: tovraCategories.CASH,
  tovraType: tovraTypes.ASSET,
  userSetName: source.nickname,
});

const accountsOfNewBank = (connectionId: number): InstitutionAccount[] => {
  const account = {
    connectionId,
    isHidden: false,
    lastSuccessfulUpdate: new Date().toISOString(),
    nickname: null,
    userSetName: null,
  };
  return [
    {
      ...account,
      balance: 540.2,
      depositoryType: 'checking',
      id: 100 + 2 * connectionId,
      lastFour: '4321',
      tovraCategory: tovraCategories.CASH,
      tovraType: tovraTypes.ASSET,
    },
    {
      ...account,
      balance: 7800,
      depositoryType: null,
      id: 101 + 2 * connectionId,
      lastFour: '9876',
      tovraCategory: tovraCategories.LOANS,
      tovraType: tovraTypes.DEBT,
    },
  ];
};
