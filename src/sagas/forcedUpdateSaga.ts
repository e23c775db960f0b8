import {put} from 'typed-redux-saga';
import {setRoute} from '#/actions/creators';
import type {AppAction} from '#/actions/types';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {routerPaths} from '#/constants/routerPaths';
import {
  type AppVersions,
  findRequiredUpdate,
  NO_UPDATE,
  type RequiredUpdate,
  versionsWith,
} from '#/selectors/requiredUpdate';
import {logError} from '#/services/logger';

/** Sends the member of an outdated installation to the screen that updates it. */
export function* redirectToForcedUpdateScreenIfAppIsUnsupported({payload}: AppAction) {
  if (!payload) return;
  const {shouldUpdateJsLayer, shouldUpdateNativeLayer} = validateNativeAppRequiresForcedUpdate(
    versionsWith(payload),
  );
  if (shouldUpdateJsLayer || shouldUpdateNativeLayer) yield* put(setRoute(routerPaths.forcedUpdate));
}

/** As `findRequiredUpdate`, but versions that can't be read are reported and force nobody. */
export function validateNativeAppRequiresForcedUpdate(versions: AppVersions): RequiredUpdate {
  try {
    return findRequiredUpdate(versions);
  } catch (error) {
    analyticsEvents.FORCED_UPDATE.FAILED_TO_VERIFY_APP_VERSION.record({...versions});
    logError(error);
    return NO_UPDATE;
  }
}
