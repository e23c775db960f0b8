import {routerPaths} from '#/constants/routerPaths';
import {initialAuthState} from '#/reducers/root/meta/auth';
import {getAuthTokenIfValid, getUuidFromAuthToken, isAuthTokenValid} from '#/services/authToken';
import {biometricsService} from '#/services/biometricCredentials';
import {logError} from '#/services/logger';
import {readOpeningAddress} from '#/services/openingAddress';
import {AsyncStorage, storageKeys} from '#/services/storage';

/**
 * What the store starts with: the parameters of the opening address, and what the device knows of the member. The
 * device's word comes last, or a link could put a session of its own in place of the member's.
 */
export async function getStartupState() {
  const {pathname, searchParams} = await readOr({pathname: null, searchParams: {}}, readOpeningAddress);
  const authToken = await readOr(null, getAuthTokenIfValid);
  const acceptedParams = withoutForeignSession(searchParams, pathname, authToken);
  return {
    ...acceptedParams,
    authToken,
    biometrics: await readOr(initialAuthState.biometrics, readBiometrics),
    pathname,
    rememberedEmail: await readOr(null, () => AsyncStorage.get(storageKeys.REMEMBERED_EMAIL)),
    searchParams: acceptedParams,
  };
}

export type StartupState = Awaited<ReturnType<typeof getStartupState>>;

/** A start without one of the values is better than none. */
async function readOr<Value>(emptyValue: Value, read: () => Promise<Value>): Promise<Value> {
  try {
    return await read();
  } catch (error) {
    logError(error, 'Reading the state of the device');
    return emptyValue;
  }
}

/**
 * Only the page that verifies the member's identity is opened with a session: phones send theirs along. It never takes
 * the place of another member's, who would leave bank accounts and documents with a stranger.
 */
function withoutForeignSession(
  searchParams: Record<string, string>,
  pathname: string | null,
  authToken: string | null,
) {
  const {urlToken, ...others} = searchParams;
  const isOwnSession = !authToken || getUuidFromAuthToken(authToken) === getUuidFromAuthToken(urlToken);
  const isAccepted = pathname === routerPaths.verifyIdentity && isAuthTokenValid(urlToken) && isOwnSession;
  return isAccepted ? searchParams : others;
}

const readBiometrics = async () => ({
  ...initialAuthState.biometrics,
  enabled: await biometricsService.isEnabled(),
  // This may take back a refusal, so it is asked first.
  enrolled: await biometricsService.isEnrolled(),
  optedOut: await biometricsService.isOptedOut(),
  type: await biometricsService.getType(),
});
