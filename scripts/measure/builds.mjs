import {exportWeb} from '../exportWeb.mjs';
import {run} from '../run.mjs';

/** The production build that members get, and a page that shows one line on the bare framework. */
export const applicationFolder = 'dist/measure/application';
export const emptyPageFolder = 'dist/measure/empty-page';

async function check(build) {
  const {code, output} = await build;
  if (code !== 0) throw new Error(output);
}

/** Builds both for the browser. The empty page is a project of its own, without any of our settings. */
export const buildPages = () =>
  Promise.all([
    check(exportWeb(applicationFolder, {env: {APP_ENV: 'production'}})),
    check(
      run(
        `cd scripts/measure/emptyPage && ../../../node_modules/.bin/expo export --platform web --output-dir ../../../${emptyPageFolder}`,
      ),
    ),
  ]);
