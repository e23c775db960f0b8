import {readdirSync, readFileSync} from 'node:fs';
import {posix} from 'node:path';

/** The folders from top to bottom, as the read-me lists them. The last row is for development only. */
const rows = [...readFileSync('README.md', 'utf8').matchAll(/^\| (`src\/.*?) \|/gm)].map(([, cell]) =>
  [...cell!.matchAll(/`(.*?)`/g)].map(([, folder]) => `${folder}/`),
);
const folders = rows.slice(0, -1).flat();
const placeOf = (file: string) => folders.findIndex(folder => file.startsWith(folder));

/** The store starts the background tasks, which stand above it. */
const MAY_LOOK_UP = 'src/reducers/store.ts';

/** What a file loads, types left out, as paths from the project's root. */
function importsOf(file: string): string[] {
  const statements = /^(?:import|export) (?!type )(?:[^;']* from )?'([#.][^']*)'|import\('([#.][^']*)'\)/gm;
  return [...readFileSync(file, 'utf8').matchAll(statements)].map(([, fixed, late]) => {
    const address = (fixed ?? late)!;
    return address.startsWith('#') ? address.replace('#', 'src') : posix.join(posix.dirname(file), address);
  });
}

test('files import from their own folder or from further down the table of the read-me', () => {
  const files = readdirSync('src', {encoding: 'utf8', recursive: true})
    .map(name => `src/${name.replaceAll('\\', '/')}`)
    .filter(file => /\.tsx?$/.test(file) && !/\.test\.|\/stories\./.test(file))
    .filter(file => placeOf(file) >= 0 && file !== MAY_LOOK_UP);
  expect(files.length).toBeGreaterThan(500);
  const upwards = files.flatMap(file =>
    importsOf(file)
      .filter(target => placeOf(target) >= 0 && placeOf(target) < placeOf(file))
      .map(target => `${file} imports ${target}`),
  );
  expect(upwards).toEqual([]);
});
