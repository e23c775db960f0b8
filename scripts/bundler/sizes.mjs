import {readdirSync, readFileSync} from 'node:fs';
import {basename, join} from 'node:path';
import {gzipSync} from 'node:zlib';

/** In KB, compressed. Members load these three after every release, before they see a thing of their own. */
const limits = {'Before the login form': 170, laterPart: 150, screens: 70};
const PAGE_LIMIT = 50;

/** Live members never load these. */
const testBuildsOnly = ['ComponentCatalogue', 'DevMenuModal', 'developmentAnswers', 'fixtureLibrary'];

const sizeInKB = path => Math.round(gzipSync(readFileSync(path)).length / 100) / 10;

/** What the files of an exported web site weigh, the heaviest first, each with its limit. */
export function measureFiles(folder) {
  const startPage = readFileSync(join(folder, 'index.html'), 'utf8');
  return readdirSync(folder, {recursive: true})
    .filter(path => path.endsWith('.js'))
    .map(path => {
      const file = basename(path);
      const name = startPage.includes(file) ? 'Before the login form' : file.replace(/-\w+\.js$/, '');
      return {name, value: sizeInKB(join(folder, path)), unit: 'KB', limit: limits[name] ?? PAGE_LIMIT};
    })
    .filter(({name}) => !testBuildsOnly.includes(name))
    .toSorted((one, other) => other.value - one.value);
}

/** One line for each file that is too heavy. */
export const findHeavyFiles = folder =>
  measureFiles(folder)
    .filter(({limit, value}) => value > limit)
    .map(({limit, name, value}) => `${name}: ${value} KB of code, compressed; at most ${limit} are meant`);
