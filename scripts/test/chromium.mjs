import {execFileSync} from 'node:child_process';
import {accessSync, constants} from 'node:fs';
import {delimiter, join} from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

function findOnPath() {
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

/** The browser of the browser tests: the one that CHROMIUM names, else one on the PATH, else a new one. */
export function findChromium() {
  const found = process.env.CHROMIUM || findOnPath();
  if (found) return found;
  if (process.getuid?.() === 0) {
    try {
      execFileSync('apt-get', ['update', '-qq'], {stdio: 'ignore'});
      execFileSync('apt-get', ['install', '-y', '-qq', 'chromium'], {stdio: 'ignore'});
    } catch {
      // said below
    }
  }
  return findOnPath();
}

export const howToGetChromium =
  'The browser tests need Chromium: install it (Debian: apt-get install chromium) or set CHROMIUM to its path.';
