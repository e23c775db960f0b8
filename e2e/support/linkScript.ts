import type {Page} from '@playwright/test';
import {createLinkScript} from '../../src/mocks/createLinkScript';

/** Plays the script of the bank-linking service, by the same interface. Everything else goes over real HTTP. */
export const playLinkScript = (page: Page) =>
  page.route('**/link-initialize.js', route =>
    route.fulfill({
      body: `globalThis.Plaid = (${createLinkScript})()`,
      contentType: 'text/javascript',
    }),
  );

/** The window that the script lays over the page. */
export const linkingWindow = (page: Page) => page.getByTitle('Linking a bank');

export const endLinking = (page: Page, ending: string) =>
  linkingWindow(page).contentFrame().getByRole('button', {name: ending}).click();
