import 'tsx/cjs'; // lets the build read the application's own table of settings
import type {ExpoConfig} from 'expo/config';
import {version} from './package.json';
import {leaveOutAttribution} from './scripts/phones/leaveOutAttribution';
import {linkedPaths} from './src/constants/linkedPaths';
import {settingDefinitions} from './src/services/settings/definitions';
import {readBuildSettings} from './src/services/settings/read';

const settings = readBuildSettings();
const isDevelopment = settings.APP_ENV === 'development';
const isProduction = settings.APP_ENV === 'production';
/** What the application can't know by itself. Whoever has the live one can read it. */
const shippedSettings = Object.entries({...settings, ...(isProduction && {PERSONA_PASSWORD: ''})}).filter(
  ([name, value]) => value !== settingDefinitions[name as keyof typeof settings].defaultValue,
);

const linkHost = new URL(isProduction ? settings.PROD_BASE_PATH : settings.STAGING_BASE_PATH).host;

const attributionDomains = settings.ATTRIBUTION_DOMAINS.split(' ').filter(Boolean);

const versionCode = Number(settings.BUILD_NUMBER);
if (!Number.isInteger(versionCode) || versionCode < 1)
  throw new Error('BUILD_NUMBER must be a whole number.');

/** Android opens these addresses in the application, once the host confirms that they belong together. */
const opensLinksTo = (data: {host: string; pathPrefix?: string}[]) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: data.map(place => ({scheme: 'https', ...place})),
});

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
    [
      'expo-camera',
      {
        barcodeScannerEnabled: false,
        cameraPermission: 'Take photos of your bank documents.',
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-image-picker',
      {microphonePermission: false, photosPermission: 'Choose photos of your bank documents.'},
    ],
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationWhenInUsePermission: 'Find offers of merchants near you.',
        // Nobody is asked for it, but the store refuses a package that could ask without a text.
        motionUsagePermission: 'Find offers of merchants near you.',
      },
    ],
    [
      'expo-notifications',
      {
        color: '#2459C9',
        icon: './assets/notice-icon.png',
        mode: isDevelopment ? 'development' : 'production',
      },
    ],
    ['expo-secure-store', {faceIDPermission: false}],
    ...(settings.ATTRIBUTION_KEY
      ? [
          [
            '@config-plugins/react-native-branch',
            {apiKey: settings.ATTRIBUTION_KEY, iosUniversalLinkDomains: attributionDomains},
          ] as [string, object],
        ]
      : []),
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
    buildNumber: settings.BUILD_NUMBER,
    associatedDomains: [linkHost, ...attributionDomains].map(domain => `applinks:${domain}`),
    // Android needs no such word: there only debug builds may do without encryption.
    infoPlist: isDevelopment ? {} : {NSAppTransportSecurity: {NSAllowsLocalNetworking: false}},
  },
  android: {
    package: isProduction ? 'com.tovra.members' : 'com.tovra.members.development',
    versionCode,
    googleServicesFile: settings.GOOGLE_SERVICES_FILE || undefined,
    // What the template of the native shell asks for, and nothing here uses.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
    intentFilters: [
      opensLinksTo(linkedPaths.map(pathPrefix => ({host: linkHost, pathPrefix}))),
      ...(attributionDomains.length > 0 ? [opensLinksTo(attributionDomains.map(host => ({host})))] : []),
    ],
    adaptiveIcon: {foregroundImage: './assets/android-icon.png', backgroundColor: '#FFFFFF'},
  },
  runtimeVersion: '4.13.3',
  updates: readUpdates(),
  experiments: {reactCompiler: true},
  extra: {settings: Object.fromEntries(shippedSettings)},
};

export default settings.ATTRIBUTION_KEY ? config : leaveOutAttribution(config);
