require('tsx/cjs');
const {getDefaultConfig} = require('expo/metro-config');
const {readBuildSettings} = require('./src/services/settings/read');

const settings = readBuildSettings();

/** The one setting that code may test at build time, so that a production build drops what it never runs. */
process.env.EXPO_PUBLIC_APP_ENV = settings.APP_ENV;

const config = getDefaultConfig(__dirname);
/** Settings are written into the modules, so modules built with other settings are other modules. */
config.cacheVersion = JSON.stringify(settings);
/** Fonts for the browser are a third as large in this form. */
config.resolver.assetExts.push('woff2');
/** Browsers compile functions in parentheses while they download the rest, rather than when the page wants to start. */
config.transformer.minifierConfig.output.wrap_func_args = true;

module.exports = config;
