import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {chromium} from '@playwright/test';
import {tsImport} from 'tsx/esm/api';
import {serve} from '../serve.mjs';
import {findChromium} from '../test/findBrowser.mjs';
import {BACK_END_HOST} from './builds.mjs';

const {startTestServer} = await tsImport('../../testServer/server.ts', import.meta.url);
const {INITIAL_PASSWORD} = await tsImport('../../testServer/members.ts', import.meta.url);

/**
 * Lets a new visitor come to an exported build. Each call of `openBrowser` starts the visitor's browser anew, which has
 * kept its files. The test server answers as the back-end; outside services can't be reached.
 */
export async function withNewVisitor(folder, visit) {
  const backEnd = await startTestServer();
  const server = await serve(folder, 0);
  const hosts = `MAP ${BACK_END_HOST} ${new URL(backEnd.url).host}, MAP * ~NOTFOUND, EXCLUDE localhost`;
  const profile = mkdtempSync(join(tmpdir(), 'visitor-'));
  let browser;
  const openBrowser = async () => {
    await browser?.close();
    browser = await chromium.launchPersistentContext(profile, {
      args: [`--host-resolver-rules=${hosts}`],
      executablePath: findChromium(),
      viewport: {width: 390, height: 844},
    });
    await browser.addInitScript(watchPage);
    return browser.newPage();
  };
  try {
    return await visit({address: `http://localhost:${server.address().port}/`, backEnd, openBrowser});
  } finally {
    await browser?.close();
    server.close();
    await backEnd.close();
    rmSync(profile, {force: true, recursive: true});
  }
}

/** Notes, in the page itself, when "Log in" is pressed and when the login form and the balance have been drawn. */
function watchPage() {
  window.moments = {start: 0};
  const watch = name => {
    let note;
    window.moments[name] = new Promise(resolve => {
      note = resolve;
    });
    return note;
  };
  const signs = [
    [watch('loginForm'), () => document.querySelector('input[type=password]')],
    [
      watch('balance'),
      () => document.querySelector('[data-testid=currentBalance]')?.textContent.includes('$'),
    ],
  ];
  new MutationObserver(() => {
    for (const sign of signs) {
      const [note, isThere] = sign;
      if (!note || !isThere()) continue;
      sign[0] = undefined;
      // The frame after the change shows it.
      requestAnimationFrame(() => setTimeout(() => note(performance.now())));
    }
  }).observe(document, {characterData: true, childList: true, subtree: true});
  document.addEventListener(
    'click',
    ({target}) => {
      if (target.closest('[data-testid=login_button]')) window.moments.start = performance.now();
    },
    true,
  );
}

/** How long it took until the login form or the balance showed: from the opening of the page, or from "Log in". */
export const waitFor = (page, name) =>
  page.evaluate(async wanted => (await window.moments[wanted]) - window.moments.start, name);

/** Fills in the login form and sends it. */
export async function signIn(page) {
  await page.getByLabel('Email text input').fill('persona-201@ex.test');
  await page.getByLabel('Password text input').fill(INITIAL_PASSWORD);
  await page.getByTestId('login_button').click();
}

/** Waits for the page to show anything, and tells how long that took. */
export const firstPaintMs = page =>
  page.evaluate(
    () =>
      new Promise(resolve => {
        new PerformanceObserver(list => {
          const paint = list.getEntriesByName('first-contentful-paint')[0];
          if (paint) resolve(paint.startTime);
        }).observe({type: 'paint', buffered: true});
      }),
  );
