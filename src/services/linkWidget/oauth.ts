import {buildConfig} from '../buildConfig';
import {logError} from '../logger';
import {runtimeFlags} from '../runtimeFlags';
import {settings} from '../settings';
import {joinAddress, withQuery} from '../urls';

const RETURN_PATH = '/dashboard-oauth';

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

/** Where banks send members back to after a sign-in of their own. */
export function getPlaidOAuthReturnUrl(): string {
  const {LOCALHOST_BASE_PATH, PROD_BASE_PATH, STAGING_BASE_PATH} = settings;
  const testAddress = runtimeFlags.STAGING ? STAGING_BASE_PATH : LOCALHOST_BASE_PATH;
  return joinAddress(runtimeFlags.PROD ? PROD_BASE_PATH : testAddress, RETURN_PATH);
}

/** By this name a bank's own application finds the way back on Android. */
export function getAndroidPackageName(): string | null {
  const name = buildConfig.android?.package;
  if (!name) logError('The Android package name is missing from the build manifest');
  return name ?? null;
}
