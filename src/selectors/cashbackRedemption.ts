import {CardStatusCode} from '#/constants/card';
import type {RootState} from '#/reducers/root/types';
import {toWholeCents} from '#/services/money';
import {cardStatusSelector, isOverdueSelector} from './card';
import {balanceSelector} from './cashback';

/** Dollars owed on the card after payments that are still on their way; null until the card is loaded. */
export function currentLedgerBalanceSelector({card}: RootState): number | null {
  if (typeof card.ledgerBalance !== 'number') return null;
  return toWholeCents(card.ledgerBalance - (card.pendingPaymentsAmount ?? 0));
}

/** Dollars of cash back that can become a statement credit: never more than is owed. */
export function redeemableCashbackSelector(state: RootState): number {
  const redeemable = Math.min(balanceSelector(state) ?? 0, currentLedgerBalanceSelector(state) ?? 0);
  return Math.max(0, toWholeCents(redeemable));
}

const redeemableStatuses: readonly unknown[] = [
  CardStatusCode.ISSUED_INACTIVE,
  CardStatusCode.LOST_CARD,
  CardStatusCode.OPEN,
];

/** Only on an inactive card does it matter whether the account is overdue. */
export function canRedeemCashbackSelector(state: RootState): boolean {
  if (redeemableCashbackSelector(state) <= 0) return false;
  const status = cardStatusSelector(state);
  return (
    redeemableStatuses.includes(status) || (status === CardStatusCode.INACTIVE && !isOverdueSelector(state))
  );
}
