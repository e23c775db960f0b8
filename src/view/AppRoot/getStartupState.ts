import {routerPaths} from '#/constants/routerPaths';
import {initialAuthState} from '#/reducers/root/meta/auth';
import {getAuthTokenIfValid, isAuthTokenValid} from '#/services/authToken';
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
  const acceptedParams = withoutForeignSession(searchParams, pathname);
  return {
    ...acceptedParams,
    authToken: await readOr(null, getAuthTokenIfValid),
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

/** Only the page that verifies the member's identity is opened with a session: phones send theirs along. */
function withoutForeignSession(searchParams: Record<string, string>, pathname: string | null) {
  const {urlToken, ...others} = searchParams;
  return pathname === routerPaths.verifyIdentity && isAuthTokenValid(urlToken) ? searchParams : others;
}

const readBiometrics = async () => ({
  ...initialAuthState.biometrics,
  enabled: await biometricsService.isEnabled(),
  // This may take back a refusal, so it is asked first.
  enrolled: await biometricsService.isEnrolled(),
  optedOut: await biometricsService.isOptedOut(),
  type: await biometricsService.getType(),
});
