import {test as base, type Locator} from '@playwright/test';

export {expect, type FileChooser, type Locator, type Page, type Route} from '@playwright/test';

/** Playwright's `test`, whose clicks follow each other no quicker than those of people. */
export const test = base.extend({
  async page({page}, use) {
    await page.context().addInitScript(() => {
      const note = (lastClick: MouseEvent) => Object.assign(globalThis, {lastClick});
      addEventListener('click', note, true);
    });
    // All locators share these two.
    const shared: Locator = Object.getPrototypeOf(page.locator('html'));
    const {click, dblclick} = shared;
    const afterPause = (press: typeof click) =>
      async function (this: Locator, options?: Parameters<typeof click>[0]) {
        if (!options?.force) {
          await click.call(this, {...options, trial: true});
          await this.evaluate(pause);
        }
        await press.call(this, options);
      };
    Object.assign(shared, {click: afterPause(click), dblclick: afterPause(dblclick)});
    await use(page);
    Object.assign(shared, {click, dblclick});
  },
});

/**
 * Runs in the page. For half a second after a click, what has newly come to lie at that place takes none: it could be the
 * second half of a double click.
 */
function pause(element: Element) {
  const {lastClick} = globalThis as typeof globalThis & {lastClick?: MouseEvent};
  if (!lastClick) return;
  const {height, width, x, y} = element.getBoundingClientRect();
  const distance = Math.hypot(x + width / 2 - lastClick.clientX, y + height / 2 - lastClick.clientY);
  if (distance > 30) return;
  const waitedMs = performance.now() - lastClick.timeStamp;
  return new Promise(resolve => setTimeout(resolve, 500 - waitedMs));
}
