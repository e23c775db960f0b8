import {randomUUID} from 'node:crypto';
import type {Page} from '@playwright/test';
import {codeCheckToken} from '../../src/mocks/fixtures/tokens';
import {INITIAL_PASSWORD} from '../../testServer/members';

/**
 * The address of a new member, who starts with the records of a sample member. Whatever a test changes of them, no
 * other test sees. A tag decides how the back-end takes the sign-in; `testServer/sessions.ts` lists them.
 */
export const newMember = (persona: number, tag = 'new') =>
  `persona-${persona}+${tag}-${randomUUID().slice(0, 8)}@ex.test`;

/** Signs in at the test server. Everything the page then asks for goes over real HTTP. */
export async function signIn(page: Page, email: string, password = INITIAL_PASSWORD): Promise<void> {
  await page.goto('/login');
  await fillInLogin(page, email, password);
}

/** The same from a login page that is open already. */
export async function fillInLogin(page: Page, email: string, password = INITIAL_PASSWORD): Promise<void> {
  await page.getByLabel('Email text input').fill(email);
  await page.getByLabel('Password text input').fill(password);
  await page.getByTestId('login_button').click();
}

/**
 * Opens a page of a sample member at once. The answers come from within the page, so this is for what shows and
 * not for requests; what the member changes is gone with the next load.
 */
export async function openSample(page: Page, persona: number, path = '/app'): Promise<void> {
  await page.addInitScript(token => localStorage.setItem('authToken', token), codeCheckToken);
  await page.goto(`${path}?persona=${persona}`);
}

/** Presses a tab of the bar below, or of the side menu in a wide window. Its name goes on with what else there is to say. */
export const pressTab = (page: Page, title: string) =>
  page.getByRole('link', {name: new RegExp(`^${title}\\b`)}).click();

/**
 * Sets the browser's clock, which goes on from that moment. To call before the first page opens. Our own dates
 * extend `Date`, which Playwright's clock breaks.
 */
export const startOn = (page: Page, moment: string) =>
  page.addInitScript(start => {
    const RealDate = Date;
    const offset = start - RealDate.now();
    globalThis.Date = class extends RealDate {
      constructor(...values: []) {
        super(...((values.length ? values : [RealDate.now() + offset]) as []));
      }
      static override now = () => RealDate.now() + offset;
    } as DateConstructor;
  }, Date.parse(moment));
