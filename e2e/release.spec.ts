import {cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import type {AddressInfo} from 'node:net';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {serve} from '../scripts/serve.mjs';
import {fillInLogin, newMember, pressTab} from './support/member';
import {expect, test} from './support/test';

test.skip(({isMobile}) => !isMobile, 'A release is the same in every window');

const SCRIPTS = '_expo/static/js/web';

/** A site of the test's own, whose files it may change. */
async function publishSite() {
  const folder = mkdtempSync(join(tmpdir(), 'site-'));
  cpSync(process.env.WEB_FOLDER!, folder, {recursive: true});
  const server = await serve(folder, 0);
  const address = `http://localhost:${(server.address() as AddressInfo).port}`;
  return {
    address,
    folder,
    [Symbol.dispose]() {
      server.close();
      rmSync(folder, {recursive: true});
    },
  };
}

test('a script that was missing once is there at the next visit', async ({page}) => {
  using site = await publishSite();
  const askForScript = async () => {
    await page.goto(`${site.address}/login`);
    return page.evaluate(async path => (await fetch(path)).status, `/${SCRIPTS}/next-0123.js`);
  };
  expect(await askForScript()).toBe(404);
  writeFileSync(join(site.folder, SCRIPTS, 'next-0123.js'), '');
  expect(await askForScript()).toBe(200);
});

test('a page that misses a file after a release goes on with the new one', async ({page}) => {
  using site = await publishSite();
  const folder = join(site.folder, SCRIPTS);
  const payments = readdirSync(folder).find(name => name.startsWith('PaymentScreen-'))!;
  const code = readFileSync(join(folder, payments));
  rmSync(join(folder, payments));
  await page.goto(`${site.address}/login`);
  await fillInLogin(page, newMember(201));
  await expect(page.getByRole('heading', {name: 'Home'})).toBeVisible();

  writeFileSync(join(folder, payments), code);
  const renamed = (text: string) => text.replace(/-(\w{32}\.js)/g, '-new$1');
  for (const name of readdirSync(folder)) {
    writeFileSync(join(folder, renamed(name)), renamed(readFileSync(join(folder, name), 'utf8')));
    rmSync(join(folder, name));
  }
  const startPage = join(site.folder, 'index.html');
  writeFileSync(startPage, renamed(readFileSync(startPage, 'utf8')));

  await pressTab(page, 'Payments');
  await expect(page.getByText('Make a payment')).toBeVisible();
  await expect(page.locator('body > script')).toHaveAttribute('src', /-new/);
});
