import {withQuery} from '../urls';

const STATE_PARAMETER = 'oauth_state_id';

/** The bank sign-in that a page was opened to finish; null when it was opened for something else. */
export const getPlaidOAuthState = (
  returnRoute: string,
  pathname: string,
  searchParams: Readonly<Record<string, string>>,
): string | null => (pathname === returnRoute && searchParams[STATE_PARAMETER]) || null;

/** Where a bank sends the member back to; with a sign-in to finish, the address that the member came back by. */
export const getPlaidOAuthRedirectUri = (returnAddress: string, oauthState: string | null): string =>
  oauthState ? withQuery(returnAddress, {[STATE_PARAMETER]: oauthState}) : returnAddress;
