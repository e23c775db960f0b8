import {defineConfig, devices} from '@playwright/test';

/** `scripts/test/browser.mjs` starts the web site and its back-end, and says here where they are. */
const {CHROMIUM, HOST_RULES, WEB_ADDRESS} = process.env;

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // One hiccup of a busy machine fails nothing; what needed its second try is listed as flaky.
  retries: 1,
  workers: 4,
  // A busy machine takes its time.
  timeout: 120_000,
  expect: {timeout: 15_000},
  reporter: process.env.CI ? 'line' : 'list',
  use: {
    baseURL: WEB_ADDRESS,
    launchOptions: {executablePath: CHROMIUM, args: [`--host-resolver-rules=${HOST_RULES}`]},
    locale: 'en-US',
    timezoneId: 'America/New_York',
    trace: 'retain-on-failure',
  },
  projects: [
    {
      name: 'phone',
      testIgnore: 'engines/**',
      use: {...devices['Pixel 7'], viewport: {width: 390, height: 844}},
    },
    {name: 'desktop', testIgnore: 'engines/**', use: {viewport: {width: 1280, height: 900}}},
    {name: 'engines', testMatch: 'engines/*.spec.ts'},
  ],
});
