import {put} from 'typed-redux-saga';
import {setRoute} from '#/actions/creators';
import type {AppAction} from '#/actions/types';
import {routerPaths} from '#/constants/routerPaths';
import {validateNativeAppRequiresForcedUpdate} from '#/selectors/requiredUpdate';
import {getCurrentAppJsLayerVersion, getCurrentAppNativeLayerVersion} from '#/services/buildInformation';

/** Sends the member of an outdated installation to the screen that updates it. */
export function* redirectToForcedUpdateScreenIfAppIsUnsupported({payload}: AppAction) {
  if (!payload) return;
  const {shouldUpdateJsLayer, shouldUpdateNativeLayer} = validateNativeAppRequiresForcedUpdate({
    currentJsVersion: getCurrentAppJsLayerVersion(),
    currentRuntimeVersion: getCurrentAppNativeLayerVersion(),
    minSupportedPackageJsonVersion: payload.packageJsonVersion,
    minSupportedRuntimeVersion: payload.minSupportedRuntimeVersion,
  });
  if (shouldUpdateJsLayer || shouldUpdateNativeLayer) yield* put(setRoute(routerPaths.forcedUpdate));
}
