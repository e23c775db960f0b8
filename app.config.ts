import 'tsx/cjs'; // lets the build read the application's own table of settings
import type {ExpoConfig} from 'expo/config';
import {version} from './package.json';
import {readBuildSettings} from './src/services/settings/read';

const settings = readBuildSettings();
const isProduction = settings.APP_ENV === 'production';
/** Whoever has the live application can read its settings. */
const shippedSettings = isProduction ? {...settings, PERSONA_PASSWORD: ''} : settings;

const linkHost = new URL(isProduction ? settings.PROD_BASE_PATH : settings.STAGING_BASE_PATH).host;

/** Updates replace the program itself, so phones take none that isn't signed by us. */
function readUpdates(): ExpoConfig['updates'] {
  const {UPDATES_CERTIFICATE, UPDATES_CHANNEL, UPDATES_URL} = settings;
  if (!UPDATES_URL) return {enabled: false};
  if (!UPDATES_CERTIFICATE) throw new Error('UPDATES_URL needs UPDATES_CERTIFICATE: updates must be signed.');
  return {
    url: UPDATES_URL,
    codeSigningCertificate: UPDATES_CERTIFICATE,
    codeSigningMetadata: {alg: 'rsa-v1_5-sha256', keyid: 'main'},
    requestHeaders: {'expo-channel-name': UPDATES_CHANNEL},
  };
}

const config: ExpoConfig = {
  name: 'Tovra',
  slug: 'tovra',
  version,
  scheme: 'tovra',
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  plugins: [
    ['expo-splash-screen', {image: './assets/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF'}],
    ['expo-local-authentication', {faceIDPermission: 'Log in to Tovra with Face ID.'}],
    ['expo-camera', {cameraPermission: 'Take photos of your bank documents.', microphonePermission: false}],
    ['expo-image-picker', {photosPermission: 'Choose photos of your bank documents.'}],
    ['expo-location', {locationWhenInUsePermission: 'Find offers near you.'}],
    'expo-notifications',
    'expo-secure-store',
  ],
  web: {
    bundler: 'metro',
    output: 'single',
    lang: 'en-US',
    themeColor: '#FFFFFF',
    favicon: './assets/favicon.png',
  },
  ios: {
    bundleIdentifier: isProduction ? 'com.tovra.members' : 'com.tovra.members.development',
    associatedDomains: [`applinks:${linkHost}`],
  },
  android: {
    package: isProduction ? 'com.tovra.members' : 'com.tovra.members.development',
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: {scheme: 'https', host: linkHost},
      },
    ],
    adaptiveIcon: {foregroundImage: './assets/android-icon.png', backgroundColor: '#FFFFFF'},
  },
  runtimeVersion: '4.13.3',
  updates: readUpdates(),
  experiments: {reactCompiler: true},
  extra: {settings: shippedSettings},
};

export default config;
