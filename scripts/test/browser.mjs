import {tsImport} from 'tsx/esm/api';
import {findHeavyFiles} from '../bundler/sizes.mjs';
import {exportWeb} from '../exportWeb.mjs';
import {quote, run} from '../run.mjs';
import {serve} from '../serve.mjs';
import {findBrowser, findChromium} from './findBrowser.mjs';

/**
 * Builds the web site as a test build and drives it in Chromium, and along one short road also in Firefox and
 * WebKit. Its back-end is the test server, over real HTTP; an address with `?persona=` is answered within the page.
 * `--no-build` takes the last build, all other words go to Playwright. Both servers take any free port, so that
 * several of these can run side by side.
 */
const folder = 'dist/browser-tests';
/** The build names this host; Chromium is told where it answers. A port in the build would make each build anew. */
const BACK_END_HOST = 'back-end.test';

const chromium = findChromium();

const words = process.argv.slice(2);
if (!words.includes('--no-build')) {
  const build = await exportWeb(folder, {
    env: {APP_ENV: 'staging', TOVRA_API_PROD: `http://${BACK_END_HOST}/`},
  });
  if (build.code !== 0) {
    console.error(build.output);
    process.exit(1);
  }
}

const {startTestServer} = await tsImport('../../testServer/server.ts', import.meta.url);
const backEnd = await startTestServer();
const site = await serve(folder, 0);
const tests = words.filter(word => word !== '--no-build');
const {code} = await run(['playwright test', ...tests.map(quote)].join(' '), {
  isShown: true,
  env: {
    CHROMIUM: chromium,
    FIREFOX: findBrowser('Firefox'),
    WEBKIT: findBrowser('WebKit'),
    HOST_RULES: `MAP ${BACK_END_HOST} ${new URL(backEnd.url).host}`,
    TEST_SERVER: backEnd.url,
    WEB_ADDRESS: `http://localhost:${site.address().port}`,
    WEB_FOLDER: folder,
  },
});
const heavyFiles = findHeavyFiles(folder);
if (heavyFiles.length > 0) console.error(heavyFiles.join('\n'));
process.exit(code || heavyFiles.length);
