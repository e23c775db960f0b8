import {copy} from '#/copy/copy';
import type {PaymentSourceAccount} from '#/reducers/root/paymentSources';
import type {AccountWithConnection} from '#/selectors/linkedAccounts';
import {paymentSourceIdsOf} from '#/selectors/paymentAccountUse';

/** What can be removed in one go: a linked bank with its accounts, or one account that the member typed in. */
export interface RemovalGroup {
  /** The connection's, or the payment account's. The two may be equal. */
  id: number;
  accounts: readonly RemovedAccount[];
  institutionName: string;
  isManuallyAddedBankAccount: boolean;
}

export interface RemovedAccount {
  id: number;
  lastFour: string;
  nickname: string | null;
  userSetName?: string | null;
}

/** Linked banks by their ids, then the accounts that were typed in by theirs. */
export function getRemovalGroups(
  accounts: readonly AccountWithConnection[],
  manualSources: readonly PaymentSourceAccount[],
): RemovalGroup[] {
  const banks = new Map<number, AccountWithConnection[]>();
  for (const account of accounts) {
    const known = banks.get(account.connectionId);
    if (known) known.push(account);
    else banks.set(account.connectionId, [account]);
  }
  const linked = Array.from(banks, ([id, group]) => ({
    id,
    accounts: group,
    institutionName: group[0]?.connection?.institutionName ?? copy.accounts.notLinked,
    isManuallyAddedBankAccount: false,
  }));
  const manual = manualSources.map(source => ({
    id: source.id,
    accounts: [source],
    institutionName: source.institutionName,
    isManuallyAddedBankAccount: true,
  }));
  return [...linked, ...manual].sort((one, other) => one.id - other.id);
}

/** The payment accounts that go with a group. */
export const getPaymentSourceIds = (
  {accounts, id, isManuallyAddedBankAccount}: RemovalGroup,
  paymentSources: Record<string, PaymentSourceAccount>,
): number[] => (isManuallyAddedBankAccount ? [id] : paymentSourceIdsOf(accounts, paymentSources));
