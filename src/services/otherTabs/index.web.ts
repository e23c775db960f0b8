import {startPageAnew} from '../askBeforeExit';
import {AUTH_TOKEN_KEY, getAuthToken, getUuidFromAuthToken} from '../authToken';
import {tabStore} from '../browserStore';
import {outsideServices} from '../outsideServices';

/**
 * All tabs of a browser share one session, but for those that a phone has lent one. When another page ends it, or signs
 * in somebody else, this one starts anew: it would otherwise go on showing one member's money and send its calls for
 * another.
 */
export function followOtherTabs(restart = startAnew): void {
  addEventListener('storage', ({key, oldValue, newValue}) => {
    const isShared = key === AUTH_TOKEN_KEY && tabStore.get(key) === null;
    if (isShared && isOver(oldValue, newValue)) restart();
  });

  // The back key may bring a page back as it was left. Nobody has told it meanwhile.
  let tokenAtLeaving: string | null = null;
  addEventListener('pagehide', async () => {
    tokenAtLeaving = await getAuthToken();
  });
  addEventListener('pageshow', async ({persisted}) => {
    if (persisted && isOver(tokenAtLeaving, await getAuthToken())) restart();
  });
}

function isOver(token: string | null, tokenNow: string | null): boolean {
  const memberHere = getUuidFromAuthToken(token);
  return memberHere !== null && memberHere !== getUuidFromAuthToken(tokenNow);
}

/** Until the browser has the new page, this one shows nothing and sends nothing more: each call waits for its token. */
function startAnew(): void {
  document.documentElement.style.display = 'none';
  const never = () => new Promise<never>(() => {});
  outsideServices.storageInterface = {get: never, set: never, remove: never};
  startPageAnew();
}
