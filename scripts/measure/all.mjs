import {chromium} from '@playwright/test';
import {tsImport} from 'tsx/esm/api';
import {findChromium} from '../test/findBrowser.mjs';
import {buildAll} from './builds.mjs';
import {measureBundles} from './bundles.mjs';
import {measureFilter} from './filter.mjs';
import {measurePayment} from './payment.mjs';
import {measureWaits} from './waits.mjs';

/** Prints what the application costs a member's browser or phone. `--no-build` measures the last builds. */
if (!process.argv.includes('--no-build')) await buildAll();
const {measureFeed} = await tsImport('./feed.ts', import.meta.url);
const {measurePhones} = await tsImport('./phones.ts', import.meta.url);
const {measureState} = await tsImport('./state.ts', import.meta.url);

// The package of the browser can be loaded only once, so modules that come through `tsImport` are handed one.
const browser = await chromium.launch({executablePath: findChromium()});
const rows = [
  ...measureBundles(),
  ...(await measureWaits()),
  ...(await measurePhones(browser)),
  ...measureState(),
  ...measureFeed(),
  ...(await measureFilter()),
  ...(await measurePayment()),
];
await browser.close();
console.table(Object.fromEntries(rows.map(({name, ...figures}) => [name, figures])));
