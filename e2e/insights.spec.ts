import {newMember, openSample, pressTab, signIn, startOn} from './support/member';
import {expect, test} from './support/test';
import {answerNext, release} from './support/testServer';

test('from the bars of the year down to a disputed purchase, and back', async ({page}) => {
  await startOn(page, '2025-11-18T12:00:00-05:00');
  await openSample(page, 201, '/app/insights');
  await page.getByRole('radio', {name: 'October 2025: $100.12'}).click();
  await expect(page.getByTestId('spentOnTovraCard')).toContainText('$100.12');
  await expect(page.getByTestId('dateSelectorCard')).toContainText('October');

  const sheet = (name: string) => page.getByRole('dialog', {name});
  const showAll = page.getByRole('button', {name: 'Show more'}).first();
  await showAll.click();
  const merchant = sheet('Spend by Merchant')
    .getByRole('button', {name: /^Starbucks/})
    .first();
  await merchant.click();
  const purchase = sheet('Spent at Starbucks')
    .getByRole('button', {name: /^Oct 1/})
    .first();
  await purchase.click();
  await sheet('Starbucks').getByRole('button', {name: 'Contact us'}).click();
  await sheet('Contact Tovra').getByRole('button', {name: "I don't recognize this purchase"}).click();
  await expect(sheet('Call Tovra')).toBeVisible();
  await expect(sheet('Contact Tovra')).toBeHidden();

  await page.keyboard.press('Escape');
  await expect(purchase).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(merchant).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(showAll).toBeFocused();
  await expect(page.getByRole('dialog')).toBeHidden();
});

/** The device's zone, and a moment on the first or the last day of its month. */
const edges: [zone: string, moment: string, month: string][] = [
  ['Pacific/Honolulu', '2025-10-31T23:30:00-10:00', 'October'],
  ['America/New_York', '2025-11-01T00:30:00-04:00', 'November'],
  ['Pacific/Auckland', '2025-11-01T00:30:00+13:00', 'November'],
];

for (const [timezoneId, moment, month] of edges) {
  test.describe(timezoneId, () => {
    test.use({timezoneId});
    test(`the figures are those of ${month}`, async ({isMobile, page}) => {
      test.skip(!isMobile, 'The figures are the same in every window');
      await startOn(page, moment);
      await openSample(page, 201, '/app/insights');
      await expect(page.getByTestId('dateSelectorCard')).toContainText(month);
      await expect(page.getByRole('radio', {name: `${month} 2025: $80.12`})).toBeChecked();
      await page.getByRole('button', {name: /^Starbucks/}).click();
      await expect(page.getByRole('radio', {name: `${month} 2025`}).last()).toBeChecked();
      await expect(page.getByText(`${month.slice(0, 3)} 1`, {exact: true}).first()).toBeVisible();
    });
  });
}

const merchants = (...names: string[]) => ({
  changes: {
    merchants: names.map(merchantName => ({amount: 3, icon: 'ic_bag', imageUrl: '', merchantName})),
  },
});

test('after quick steps only the last month shows, however late the others come', async ({page}) => {
  const email = newMember(201);
  await signIn(page, email);
  await pressTab(page, 'Insights');
  const back = page.getByRole('button', {name: 'Previous month'});
  await expect(page.getByRole('button', {name: /^Starbucks/})).toBeVisible();

  // The rule that came last holds for the next request.
  await answerNext(email, 'GET api/insights', merchants('Quick Shop'));
  await answerNext(email, 'GET api/insights', {...merchants('Slow Shop'), isHeld: true});
  const slowAnswer = page.waitForResponse(async response => (await response.text()).includes('Slow Shop'));
  await back.click();
  await back.click();
  await expect(page.getByRole('button', {name: /^Quick Shop/})).toBeVisible();
  await release(email);
  await slowAnswer;
  await expect(page.getByRole('button', {name: /^Quick Shop/})).toBeVisible();
  await expect(page.getByText('Slow Shop')).toBeHidden();
});

