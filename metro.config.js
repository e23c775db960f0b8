require('tsx/cjs');
const {getDefaultConfig} = require('expo/metro-config');
const {default: appConfig} = require('./app.config');
const {fillFiles} = require('./scripts/bundler/fillFiles');
const {trimClients} = require('./scripts/bundler/trimClients');
const {readBuildSettings} = require('./src/services/settings/read');

const settings = readBuildSettings();

/** The one setting that code may test at build time, so that a production build drops what it never runs. */
process.env.EXPO_PUBLIC_APP_ENV = settings.APP_ENV;

/**
 * A hint that browsers look for in the first line of a script: they compile all of it while it downloads, rather
 * than function by function when the page wants to start. Nearly all of the first script runs at once.
 */
const compileHint = {
  dependencies: new Map(),
  getSource: () => Buffer.from(''),
  inverseDependencies: new Set(),
  output: [{type: 'js/script/virtual', data: {code: '//# allFunctionsCalledOnLoad', lineCount: 1, map: []}}],
  path: '__compile_hint__',
};

const config = getDefaultConfig(__dirname, {
  unstable_beforeAssetSerializationPlugins: [
    ({premodules}) => (premodules.length > 0 ? [compileHint, ...premodules] : premodules),
  ],
});
/** These and absolute paths are written into the modules: built with others, they are other modules. */
config.cacheVersion = JSON.stringify([__dirname, appConfig]);
/** Fonts for the browser are a third as large in this form. */
config.resolver.assetExts.push('woff2');

const trimmedClients = trimClients(__dirname);
config.resolver.resolveRequest = (context, name, platform) => {
  // Animations would bring all kinds of lists along.
  if (platform === 'web' && /\/Animated(Flat|Section)List$/.test(name)) return {type: 'empty'};
  const found = context.resolveRequest(context, name, platform);
  const trimmed = platform === 'web' && trimmedClients.get(found.filePath);
  return trimmed ? {...found, filePath: trimmed} : found;
};

/** Phones have the whole program at hand and run each module when it is first needed, not all before the first screen. */
config.transformer.getTransformOptions = async (_entries, {platform}) => ({
  transform: {experimentalImportSupport: true, inlineRequires: platform !== 'web'},
});

const {customSerializer} = config.serializer;
config.serializer.customSerializer = (entry, premodules, graph, options) => {
  const hasFiles = options.serializerOptions?.splitChunks;
  const isCatalogue = path => path.endsWith('/ComponentCatalogue.tsx');
  const dependencies = hasFiles ? fillFiles(graph.dependencies, entry, isCatalogue) : graph.dependencies;
  return customSerializer(entry, premodules, {...graph, dependencies}, options);
};
module.exports = config;
