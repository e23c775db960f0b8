import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {gzipSync} from 'node:zlib';
import {applicationFolder} from './builds.mjs';
import {waitForLoginForm, withNewVisitor} from './page.mjs';

const sizeInKB = paths =>
  Math.round(
    paths.reduce((size, path) => size + gzipSync(readFileSync(join(applicationFolder, path))).length, 0) /
      1000,
  );

/** The JavaScript that a browser loads until members can sign in, and all there is; compressed. */
export async function measureBundles() {
  const {scripts} = await withNewVisitor(applicationFolder, '/login', async (page, address) => {
    await page.goto(address, {waitUntil: 'commit'});
    return waitForLoginForm(page);
  });
  const all = readdirSync(applicationFolder, {recursive: true}).filter(file => file.endsWith('.js'));
  return [
    {name: 'JavaScript until the login screen', value: sizeInKB(scripts), unit: 'KB', limit: 300},
    {name: 'JavaScript in all', value: sizeInKB(all), unit: 'KB'},
  ];
}
