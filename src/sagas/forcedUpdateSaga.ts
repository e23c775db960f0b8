import {call, put} from 'typed-redux-saga';
import {setRoute} from '#/actions/creators';
import type {AppAction} from '#/actions/types';
import {routerPaths} from '#/constants/routerPaths';
import {getCurrentAppJsLayerVersion, getCurrentAppNativeLayerVersion} from '#/services/buildInformation';

/** Sends the member of an outdated installation to the screen that updates it. */
export function* redirectToForcedUpdateScreenIfAppIsUnsupported({payload}: AppAction) {
  if (!payload) return;
  const {validateNativeAppRequiresForcedUpdate} = yield* call(loadVersionCheck);
  const {shouldUpdateJsLayer, shouldUpdateNativeLayer} = validateNativeAppRequiresForcedUpdate({
    currentJsVersion: getCurrentAppJsLayerVersion(),
    currentRuntimeVersion: getCurrentAppNativeLayerVersion(),
    minSupportedPackageJsonVersion: payload.packageJsonVersion,
    minSupportedRuntimeVersion: payload.minSupportedRuntimeVersion,
  });
  if (shouldUpdateJsLayer || shouldUpdateNativeLayer) yield* put(setRoute(routerPaths.forcedUpdate));
}

/** Only phones need it, so it stays out of what a browser loads first. */
const loadVersionCheck = () => import('#/selectors/requiredUpdate');
