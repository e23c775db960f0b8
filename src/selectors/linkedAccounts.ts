import {createSelector} from 'reselect';
import {isAmount} from '#/api/readableAnswers';
import {FETCH_STATUSES} from '#/constants/fetchStatus';
import {
  CONNECTION_SYNC_STATUSES,
  POST_CONNECTION_STATUSES,
  tovraCategories,
  tovraTypes,
} from '#/constants/institutions';
import {tovraLogoBase64String} from '#/constants/tovraLogo';
import type {InstitutionAccount, InstitutionConnection} from '#/reducers/root/institutions';
import type {RootState} from '#/reducers/root/types';
import {dollarsToCents} from '#/services/money';
import {areTransactionsKnownSelector} from './accountData';
import {autopayPaymentSourceIdSelector} from './autopaySettings';
import {totalBalanceTodaySelector} from './card';
import {
  accountsAndConnectionsFetchStatusSelector,
  institutionAccountsSelector,
  institutionConnectionsSelector,
  postConnectionStatusSelector,
} from './institutions';
import {paymentSourcesSelector, pendingPaymentSourcesSelector} from './paymentSources';

/** The member's own card among the accounts, and the row that stands for none. Neither can be edited. */
export const OWN_ACCOUNT_ID = -1;

/** An account as screens show it, with what they need to know of its bank. */
export interface LinkedAccount extends Omit<InstitutionAccount, 'balance' | 'connectionId'> {
  /** Dollars. Zero while the bank has to be linked again; see `isBalanceKnown`. */
  balance: number | string;
  /** Only the id is left of a bank that is no longer linked. */
  connection: Partial<Omit<InstitutionConnection, 'connectionId'>> & {id: number};
}

const connectionsByIdSelector = createSelector(
  [institutionConnectionsSelector],
  connections => new Map(connections.map(connection => [connection.connectionId, connection])),
);

/** Every account, hidden ones too, each with its bank. */
export const institutionAccountsWithConnectionSelector = createSelector(
  [institutionAccountsSelector, connectionsByIdSelector],
  (accounts, connections) =>
    connections.size === 0
      ? []
      : accounts.map(account => ({...account, connection: connections.get(account.connectionId)})),
);

export type AccountWithConnection = ReturnType<typeof institutionAccountsWithConnectionSelector>[number];

/** What the member hid, out of every list and total. */
export const hiddenAccountsSelector = createSelector([institutionAccountsWithConnectionSelector], accounts =>
  accounts.filter(({isHidden}) => isHidden).map(account => ({...account, balance: 0})),
);

/** The accounts at linked banks that the member has not hidden. */
export const accountsWithoutTovraSelector = createSelector(
  [institutionAccountsWithConnectionSelector],
  accounts => accounts.filter(({isHidden}) => !isHidden).map(toLinkedAccount),
);

function toLinkedAccount({
  balance,
  connection,
  connectionId,
  ...account
}: AccountWithConnection): LinkedAccount {
  if (!connection) return {...account, balance: 0, connection: {id: connectionId}};
  const {connectionId: id, ...bank} = connection;
  const isInSync = bank.status === CONNECTION_SYNC_STATUSES.good;
  return {...account, balance: isInSync ? String(balance) : '0', connection: {id, ...bank}};
}

/** Null while part of the sum is missing: no total may then pretend to hold it. */
const cardBalanceSelector = (state: RootState) =>
  areTransactionsKnownSelector(state) ? totalBalanceTodaySelector(state) : null;

/** The same, headed by the member's own card, which never stands alone. */
export const linkedAccountsSelector = createSelector(
  [accountsWithoutTovraSelector, cardBalanceSelector],
  (accounts, cardBalance) => (accounts.length === 0 ? [] : [ownCard(cardBalance), ...accounts]),
);

const ownCard = (balance: number | null): LinkedAccount => ({
  balance: String(balance ?? ''),
  connection: {
    id: 1,
    institutionLogo: tovraLogoBase64String,
    institutionName: 'Tovra',
    institutionPrimaryColor: null,
    status: CONNECTION_SYNC_STATUSES.good,
  },
  depositoryType: null,
  id: OWN_ACCOUNT_ID,
  isHidden: false,
  lastFour: '',
  lastSuccessfulUpdate: new Date().toISOString(),
  nickname: null,
  tovraCategory: tovraCategories.CREDIT,
  tovraType: tovraTypes.DEBT,
  userSetName: null,
});

/** Whether the bank tells the balance. An account without one counts as 0 in totals, which then have to say so. */
export const isBalanceKnown = ({
  balance,
  connection: {status},
}: Pick<LinkedAccount, 'balance' | 'connection'>) =>
  status === CONNECTION_SYNC_STATUSES.good && isAmount(balance);

/** What a list calls an account that says nothing else of it. */
export const shortNameOf = ({connection, nickname, userSetName}: LinkedAccount): string =>
  userSetName || connection.institutionName || nickname || '';

/** Dollars, added up in cents. Null when there are accounts, but no balance of theirs is known. */
export function totalOf(accounts: readonly LinkedAccount[]): number | null {
  const known = accounts.filter(isBalanceKnown);
  if (accounts.length > 0 && known.length === 0) return null;
  return known.reduce((cents, {balance}) => cents + dollarsToCents(Number(balance)), 0) / 100;
}

export const assetsAndDebtTotalsSelector = createSelector([linkedAccountsSelector], accounts => ({
  assets: totalOf(accounts.filter(({tovraType}) => tovraType === tovraTypes.ASSET)),
  debt: totalOf(accounts.filter(({tovraType}) => tovraType === tovraTypes.DEBT)),
}));

/** Banks or accounts are still to come. After a failure nothing is. */
export function isLoadingAccountsSelector(state: RootState): boolean {
  const status = accountsAndConnectionsFetchStatusSelector(state);
  return status === FETCH_STATUSES.fetching || status === FETCH_STATUSES.notYetFetched;
}

/** The member's first bank is being linked. */
export const isAddingAccountSelector = (state: RootState): boolean =>
  linkedAccountsSelector(state).length === 0 &&
  (postConnectionStatusSelector(state) === POST_CONNECTION_STATUSES.posting ||
    accountsAndConnectionsFetchStatusSelector(state) === FETCH_STATUSES.fetching);

/** The last bank that the member tried to link could not be. */
export const hasPostConnectionErrorSelector = (state: RootState): boolean =>
  postConnectionStatusSelector(state) === POST_CONNECTION_STATUSES.error;

/** The payment accounts that come from no linked bank: the member typed them in. */
export const manuallyAddedPaymentSourcesSelector = createSelector([paymentSourcesSelector], sources =>
  Object.values(sources).filter(({accountId}) => accountId == null || accountId === ''),
);

export const pendingPaymentSourcesListSelector = createSelector([pendingPaymentSourcesSelector], sources =>
  Object.values(sources),
);

/** The payment account that AutoPay is set to, also while it is off. */
export const autopayPaymentSourceSelector = (state: RootState) =>
  paymentSourcesSelector(state)[String(autopayPaymentSourceIdSelector(state))] ?? null;
