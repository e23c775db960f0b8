import 'tsx/cjs'; // lets the build read the application's own table of settings
import type {ExpoConfig} from 'expo/config';
import {version} from './package.json';
import {readBuildSettings} from './src/services/settings/read';

const settings = readBuildSettings();
const isProduction = settings.APP_ENV === 'production';
/** Whoever has the live application can read its settings. */
const shippedSettings = isProduction ? {...settings, PERSONA_PASSWORD: ''} : settings;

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
  ],
  web: {
    bundler: 'metro',
    output: 'single',
    lang: 'en-US',
    themeColor: '#FFFFFF',
    favicon: './assets/favicon.png',
  },
  ios: {bundleIdentifier: isProduction ? 'com.tovra.members' : 'com.tovra.members.development'},
  android: {
    package: isProduction ? 'com.tovra.members' : 'com.tovra.members.development',
    adaptiveIcon: {foregroundImage: './assets/android-icon.png', backgroundColor: '#FFFFFF'},
  },
  runtimeVersion: '4.13.3',
  experiments: {reactCompiler: true},
  extra: {settings: shippedSettings},
};

export default config;
