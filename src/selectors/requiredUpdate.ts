import {createSelector} from 'reselect';
import lt from 'semver/functions/lt';
import valid from 'semver/functions/valid';
import type {RootState} from '#/reducers/root/types';
import {getCurrentAppJsLayerVersion, getCurrentAppNativeLayerVersion} from '#/services/buildInformation';
import {throwErrorIfPlatformIsNotNative} from '#/services/platform';

/** Versions of the program itself, which updates over the air replace, and of the native shell around it. */
export interface AppVersions {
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

/** In doubt, nothing has to be updated. */
export const NO_UPDATE: RequiredUpdate = {shouldUpdateJsLayer: false, shouldUpdateNativeLayer: false};

/** What has to be updated before the back-end serves this installation. Fails when a version can't be read. */
export function findRequiredUpdate(versions: AppVersions): RequiredUpdate {
  throwErrorIfPlatformIsNotNative();
  const shouldUpdateNativeLayer = isOlder(
    versions.currentRuntimeVersion,
    versions.minSupportedRuntimeVersion,
  );
  const isJsLayerOld = isOlder(versions.currentJsVersion, versions.minSupportedPackageJsonVersion);
  return {shouldUpdateJsLayer: isJsLayerOld && !shouldUpdateNativeLayer, shouldUpdateNativeLayer};
}

export const minSupportedVersionSelector = (state: RootState) => state.minSupportedVersion;

export const shouldUpdateAppSelector = createSelector([minSupportedVersionSelector], minimum => {
  try {
    return findRequiredUpdate(versionsWith(minimum));
  } catch {
    // Reported when the answer came.
    return NO_UPDATE;
  }
});

/** This installation's versions beside those that the back-end asks for. */
export const versionsWith = (
  minimum: Pick<RootState['minSupportedVersion'], 'minSupportedRuntimeVersion' | 'packageJsonVersion'>,
): AppVersions => ({
  currentJsVersion: getCurrentAppJsLayerVersion(),
  currentRuntimeVersion: getCurrentAppNativeLayerVersion(),
  minSupportedPackageJsonVersion: minimum.packageJsonVersion,
  minSupportedRuntimeVersion: minimum.minSupportedRuntimeVersion,
});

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
