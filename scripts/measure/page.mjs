import {chromium} from '@playwright/test';
import {serve} from '../serve.mjs';
import {findChromium} from '../test/chromium.mjs';

/** Opens a page of an exported build for the first time, as a new visitor does. */
export async function withNewVisitor(folder, path, visit) {
  const server = await serve(folder, 0);
  const browser = await chromium.launch({executablePath: findChromium()});
  try {
    const page = await browser.newPage({viewport: {width: 390, height: 844}});
    await page.addInitScript(watchLoginForm);
    return await visit(page, `http://localhost:${server.address().port}${path}`);
  } finally {
    await browser.close();
    server.close();
  }
}

/** Notes, in the page itself, when the login form has been drawn and which scripts it took. */
function watchLoginForm() {
  window.loginForm = new Promise(resolve => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('input[type=password]')) return;
      observer.disconnect();
      const files = performance.getEntriesByType('resource').map(({name}) => new URL(name).pathname);
      const scripts = files.filter(path => path.endsWith('.js'));
      // The frame after the change shows it.
      requestAnimationFrame(() => setTimeout(() => resolve({readyMs: performance.now(), scripts})));
    }).observe(document, {childList: true, subtree: true});
  });
}

export const waitForLoginForm = page => page.evaluate(() => window.loginForm);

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
