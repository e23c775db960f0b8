import {newMember, openSample, pressTab, signIn} from './support/member';
import {openPerks} from './support/openPerks';
import {expect, type Page, test} from './support/test';
import {answerNext} from './support/testServer';

const button = (page: Page, name: string) => page.getByRole('button', {exact: true, name});

/** Where the next key goes on from: nowhere means the top of the page. */
const place = (page: Page) =>
  page.evaluate(() => document.activeElement!.getAttribute('aria-label') ?? document.activeElement!.tagName);

for (const [persona, name] of [
  [101, 'Account setup'],
  [201, 'Home'],
  [306, 'Settlement offer'],
] as const) {
  test(`the focus goes on from the login form to ${name}, and screen readers say so`, async ({page}) => {
    await signIn(page, newMember(persona));
    await expect(page.getByRole('main', {name})).toBeFocused();
  });
}

test('whoever skips a step of the set-up goes on from the next one', async ({page}) => {
  await signIn(page, newMember(101));
  await button(page, 'Skip').press('Enter');
  await expect(page.getByText(/^Add a bank account now/)).toBeVisible();
  await expect(page.getByRole('main', {name: 'Account setup'})).toBeFocused();
});

test('whoever closes a slow payment goes on from its button', async ({page}) => {
  const email = newMember(201);
  await signIn(page, email);
  await pressTab(page, 'Payments');
  await answerNext(email, 'POST v2/payments/payments', 'silence');
  for (const name of ['Next', 'Next', 'Confirm $803.12 payment', 'Close']) {
    const control = button(page, name);
    await expect(control).toBeEnabled();
    await control.press('Enter');
  }
  await expect(page.getByText('Your payment is being confirmed.')).toBeVisible();
  await expect(button(page, 'Next')).toBeFocused();
});

test('whoever redeems all cash back goes on from there', async ({page}) => {
  await openPerks(page);
  await button(page, 'Redeem').press('Enter');
  await expect(button(page, 'Confirm')).toBeEnabled();
  await button(page, 'Confirm').press('Enter');
  await page.getByRole('button', {name: 'You just redeemed $27.32!'}).press('Enter');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByTestId('current-balance-text')).toHaveText('$0.00');
  expect(await place(page)).not.toBe('BODY');
});

test('whoever reaches the newest month goes on from there', async ({page}) => {
  await openSample(page, 201, '/app/insights');
  await button(page, 'Previous month').press('Enter');
  await button(page, 'Next month').press('Enter');
  await expect(button(page, 'Next month')).toBeDisabled();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Previous month')).toBeFocused();
});
