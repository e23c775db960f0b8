import {readdirSync, statSync} from 'node:fs';
import {join} from 'node:path';
import {measureFiles} from '../bundler/sizes.mjs';
import {applicationFolder, phonesFolder} from './builds.mjs';

/** The heaviest files that a browser loads, compressed, and the program that each phone carries. */
export const measureBundles = () => [
  ...measureFiles(applicationFolder)
    .slice(0, 5)
    .map(({name, ...size}) => ({name: `Browser: ${name}`, ...size})),
  ...readdirSync(phonesFolder, {recursive: true})
    .filter(path => path.endsWith('.hbc'))
    .map(path => ({
      name: path.includes('android') ? 'Program for Android' : 'Program for iOS',
      value: Math.round(statSync(join(phonesFolder, path)).size / 100_000) / 10,
      unit: 'MB',
    })),
];
