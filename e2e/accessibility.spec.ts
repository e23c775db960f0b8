import axe from 'axe-core';
import {CARD_PROGRAM} from '../src/constants/card';
import {newMember, openSample, signIn} from './support/member';
import {expect, type Page, test} from './support/test';
import {answerNext, release} from './support/testServer';

// Texts that are still being faded in would count as pale. The message of a failure says more than a trace.
test.use({contextOptions: {reducedMotion: 'reduce'}, trace: 'off'});

/** The rules of WCAG 2.2, levels A and AA, and what has proved itself beyond. None is left out. */
const rules = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa', 'best-practice'];

async function expectNoViolations(page: Page) {
  await page.evaluate(untilStill);
  const violations = await page.evaluate(async runOnly => {
    const found = await (window as unknown as {axe: typeof axe}).axe.run({runOnly});
    return found.violations.flatMap(({id, nodes}) =>
      nodes.map(({failureSummary, html}) => [id, html, failureSummary]),
    );
  }, rules);
  expect(violations).toEqual([]);
}

/** Waits until nothing has come or gone for a moment, and what has come is no longer pale. */
const untilStill = () =>
  new Promise<unknown>(resolve => {
    const fades = () =>
      document.getAnimations().filter(({effect}) => Number(effect?.getComputedTiming().endTime) < Infinity);
    /** A button that sends something takes no press yet. */
    const isHeld = () => document.querySelector('[aria-disabled=true] > :enabled') !== null;
    const wait = () => setTimeout(end, 200);
    let timer = wait();
    function end() {
      if (isHeld()) timer = wait();
      else resolve(Promise.allSettled(fades().map(({finished}) => finished)));
    }
    new MutationObserver(() => {
      clearTimeout(timer);
      timer = wait();
    }).observe(document.body, {childList: true, subtree: true});
  });

/** Looks at a page that has just been opened. */
async function inspect(page: Page) {
  await page.waitForLoadState('networkidle');
  await page.evaluate(axe.source);
  await expectNoViolations(page);
}

/** A control of the page or of the sheet on top, and the sheet or page that shows once it is pressed. */
type Step = [control: string, shown: string];

async function follow(page: Page, [control, shown]: Step) {
  const layer = (name?: string) => page.getByRole('main', {name}).or(page.getByRole('dialog', {name})).last();
  const controls = (['button', 'radio', 'switch'] as const).map(role =>
    layer().getByRole(role, {name: control}),
  );
  const anyOfThem = controls.reduce((one, other) => one.or(other));
  await anyOfThem.first().click();
  await expect(layer(shown)).toBeVisible();
  await expectNoViolations(page);
}

const closeSheets = (page: Page) =>
  expect(async () => {
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(0, {timeout: 1000});
  }).toPass();

/** The pages of sample members, each with the ways to its sheets. */
const pages: Record<string, Step[][]> = {
  '101 /app': [[['Activate', 'Activate your card']]],
  '101 /app/insights': [],
  '101 /app/perks': [],
  '101 /onboarding': [],
  '201 /app': [
    [['Refer a friend', 'Love Tovra?']],
    [
      ['Set up', 'Pay on time, every time'],
      ['Set up AutoPay', 'Select monthly payment'],
      ['Custom Amount', 'Select monthly payment'],
      ['Next', 'Select payment account'],
      ['Manually Added', 'Select payment account'],
      ['Next', 'Choose AutoPay date'],
    ],
    [['Interest Adjustment', 'Interest Adjustment']],
    [
      ['Grocery store', 'Grocery store'],
      ['Contact us', 'Contact Tovra'],
      ["I don't recognize this purchase", 'Call Tovra'],
    ],
  ],
  '201 /app/accounts': [
    [['My savings', 'Example Savings Bank']],
    [['Manually Added', 'First Example Bank']],
    [
      ['Add an account', 'Tovra makes linking your bank account quick and easy'],
      ['Add account manually', 'Enter your account details'],
    ],
    [
      ['Remove accounts', 'Remove accounts'],
      ['Remove Example Savings Bank', 'Are you sure'],
    ],
    [['View hidden accounts', 'View hidden accounts']],
  ],
  '201 /app/add-bank-account': [],
  '201 /app/insights': [
    [['Credit score', 'Credit score']],
    [['Updated on', 'VantageScore']],
    [
      ['Show more', 'Spend by Merchant'],
      ['Starbucks', 'Spent at Starbucks'],
    ],
  ],
  '201 /app/limit-increase': [],
  '201 /app/payments': [
    [['Learn more', 'Estimated Interest']],
    [['Send us feedback', 'What do you think']],
    [
      ['Next', 'Payments'],
      ['Choose a date', 'Due date'],
    ],
    [['Choose an account', 'Pay from']],
    [
      ['Next', 'Paying statement balance'],
      ['Confirm', 'Your payment is scheduled'],
    ],
  ],
  '201 /app/perks': [
    [['Awesome', 'You got $7.50 cash back!']],
    [['Learn more', 'Understand your cash back']],
    [
      ['Redeem', 'Redeem'],
      ['Confirm', 'You just redeemed'],
    ],
  ],
  '201 /app/settings': [
    [['Freeze my card', 'Freeze your card?']],
    [['Spending planner', 'Spending planner']],
    [['Legal', 'Policies and Terms']],
  ],
  '201 /app/settings/help': [],
  '201 /app/settings/notification-center': [[['Email: Promotions and feature releases', 'Unsubscribe']]],
  '201 /app/settings/personal': [
    [['Name', 'Edit name']],
    [
      ['Mailing info', 'Verify Your Identity'],
      ['Verify via text message', 'Enter 6-digit code'],
    ],
    [['Reset password', 'Create a new password']],
  ],
  '201 /app/verify-id': [],
  '201 /app/zent': [[['Earn a credit limit increase', 'Earn a credit limit increase']]],
  '202 /app': [
    [['Learn more', 'Hang tight!']],
    [
      ['-$45.27', 'Your payment is scheduled'],
      ['Cancel payment', 'Cancel payment'],
    ],
  ],
  '202 /app/accounts': [
    [
      ['Remove accounts', 'Remove accounts'],
      ['Remove Example Credit Union', 'This account is scheduled'],
    ],
  ],
  '202 /app/payments/scheduled-payments': [],
  '203 /app/accounts': [
    [
      ['Remove accounts', 'Remove accounts'],
      ['Remove First Example Bank', 'This account is connected to AutoPay'],
    ],
  ],
  '203 /app/payments': [[['Manage', 'AutoPay Setup']]],
  '203 /app/settings': [[['Spending planner', 'Using the spending planner']]],
  '209 /app': [
    [
      ['Review', 'Update or confirm your information'],
      ['Select Employment Status', 'Select Employment Status'],
    ],
  ],
  '301 /app/payments': [],
  '301 /app/zent': [[['Awesome', 'Zent']], [['Credit Builder', 'Earn a credit limit increase']]],
  '302 /app': [],
  '305 /app': [[['Annual Membership Fee', 'Annual Membership Fee']]],
  '306 /app': [[['Your card is suspended', 'Your card is now suspended']]],
};

