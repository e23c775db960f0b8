import type {PaymentSourceAccount} from '#/reducers/root/paymentSources';
import {
  CONNECTION_SYNC_STATUSES,
  type InstitutionAccount,
  type InstitutionConnection,
  tovraCategories,
  tovraTypes,
} from '#/services/aggregator/types';

export interface LinkedBanks {
  connections: InstitutionConnection[];
  accounts: InstitutionAccount[];
}

/** The banks behind the member's payment sources, one connection for each. */
export function linkedBanksOf(paymentSources: PaymentSourceAccount[] = []): LinkedBanks {
  const linked = paymentSources.filter(({accountId}) => accountId !== null);
  const names = [...new Set(linked.map(({institutionName}) => institutionName))];
  return {
    connections: names.map((name, index) => connectionTo(name, index + 1)),
    accounts: linked.map(source => accountOf(source, names.indexOf(source.institutionName) + 1)),
  };
}

export const connectionTo = (institutionName: string, connectionId: number): InstitutionConnection => ({
  connectionId,
  aggregatorIdentifier: `item-${connectionId}`,
  aggregatorType: 'Plaid',
  institutionLogo: null,
  institutionName,
  institutionPrimaryColor: null,
  status: CONNECTION_SYNC_STATUSES.good,
});

const accountOf = (source: PaymentSourceAccount, connectionId: number): InstitutionAccount => ({
  id: Number(source.accountId),
  connectionId,
  balance: 1250.75,
  depositoryType: source.depositoryType,
  isHidden: false,
  lastFour: source.lastFour,
  lastSuccessfulUpdate: new Date().toISOString(),
  nickname: source.nickname,
  tovraCategory: tovraCategories.CASH,
  tovraType: tovraTypes.ASSET,
  userSetName: null,
});
