import {fillInLogin, newMember, pressTab, signIn} from './support/member';
import {expect, type Page, test} from './support/test';
import {answerNext, release} from './support/testServer';

/** What members read of a change whose form, sheet or page they have left, over real HTTP. */

interface Change {
  path: string;
  /** The call that it makes. */
  call: string;
  make: (page: Page) => Promise<void>;
  leave: (page: Page) => Promise<void>;
  failed: string;
}

const press = (page: Page, name: string) => page.getByRole('button', {exact: true, name}).click();
const UNKNOWN = "We couldn't confirm your last change. Please try again.";

const changes: Record<string, Change> = {
  'a new password': {
    path: '/app/settings/personal',
    call: 'PUT api/login',
    async make(page) {
      await press(page, 'Reset password');
      await page.getByLabel('New password', {exact: true}).fill('Sunrise7');
      await page.getByLabel('Confirm new password').fill('Sunrise7');
      await press(page, 'Save');
    },
    leave: page => press(page, 'Cancel'),
    failed: "We couldn't confirm your new password. Please try again.",
  },
  'a frozen card': {
    path: '/app/settings',
    call: 'POST api/card/status',
    async make(page) {
      await page.getByText('Freeze my card').click();
      await press(page, 'Yes, freeze my card');
    },
    leave: page => press(page, "No, don't freeze my card"),
    failed: UNKNOWN,
  },
  'the choice of notices': {
    path: '/app/settings/notification-center',
    call: 'POST api/notification-preferences',
    make: page => page.getByRole('switch', {name: 'Push: Payment posted'}).click(),
    leave: page => pressTab(page, 'Home'),
    failed: UNKNOWN,
  },
};

for (const [name, {call, failed, leave, make, path}] of Object.entries(changes)) {
  test(`${name} that fails late, or for want of a new code, is told wherever the member is`, async ({
    page,
  }) => {
    const email = newMember(201);
    await page.goto(path);
    await fillInLogin(page, email);
    await answerNext(email, call, {isHeld: true, status: 500});
    await make(page);
    await leave(page);
    await release(email);
    await expect(page.getByText(failed)).toBeVisible();

    await page.goto(path);
    await answerNext(email, call, {body: {reason: 'mfa'}, status: 403});
    await make(page);
    await press(page, 'Verify via text message');
    await page.getByTestId('verification_code_field').fill('123456');
    await press(page, 'Continue');
    await expect(page.getByText(failed)).toBeVisible();
  });
}

test('who has left the page reads that a choice of notices was saved', async ({page}) => {
  const email = newMember(201);
  await page.goto('/app/settings/notification-center');
  await fillInLogin(page, email);
  await answerNext(email, 'POST api/notification-preferences', {isHeld: true});
  await page.getByRole('switch', {name: 'Push: Payment posted'}).click();
  await pressTab(page, 'Home');
  await release(email);
  await expect(page.getByText(/^Push notifications for .* have been turned off$/)).toBeVisible();
});

test('AutoPay is said to be neither on nor off while nobody knows, and what it is on the next page', async ({
  page,
}) => {
  const email = newMember(201);
  await signIn(page, email);
  await page.getByText('AutoPay off').click();
  await press(page, 'Set up AutoPay');
  await page.getByRole('radio', {name: 'Statement Balance'}).click();
  await press(page, 'Next');
  await page.getByRole('radio', {name: /Everyday money/}).click();
  await press(page, 'Next');
  await page.getByRole('radio', {name: '24th of the month'}).click();
  await press(page, 'Next');
  await answerNext(email, 'PATCH api/autopay-settings', 'lostAnswer');
  // The look for the outcome, and what the page asks then.
  await answerNext(email, 'GET api/autopay-settings', 'failure', 2);
  await press(page, 'Save');
  await expect(page.getByRole('dialog')).toContainText("That didn't work.");
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('currentBalance')).toBeVisible();
  await expect(page.getByText(/AutoPay o(n|ff)/)).toBeHidden();
  await pressTab(page, 'Payments');
  await pressTab(page, 'Home');
  await expect(page.getByText('AutoPay on')).toBeVisible();
});
