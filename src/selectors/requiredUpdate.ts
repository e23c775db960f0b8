import {createSelector} from 'reselect';
import lt from 'semver/functions/lt';
import valid from 'semver/functions/valid';
import {analyticsEvents} from '#/constants/analyticsEvents';
import type {RootState} from '#/reducers/root/types';
import {getCurrentAppJsLayerVersion, getCurrentAppNativeLayerVersion} from '#/services/buildInformation';
import {logError} from '#/services/logger';
import {throwErrorIfPlatformIsNotNative} from '#/services/platform';

/** Versions of the program itself, which updates over the air replace, and of the native shell around it. */
interface AppVersions {
  currentJsVersion: string | null | undefined;
  currentRuntimeVersion: string | null | undefined;
  minSupportedRuntimeVersion: string | null | undefined;
  minSupportedPackageJsonVersion: string | null | undefined;
}

export interface RequiredUpdate {
  shouldUpdateJsLayer: boolean;
  /** The app store's version also brings the newest program. */
  shouldUpdateNativeLayer: boolean;
}

/** What has to be updated before the back-end serves this installation. In doubt, nothing. */
export function validateNativeAppRequiresForcedUpdate(versions: AppVersions): RequiredUpdate {
  try {
    throwErrorIfPlatformIsNotNative();
    const shouldUpdateNativeLayer = isOlder(
      versions.currentRuntimeVersion,
      versions.minSupportedRuntimeVersion,
    );
    const isJsLayerOld = isOlder(versions.currentJsVersion, versions.minSupportedPackageJsonVersion);
    return {shouldUpdateJsLayer: isJsLayerOld && !shouldUpdateNativeLayer, shouldUpdateNativeLayer};
  } catch (error) {
    analyticsEvents.FORCED_UPDATE.FAILED_TO_VERIFY_APP_VERSION.record({...versions});
    logError(error);
    return {shouldUpdateJsLayer: false, shouldUpdateNativeLayer: false};
  }
}

export const minSupportedVersionSelector = (state: RootState) => state.minSupportedVersion;

export const shouldUpdateAppSelector = createSelector([minSupportedVersionSelector], minimum =>
  validateNativeAppRequiresForcedUpdate({
    currentJsVersion: getCurrentAppJsLayerVersion(),
    currentRuntimeVersion: getCurrentAppNativeLayerVersion(),
    minSupportedPackageJsonVersion: minimum.packageJsonVersion,
    minSupportedRuntimeVersion: minimum.minSupportedRuntimeVersion,
  }),
);

const isOlder = (version: string | null | undefined, minimum: string | null | undefined): boolean =>
  lt(checked(version), checked(minimum));

function checked(version: string | null | undefined): string {
  if (!version || valid(version) !== version.replace(/\+.*$/, '')) throw new InvalidSemverError(version);
  return version;
}

class InvalidSemverError extends Error {
  override name = 'InvalidSemverError';

  constructor(version: unknown) {
    super(`Invalid version: ${version}`);
  }
}
