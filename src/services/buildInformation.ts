import {buildConfig} from './buildConfig';
import {settings} from './settings';
import {updates} from './updates';

/** Version of the program itself, which updates over the air replace. */
export const getCurrentAppJsLayerVersion = (): string | undefined => buildConfig.version;

/** Version of the native shell, which only the app store replaces. */
export function getCurrentAppNativeLayerVersion(): string | undefined {
  const version = buildConfig.runtimeVersion;
  return typeof version === 'string' ? version : undefined;
}

/** What events and error reports tell about this build. */
export const getAppConfig = () => ({
  appEnvironment: settings.APP_ENV,
  isEAS: getCurrentAppNativeLayerVersion() !== undefined,
  jsEngine: 'HermesInternal' in globalThis ? 'hermes' : undefined,
  releaseChannel: updates.channel ?? undefined,
  releaseId: settings.REVISION || undefined,
  runtimeVersion: getCurrentAppNativeLayerVersion(),
  updateId: updates.updateId ?? undefined,
  version: getCurrentAppJsLayerVersion(),
  expoSdkVersion: buildConfig.sdkVersion,
});
