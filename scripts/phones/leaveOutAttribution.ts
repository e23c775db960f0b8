import type {ExpoConfig} from 'expo/config';
import {withPodfile, withSettingsGradle} from 'expo/config-plugins';

/** The package whose native half starts the service for attribution links together with the application. */
const STARTER = '@config-plugins/react-native-branch';

/** Keeps that service out of native shells that have no key for it. */
export function leaveOutAttribution(config: ExpoConfig): ExpoConfig {
  const withoutInAndroid = withSettingsGradle(config, ({modResults, ...mod}) => ({
    ...mod,
    modResults: {
      ...modResults,
      contents: replaceOnce(
        modResults.contents,
        'expoAutolinking.useExpoModules()',
        `expoAutolinking.exclude = ['${STARTER}']\nexpoAutolinking.useExpoModules()`,
      ),
    },
  }));
  return withPodfile(withoutInAndroid, ({modResults, ...mod}) => ({
    ...mod,
    modResults: {
      ...modResults,
      contents: replaceOnce(
        modResults.contents,
        'use_expo_modules!\n',
        `use_expo_modules!(exclude: ['${STARTER}'])\n`,
      ),
    },
  }));
}

function replaceOnce(contents: string, line: string, replacement: string): string {
  // Projects that were written before have it already.
  if (contents.includes(replacement)) return contents;
  if (!contents.includes(line)) throw new Error(`The template of the native shells no longer has "${line}".`);
  return contents.replace(line, replacement);
}
