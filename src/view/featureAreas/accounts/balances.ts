import {copy} from '#/copy/copy';
import {isBalanceKnown, type LinkedAccount} from '#/selectors/linkedAccounts';
import type {ColorName} from '#/view/styles/theme';

/** Assets are green as long as there are any. */
export const getBalanceColor = (balance: number | string | null | undefined): ColorName =>
  Number.parseFloat(String(balance)) < 0 ? 'firePink' : 'green';

/** What a total leaves out or may count twice, for the member to know. */
export function noteOnTotal(accounts: readonly LinkedAccount[]): string | undefined {
  if (!accounts.every(isBalanceKnown)) return copy.accounts.missingBalances;
  return hasDoubles(accounts) ? copy.accounts.doubleBalances : undefined;
}

/** A bank that was linked twice lists its accounts under two connections. */
function hasDoubles(accounts: readonly LinkedAccount[]): boolean {
  const known = new Map<string, number>();
  return accounts.some(({connection, lastFour, tovraCategory}) => {
    const key = `${connection.institutionName} ${lastFour} ${tovraCategory}`;
    const otherId = known.get(key);
    known.set(key, connection.id);
    return lastFour !== '' && otherId !== undefined && otherId !== connection.id;
  });
}
