import {exportPhones} from '../exportPhones.mjs';
import {exportWeb} from '../exportWeb.mjs';
import {run} from '../run.mjs';

/** The production builds that members get, and an application of one line on the bare framework, for browsers and phones. */
export const applicationFolder = 'dist/measure/application';
export const phonesFolder = 'dist/measure/phones';
export const emptyPageFolder = 'dist/measure/empty-page';
/** What phones carry is bytecode; the simulated phone runs plain script. */
export const phoneScriptsFolder = 'dist/measure/phone-scripts';

/** The host of the back-end in these builds. */
export const BACK_END_HOST = 'back-end.test';

/** What a live site has switched on costs time too. */
const liveSettings = {
  APP_ENV: 'production',
  SEGMENT_WEB_PROD: 'key',
  SENTRY_PUBLIC_DSN_WEB_PROD: 'https://key@reports.test/1',
  TOVRA_API_PROD: `http://${BACK_END_HOST}/`,
};

async function check(build) {
  const {code, output} = await build;
  if (code !== 0) throw new Error(output);
}

/** Builds everything that is measured. The empty page is a project of its own, without any of our settings. */
export async function buildAll() {
  await Promise.all([
    check(exportWeb(applicationFolder, {env: liveSettings})),
    check(
      run(
        `cd scripts/measure/emptyPage && ../../../node_modules/.bin/expo export --platform all --no-bytecode --output-dir ../../../${emptyPageFolder}`,
      ),
    ),
  ]);
  await check(
    run(`expo export --platform ios --platform android --output-dir ${phonesFolder}`, {env: liveSettings}),
  );
  await check(exportPhones(phoneScriptsFolder));
}
