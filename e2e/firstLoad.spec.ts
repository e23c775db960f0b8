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

/** Signs in, and then loads the page again, while a file can't be fetched. Each time it comes in the end. */
async function goThroughOutages(page: Page, file: string, goOn = async () => {}) {
  let isOnline = true;
  await page.route(`**/${file}-*.js`, route => (isOnline ? route.continue() : route.abort()));
  const goThrough = async (open: () => Promise<unknown>, resume = async () => {}) => {
    isOnline = false;
    await open();
    await expect(page.getByText(/Please check your connection/)).toBeVisible();
    isOnline = true;
    await resume();
    await expect(page.getByTestId('overview-tab')).toBeVisible();
  };
  await goThrough(() => signIn(page, newMember(201)), goOn);
  await goThrough(() => page.reload());
}

test('whoever loses the network after the sign-in, or as a session goes on, reads why nothing comes', ({
  page,
}) => goThroughOutages(page, 'screens'));

test('says so when the rest does not load, and goes on once it does', ({page}) =>
  goThroughOutages(page, 'laterPart', () => page.getByTestId('login_button').click()));