for (const [place, ways] of Object.entries(pages)) {
  test(`${place} and its sheets`, async ({page}) => {
    const [persona, path] = place.split(' ');
    await openSample(page, Number(persona), path);
    await inspect(page);
    for (const [index, way] of ways.entries()) {
      if (index > 0) await closeSheets(page);
      for (const step of way) await follow(page, step);
    }
  });
}

for (const path of [
  '/confirm-sent',
  '/forcedUpdate',
  '/login',
  '/recover-account',
  '/set-password',
  '/setup',
  '/splash',
]) {
  test(`${path}, outside a session`, async ({page}) => {
    await page.goto(path);
    await inspect(page);
  });
}

for (const [path, button] of Object.entries({'/login': 'Log in', '/recover-account': 'Next'})) {
  test(`${path}, refused`, async ({page}) => {
    await page.goto(path);
    await page.getByRole('textbox').first().fill('nobody');
    await page.getByRole('button', {name: button}).click();
    await expect(page.getByRole('textbox').first()).toHaveAttribute('aria-invalid', 'true');
    await inspect(page);
  });
}

test('a sheet whose form was refused, and one whose request failed', async ({page}) => {
  const email = newMember(201);
  await signIn(page, email);
  await expect(page.getByTestId('currentBalance')).toBeVisible();
  await page.goto('/app/settings/personal');
  await page.getByRole('button', {name: 'Reset password'}).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByLabel('New password', {exact: true}).fill('Sunrise7');
  await sheet.getByLabel('Confirm new password').fill('Sunrise8');
  await sheet.getByRole('button', {name: 'Save'}).click();
  await expect(sheet).toContainText('Passwords must match');
  await inspect(page);
  await sheet.getByLabel('Confirm new password').fill('Sunrise7');
  await answerNext(email, 'PUT api/login', 'failure');
  await sheet.getByRole('button', {name: 'Save'}).click();
  await expect(sheet).toContainText("That didn't work");
  await expectNoViolations(page);
});

test('the toast of a failure', async ({page}) => {
  const email = newMember(201);
  await signIn(page, email);
  await expect(page.getByTestId('currentBalance')).toBeVisible();
  await page.goto('/app/settings');
  await page.getByText('Freeze my card').click();
  await answerNext(email, 'POST api/card/status', {isHeld: true, status: 500});
  await page.getByRole('button', {name: 'Yes, freeze my card'}).click();
  await closeSheets(page);
  await release(email);
  await expect(page.getByRole('alert')).toContainText("We couldn't confirm");
  await inspect(page);
});

const repriced = newMember(201);
for (const [path, email] of Object.entries({
  '/member-repricing': repriced,
  '/mfa': newMember(201, 'mfa'),
  '/settlement-offers': newMember(306),
})) {
  test(`${path}, right after the sign-in`, async ({page}) => {
    // Both tell of the programme, and the later answer counts.
    await answerNext(repriced, 'GET api/card', {changes: {program: CARD_PROGRAM.ZWOT}}, 99);
    await answerNext(repriced, 'GET api/card-program', {changes: {cardProgram: CARD_PROGRAM.ZWOT}}, 99);
    await answerNext(
      repriced,
      'GET api/feature-flags',
      {changes: {featureFlags: {vmqActivationFlow: true}}},
      99,
    );
    await signIn(page, email);
    await page.waitForURL(path);
    await inspect(page);
  });
}

/** Stories of sheets for phones, or for members of a kind that no sample shows. */
const rareSheets = [
  'Trouble',
  'Invalid account',
  'Low balance',
  'CreditLimitIncreaseDeclineModal',
  'PaymentSummaryModal',
  'Bank to link again',
  'Income of a bank',
  'Location',
  'Payment due',
  'Review',
  'Store review',
  'Contact data',
  'Address by e-mail',
  'E-mail address',
  'Sign-in by face or finger',
];

test('sheets that few see', async ({isMobile, page}) => {
  await page.goto('/?catalogue');
  for (const name of rareSheets) {
    if (isMobile) await page.getByRole('button', {name: 'All stories'}).click();
    await page.getByRole('button', {name, exact: true}).first().click();
    await inspect(page);
  }
});
