import {spawn} from 'node:child_process';
import {run} from '../run.mjs';
import {serve} from '../serve.mjs';
import {findChromium, howToGetChromium} from './chromium.mjs';

/**
 * Builds the web site as a test build and drives it in Chromium. Its back-end is the test server, over real
 * HTTP; an address with `?persona=` is answered within the page. `--no-build` takes the last build.
 */
const WEB_PORT = 5101;
const BACK_END_PORT = 5102;
const folder = 'dist/browser-tests';

const chromium = findChromium();
if (!chromium) {
  console.error(howToGetChromium);
  process.exit(1);
}

const words = process.argv.slice(2);
if (!words.includes('--no-build')) {
  const build = await run(`expo export --platform web --output-dir ${folder}`, {
    env: {APP_ENV: 'staging', TOVRA_API_PROD: `http://localhost:${BACK_END_PORT}/`},
  });
  if (build.code !== 0) {
    console.error(build.output);
    process.exit(1);
  }
}

const backEnd = spawn('node_modules/.bin/tsx', ['testServer/main.ts', '--port', String(BACK_END_PORT)], {
  stdio: 'inherit',
});
const site = await serve(folder, WEB_PORT);
const tests = words.filter(word => word !== '--no-build').join(' ');
const {code} = await run(`playwright test ${tests}`, {isShown: true, env: {CHROMIUM: chromium}});
backEnd.kill();
site.close();
process.exit(code);
