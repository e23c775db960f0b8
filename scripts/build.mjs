import {exportWeb} from './exportWeb.mjs';
import {run} from './run.mjs';

/** Builds the web site and both phone bundles in release mode, into `dist/`. */
const shown = {isShown: true};
const web = await exportWeb('dist/web', shown);
if (web.code !== 0) process.exit(web.code);
const phones = await run(
  'expo export --platform ios --platform android --output-dir dist/ios-android',
  shown,
);
process.exit(phones.code);
