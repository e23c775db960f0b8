import {expect, type Page, test} from './support/test';

const openMenu = (page: Page) => page.getByRole('button', {name: 'Developer menu'}).click();
const finish = (page: Page) => page.getByTestId('dev-menu-done').click();

async function choose(page: Page, subject: string, option: string) {
  await page.getByRole('button', {name: `${subject}, `}).click();
  await page.getByRole('option', {name: option, exact: true}).click();
  await page.getByTestId('drawer-done').click();
}

test('a developer signs in as a sample member with a slow connection', async ({page}) => {
  await page.goto('/login');
  await openMenu(page);
  await expect(page.getByText('Personas are only enabled with development API/data')).toBeVisible();
  await choose(page, 'Connect to (API)', 'Development');
  await finish(page);

  await openMenu(page);
  await choose(page, 'Persona Category', 'Issue');
  await page.getByRole('switch', {name: 'With latency'}).click();
  await finish(page);
  await expect(page.getByText('Please log in to continue')).toBeVisible();

  await page.getByLabel('Email text input').fill('anybody@ex.test');
  await page.getByLabel('Password text input').fill('anything');
  const start = Date.now();
  await page.getByTestId('login_button').click();
  await expect(page.getByText('Your payment is past due.')).toBeVisible({timeout: 15_000});
  expect(Date.now() - start).toBeGreaterThan(1000);
});

test('the button can be dragged out of the way without opening the menu', async ({page}) => {
  await page.goto('/login');
  const button = page.getByRole('button', {name: 'Developer menu'});
  const before = (await button.boundingBox())!;
  await page.mouse.move(before.x + 24, before.y + 24);
  await page.mouse.down();
  await page.mouse.move(before.x + 4, before.y + 324, {steps: 10});
  await page.mouse.up();
  const after = (await button.boundingBox())!;
  expect([after.x - before.x, after.y - before.y].map(Math.round)).toEqual([-20, 300]);
  await expect(page.getByRole('dialog')).toBeHidden();
  await button.click();
  await expect(page.getByRole('dialog', {name: 'Developer Menu'})).toBeVisible();
});
