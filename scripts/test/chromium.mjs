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

function install() {
  try {
    execFileSync('apt-get', ['update', '-qq'], {stdio: 'ignore'});
    execFileSync('apt-get', ['install', '-y', '-qq', 'chromium'], {stdio: 'ignore'});
  } catch {
    // `findChromium` says what to do.
  }
}

/** The browser of the tests: the one that CHROMIUM names, else one on the PATH, else a new one. */
export function findChromium() {
  const found = process.env.CHROMIUM || findOnPath();
  if (found) return found;
  if (process.getuid?.() === 0) install();
  const installed = findOnPath();
  if (installed) return installed;
  console.error(
    'The tests need Chromium: install it (Debian: apt-get install chromium) or name it in CHROMIUM.',
  );
  process.exit(1);
}
