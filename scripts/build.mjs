import {mkdirSync, readdirSync, renameSync, rmSync} from 'node:fs';
import {dirname, join} from 'node:path';
import {exportWeb} from './exportWeb.mjs';
import {run} from './run.mjs';

/**
 * Builds the web site and both phone bundles in release mode, into `dist/`. Their source maps are kept apart, in
 * `dist/source-maps`: whoever has them has our source.
 */
const shown = {isShown: true};
const platforms = '--platform ios --platform android';
const builds = {
  web: () => exportWeb('dist/web', {...shown, hasSourceMaps: true}),
  'ios-android': () => run(`expo export ${platforms} --output-dir dist/ios-android --source-maps`, shown),
};

for (const [name, build] of Object.entries(builds)) {
  const {code} = await build();
  if (code !== 0) process.exit(code);
  setSourceMapsApart(join('dist', name), join('dist/source-maps', name));
}

function setSourceMapsApart(folder, target) {
  rmSync(target, {force: true, recursive: true});
  for (const file of readdirSync(folder, {recursive: true}).filter(path => path.endsWith('.map'))) {
    mkdirSync(dirname(join(target, file)), {recursive: true});
    renameSync(join(folder, file), join(target, file));
  }
}
