import {outsideServices} from './outsideServices';

export const AUTH_TOKEN_KEY = 'authToken';

type AuthTokenClaims = Record<string, unknown>;

/** The stored session token, whether still valid or not. */
export const getAuthToken = async (): Promise<string | null> =>
  (await outsideServices.storageInterface?.get(AUTH_TOKEN_KEY)) ?? null;

export async function setAuthToken(token: string): Promise<void> {
  await outsideServices.storageInterface?.set(AUTH_TOKEN_KEY, token);
}

export async function removeAuthToken(): Promise<void> {
  await outsideServices.storageInterface?.remove(AUTH_TOKEN_KEY);
}

/**
 * Ends the session on the device for a member who logs out. A tab that a phone has opened has one of its own: that of
 * the browser ends with it when it is the same member's.
 */
export async function removeTokensOfMember(): Promise<void> {
  const member = getUuidFromAuthToken(await getAuthToken());
  await removeAuthToken();
  if (member !== null && getUuidFromAuthToken(await getAuthToken()) === member) await removeAuthToken();
}

/** The claims of a token; null when it cannot be read. The back-end alone checks its signature. */
export function convertJwtToObject(token: string | null | undefined): AuthTokenClaims | null {
  try {
    const payload = token!.split('.')[1]!.replaceAll('-', '+').replaceAll('_', '/');
    const bytes = Uint8Array.from(atob(payload), character => character.charCodeAt(0));
    const claims: unknown = JSON.parse(new TextDecoder().decode(bytes));
    return typeof claims === 'object' && !Array.isArray(claims) ? (claims as AuthTokenClaims | null) : null;
  } catch {
    return null;
  }
}

/** A token is valid while its claims can be read and its time, in seconds, has not run out. */
export function isAuthTokenValid(token: string | null | undefined): token is string {
  const claims = convertJwtToObject(token);
  if (!claims) {
    return false;
  }
  return claims.exp === undefined || (typeof claims.exp === 'number' && claims.exp * 1000 > Date.now());
}

/** The stored session token while it is valid. */
export async function getAuthTokenIfValid(): Promise<string | null> {
  const token = await getAuthToken();
  return isAuthTokenValid(token) ? token : null;
}

/** The member has proved a phone number by code. Other sessions are only half open. */
export function hasProvenPhone(token: string | null | undefined): boolean {
  const phones = convertJwtToObject(token)?.vph;
  return Array.isArray(phones) && /\d{9}/.test(String(phones[0]));
}

/** The member has proved the e-mail address by code. */
export function hasProvenEmail(token: string | null | undefined): boolean {
  const addresses = convertJwtToObject(token)?.vem;
  return (typeof addresses === 'string' || Array.isArray(addresses)) && addresses.length > 0;
}

/** The member's identifier; null when the token names nobody. */
export function getUuidFromAuthToken(token: string | null | undefined): string | null {
  const uuid = convertJwtToObject(token)?.uuid;
  return typeof uuid === 'string' ? uuid : null;
}
