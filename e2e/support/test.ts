import {test as base, type Locator} from '@playwright/test';

export {expect, type FileChooser, type Locator, type Page, type Route} from '@playwright/test';

/** For half a second after a press, what comes to lie at that place takes none. People are never that quick. */
const PAUSE_MS = 500;
const REACH = 30;

/** Playwright's `test`, whose clicks come as late as those of people. */
export const test = base.extend({
  async context({context}, use) {
    await context.addInitScript(noteClicks);
    await use(context);
  },
  async page({page}, use) {
    // All locators share these two.
    const shared: Locator = Object.getPrototypeOf(page.locator('html'));
    const {click, dblclick} = shared;
    const afterPause = (press: typeof click) =>
      async function (this: Locator, options?: Parameters<typeof click>[0]) {
        if (!options?.force) {
          await click.call(this, {...options, trial: true});
          await this.evaluate(pause, {PAUSE_MS, REACH});
        }
        await press.call(this, options);
      };
    Object.assign(shared, {click: afterPause(click), dblclick: afterPause(dblclick)});
    await use(page);
    Object.assign(shared, {click, dblclick});
  },
});

type Clicked = typeof globalThis & {lastClick?: MouseEvent};

/** Runs in the page, as does the next one. */
function noteClicks() {
  const note = (lastClick: MouseEvent) => Object.assign(globalThis, {lastClick});
  addEventListener('click', note, true);
}

function pause(element: Element, {PAUSE_MS, REACH}: {PAUSE_MS: number; REACH: number}) {
  const {lastClick} = globalThis as Clicked;
  const {height, width, x, y} = element.getBoundingClientRect();
  if (!lastClick || Math.hypot(x + width / 2 - lastClick.clientX, y + height / 2 - lastClick.clientY) > REACH)
    return;
  const waitedMs = performance.now() - lastClick.timeStamp;
  return new Promise(resolve => setTimeout(resolve, PAUSE_MS - waitedMs));
}
