import {setTimeout as wait} from 'node:timers/promises';
import {chromium} from '@playwright/test';
import {type Driver, persist, startFirefox, startWebKit} from './webDriver';

/** What a short road through the application takes, whichever browser it leads through. */
export interface Browser {
  open: (address: string) => Promise<unknown>;
  /** Presses what bears this text or label. */
  press: (name: string) => Promise<unknown>;
  type: (name: string, text: string) => Promise<unknown>;
  /** Ends once such a text is there. */
  see: (name: string) => Promise<unknown>;
  /** Runs a script in the page and gives what it returns. */
  run: (script: string) => Promise<unknown>;
  close: () => Promise<unknown>;
}

const {CHROMIUM, FIREFOX, HOST_RULES, TEST_SERVER = '', WEBKIT} = process.env;

/** The browsers that are installed. `scripts/test/browser.mjs` says where they are, and which are missing. */
export const browsers: Record<string, (() => Promise<Browser>) | undefined> = {
  Chromium: startChromium,
  Firefox: FIREFOX ? async () => drive(await startFirefox(FIREFOX, backEnd())) : undefined,
  WebKit: WEBKIT ? async () => drive(await startWebKit(WEBKIT, backEnd())) : undefined,
};

const backEnd = () => new URL(TEST_SERVER).host;

/** A sheet's main button takes no press before its member can have read it. */
const isUsable = 'not(ancestor-or-self::*[@aria-disabled="true"])';
const pathTo = (name: string) => `//*[@aria-label="${name}" or text()="${name}"][${isUsable}]`;

/** For half a second after a press, what comes to lie at that place takes none. People are never that quick. */
const PAUSE_MS = 500;

/** As members have it: a test's Chromium would forget each page that it leaves. */
async function startChromium(): Promise<Browser> {
  const browser = await chromium.launch({
    executablePath: CHROMIUM,
    args: [`--host-resolver-rules=${HOST_RULES}`],
    ignoreDefaultArgs: ['--disable-back-forward-cache'],
  });
  const page = await browser.newPage();
  const find = (name: string) => page.locator(pathTo(name)).first();
  return {
    open: address => page.goto(address),
    async press(name) {
      await wait(PAUSE_MS);
      await find(name).click();
    },
    type: (name, text) => find(name).fill(text),
    see: name => find(name).waitFor(),
    run: script => page.evaluate(`(() => {${script}})()`),
    close: () => browser.close(),
  };
}

async function drive({send, close}: Driver): Promise<Browser> {
  await send('resize', {width: 1280, height: 900});
  async function find(name: string) {
    const element = await send('find', {using: 'xpath', value: pathTo(name)});
    return Object.values(element as object)[0];
  }
  return {
    open: url => send('open', {url}),
    async press(name) {
      await wait(PAUSE_MS);
      await persist(async () => send('click', {id: await find(name)}));
    },
    type: (name, text) => persist(async () => send('type', {id: await find(name), text})),
    see: name => persist(() => find(name)),
    run: script => send('run', {script, args: []}),
    close,
  };
}
