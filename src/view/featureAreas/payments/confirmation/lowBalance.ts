import {differenceInCalendarDays} from 'date-fns/differenceInCalendarDays';
import {isAmount} from '#/api/readableAnswers';
import {CONNECTION_SYNC_STATUSES} from '#/constants/institutions';
import type {PaymentSourceAccount} from '#/reducers/root/paymentSources';
import {readDate} from '#/reducers/root/readDate';
import type {RootState} from '#/reducers/root/types';
import {institutionAccountsSelector, institutionConnectionsSelector} from '#/selectors/institutions';
import {dollarsToCents} from '#/services/money';

/** An older balance says too little to warn of it. */
const MAX_AGE_DAYS = 2;

interface Payment {
  amount: number;
  paymentSource?: PaymentSourceAccount;
  today: Date;
}

/**
 * When the bank last reported a balance that does not cover the payment; null when it does, or when nobody can
 * tell: for accounts that are hidden, added by hand or out of touch with their bank.
 */
export function lowBalanceCheckSelector(
  state: RootState,
  {amount, paymentSource, today}: Payment,
): Date | null {
  const account = institutionAccountsSelector(state).find(
    ({id, isHidden}) => !isHidden && id === paymentSource?.accountId,
  );
  const connection = institutionConnectionsSelector(state).find(
    ({connectionId}) => connectionId === account?.connectionId,
  );
  const checkedAt = readDate(account?.lastSuccessfulUpdate);
  const isInSync = connection?.status === CONNECTION_SYNC_STATUSES.good;
  if (!account || !checkedAt || !isInSync || !isAmount(account.balance)) return null;
  if (differenceInCalendarDays(today, checkedAt) > MAX_AGE_DAYS) return null;
  return dollarsToCents(Number(account.balance)) < dollarsToCents(amount) ? checkedAt : null;
}
