import {execFileSync} from 'node:child_process';
import {accessSync, constants} from 'node:fs';
import {delimiter, join} from 'node:path';

/** What each is called on the PATH, and the packages that bring it to Debian. */
const browsers = {
  Chromium: {
    names: ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'],
    packages: ['chromium'],
  },
  Firefox: {names: ['firefox-esr', 'firefox'], packages: ['firefox-esr']},
  WebKit: {names: ['WebKitWebDriver'], packages: ['webkit2gtk-driver', 'xvfb']},
};

function findOnPath(names) {
  for (const folder of process.env.PATH.split(delimiter)) {
    for (const name of names) {
      try {
        accessSync(join(folder, name), constants.X_OK);
        return join(folder, name);
      } catch {
        // not here
      }
    }
  }
}

function install(packages) {
  try {
    execFileSync('apt-get', ['update', '-qq'], {stdio: 'ignore'});
    execFileSync('apt-get', ['install', '-y', '-qq', ...packages], {stdio: 'ignore'});
  } catch {
    // `findBrowser` says what to do.
  }
}

/** A browser of the tests: the one that a variable such as FIREFOX names, else one on the PATH, else a new one. */
export function findBrowser(browser) {
  const {names, packages} = browsers[browser];
  const variable = browser.toUpperCase();
  const found = process.env[variable] || findOnPath(names);
  if (found) return found;
  if (process.getuid?.() === 0) install(packages);
  const installed = findOnPath(names);
  if (!installed) {
    const command = `apt-get install ${packages.join(' ')}`;
    console.log(`Not tested in ${browser}: install it (Debian: ${command}) or name it in ${variable}.`);
  }
  return installed;
}

/** Most tests can't do without this one. */
export const findChromium = () => findBrowser('Chromium') ?? process.exit(1);