test('what could not be read is asked for again when the member comes back', async ({page}) => {
  const email = newMember(201);
  await answerNext(email, 'GET api/insights', 'failure', 2);
  await signIn(page, email);
  await pressTab(page, 'Insights');
  const apology = page.getByText("We're experiencing some issues right now.");
  await expect(apology).toBeVisible();
  await pressTab(page, 'Home');
  await pressTab(page, 'Insights');
  await expect(page.getByRole('button', {name: /^Starbucks/})).toBeVisible();
  await expect(apology).toBeHidden();
});

test('one failed call takes nothing from a sheet', async ({page}) => {
  const email = newMember(201);
  await signIn(page, email);
  await pressTab(page, 'Insights');
  for (const [call, row, content] of [
    ['GET api/insights/details', /^Starbucks/, 'Total'],
    ['GET api/credit-report/credit-score-factors', /^Credit score/, 'Key factors'],
  ] as const) {
    await answerNext(email, call, {body: {}, status: 200});
    await page.getByRole('button', {name: row}).click();
    await expect(page.getByRole('dialog')).toContainText(content);
    await page.keyboard.press('Escape');
  }
});

test('what a lost network has kept back comes as soon as there is one again', async ({context, page}) => {
  await signIn(page, newMember(201));
  await pressTab(page, 'Insights');
  const merchant = page.getByRole('button', {name: /^Starbucks/});
  await expect(merchant).toBeVisible();
  await context.setOffline(true);
  const loss = page.waitForEvent('requestfailed', request => request.url().includes('api/insights'));
  await page.getByRole('button', {name: 'Previous month'}).click();
  await loss;
  await expect(merchant).toBeHidden();
  const notice = page.getByText("You're offline.");
  await expect(notice).toBeVisible();
  await context.setOffline(false);
  await expect(merchant).toBeVisible();
  await expect(notice).toBeHidden();
});

test('a thousand merchants open at once, and can be scrolled to the last', async ({page}) => {
  const email = newMember(201);
  await answerNext(
    email,
    'GET api/insights',
    merchants(...Array.from({length: 1000}, (_, index) => `Shop ${index + 1}`)),
  );
  await signIn(page, email);
  await pressTab(page, 'Insights');
  await page.getByRole('button', {name: 'Show more'}).first().click();
  const sheet = page.getByRole('dialog', {name: 'Spend by Merchant'});
  const rows = sheet.getByTestId('insightsFeedItemTitle');
  await expect(rows.first()).toHaveText('Shop 1');
  expect(await rows.count()).toBeLessThan(60);

  await sheet.getByTestId('modal-scrollview').evaluate(list => {
    list.scrollTop = list.scrollHeight;
  });
  await expect(sheet.getByText('Shop 1000')).toBeVisible();
  expect(await rows.count()).toBeLessThan(60);

  const aboveTheSheet = {x: 100, y: 10};
  await page.mouse.click(aboveTheSheet.x, aboveTheSheet.y);
  await expect(sheet).toBeHidden();
});

test('the spending plan is set from its mark on the home page, at the second attempt', async ({page}) => {
  const email = newMember(201);
  await signIn(page, email);
  await page.getByRole('button', {name: /plan/}).click();
  await page.getByRole('button', {name: /^\$/}).click();
  const sheet = page.getByRole('dialog', {name: 'Spending planner'});
  await sheet.getByRole('textbox').fill('1200.5');
  await answerNext(email, 'POST api/spending-plan', 'failure');
  await sheet.getByRole('button', {name: 'Save'}).click();
  await expect(sheet.getByText("That didn't work. Please try again.")).toBeVisible();
  await sheet.getByRole('button', {name: 'Save'}).click();
  await expect(page.getByText('Your spending plan has been updated.')).toBeVisible();
  await expect(sheet).toBeHidden();
});
