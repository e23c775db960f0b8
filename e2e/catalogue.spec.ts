import {expect, test} from './support/test';

test('the catalogue opens the story of the last time', async ({isMobile, page}) => {
  await page.goto('/?catalogue=Atoms/Toggle');
  await expect(page.getByRole('heading', {name: 'default on'})).toBeVisible();
  if (isMobile) await page.getByRole('button', {name: 'All stories'}).click();
  await page.getByRole('button', {name: 'Select', exact: true}).click();
  await page.getByRole('button', {name: 'State, Alaska'}).click();
  await page.getByRole('option', {name: 'Arizona'}).click();
  await page.getByTestId('drawer-done').click();
  await expect(page.getByRole('log')).toContainText('Changed "ARIZO"');

  await page.goto('/?catalogue');
  await expect(page.getByText('Atoms/Select')).toBeVisible();
});
