import {fillInLogin, newMember, signIn} from './support/member';
import {expect, type Page, type Route, test} from './support/test';

/** The sign-in form shows first; the file with everything else may come late, or not at all. */

test.skip(({isMobile}) => !isMobile, 'The pages outside a session are the same in a wide window');

const onLaterPart = (page: Page, handler: (route: Route) => Promise<void>) =>
  page.route('**/laterPart-*.js', handler);

test('a sign-in before everything has loaded counts, once, and leads to the page asked for', async ({
  page,
}) => {
  let load = () => {};
  const isDue = new Promise<void>(resolve => {
    load = resolve;
  });
  await onLaterPart(page, async route => {
    await isDue;
    await route.continue();
  });
  const signIns: string[] = [];
  page.on('request', request => {
    if (request.method() === 'POST' && request.url().includes('/api/login')) signIns.push(request.url());
  });

  // The page goes on loading until the file has come.
  await page.goto('/app/payments', {waitUntil: 'commit'});
  await fillInLogin(page, newMember(201));
  await expect(page.getByTestId('login_button')).toHaveText('Logging in...');
  await page.getByLabel('Password text input').press('Enter');
  load();
  await expect(page.getByTestId('overview-tab')).toBeVisible();
  await expect(page).toHaveURL(/\/app\/payments$/);
  expect(signIns).toHaveLength(1);
});

test('whoever loses the network after the sign-in, or as a session goes on, reads why nothing comes', async ({
  page,
}) => {
  let isOnline = false;
  await page.route('**/screens-*.js', route => (isOnline ? route.continue() : route.abort()));
  await signIn(page, newMember(201));
  await expect(page.getByText(/Please check your connection/)).toBeVisible();
  isOnline = true;
  await expect(page.getByTestId('overview-tab')).toBeVisible();

  isOnline = false;
  await page.reload();
  await expect(page.getByText(/Please check your connection/)).toBeVisible();
  isOnline = true;
  await expect(page.getByTestId('overview-tab')).toBeVisible();
});

test('says so when the rest does not load, and goes on once it does', async ({page}) => {
  let isOnline = false;
  await onLaterPart(page, route => (isOnline ? route.continue() : route.abort()));
  await signIn(page, newMember(201));
  await expect(page.getByText(/Please check your connection/)).toBeVisible();
  isOnline = true;
  await page.getByTestId('login_button').click();
  await expect(page.getByTestId('overview-tab')).toBeVisible();

  isOnline = false;
  await page.reload();
  await expect(page.getByText(/Please check your connection/)).toBeVisible();
  isOnline = true;
  await expect(page.getByTestId('overview-tab')).toBeVisible();
});
