import {defineConfig, devices} from '@playwright/test';

/** Ports of the exported web build and of the back-end it talks to; `scripts/test/browser.mjs` starts both. */
const baseURL = process.env.WEB_ADDRESS ?? 'http://localhost:5101';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  retries: 0,
  workers: 4,
  timeout: 30_000,
  reporter: process.env.CI ? 'line' : 'list',
  use: {
    baseURL,
    launchOptions: {executablePath: process.env.CHROMIUM},
    locale: 'en-US',
    timezoneId: 'America/New_York',
    trace: 'retain-on-failure',
  },
  projects: [
    {name: 'phone', use: {...devices['Pixel 7'], viewport: {width: 390, height: 844}}},
    {name: 'desktop', use: {viewport: {width: 1280, height: 900}}},
  ],
});
