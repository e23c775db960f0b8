import {setTimeout as wait} from 'node:timers/promises';
import {expect, test} from '@playwright/test';
import {INITIAL_PASSWORD} from '../../testServer/members';
import {newMember} from '../support/member';
import {type Browser, browsers} from './browsers';

for (const [name, start] of Object.entries(browsers)) {
  test(`${name}: a member pays and signs out, and the back key brings no page of theirs back`, async ({
    baseURL,
  }) => {
    test.skip(!start, 'not installed');
    const {close, open, press, run, see, type} = await start!();
    try {
      await open(`${baseURL}/login`);
      await type('Email text input', newMember(201));
      await type('Password text input', INITIAL_PASSWORD);
      await press('Log in');
      await press('Payments');
      await restOf(run);
      await press('Next');
      await see('Choose a date');
      await press('Next');
      await press('Confirm $803.12 payment');
      await see('Your payment is scheduled');
      await press('Done');

      const pages = await run('return history.length');
      await restOf(run);
      await open(`${baseURL}/app`);
      await see('Current Balance');
      await press('Log out');
      await see('Log in');
      await run(`document.body.textContent = ''; history.go(${pages} - history.length)`);
      await see('Log in');
      expect(await run('return document.body.innerText')).not.toContain('$');
    } finally {
      await close();
    }
  });
}

/** What still loads may change a page under a press, and browsers keep no such page to return to. */
async function restOf(run: Browser['run']): Promise<void> {
  const countFiles = () => run("return performance.getEntriesByType('resource').length");
  let count: unknown;
  do {
    count = await countFiles();
    await wait(1000);
  } while (count !== (await countFiles()));
}
