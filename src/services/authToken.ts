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

/** The member's identifier; null when the token names nobody. */
export function getUuidFromAuthToken(token: string | null | undefined): string | null {
  const uuid = convertJwtToObject(token)?.uuid;
  return typeof uuid === 'string' ? uuid : null;
}
