import {newMember, signIn} from './support/member';
import {expect, test} from './support/test';

test.skip(({isMobile}) => !isMobile, 'Headers are the same in a wide window');

test('a member gets Home without a breach of the policy, and a script planted there does not run', async ({
  page,
}) => {
  const breaches: string[] = [];
  page.on('console', message => {
    if (message.text().includes('Content Security Policy')) breaches.push(message.text());
  });
  await signIn(page, newMember(201));
  await expect(page.getByRole('heading', {name: 'Home'})).toBeVisible();
  await page.waitForLoadState('networkidle');
  expect(breaches).toEqual([]);

  await page.evaluate(() => {
    document.body.insertAdjacentHTML(
      'beforeend',
      '<img src="data:," onerror="document.title = \'planted\'">',
    );
    const script = document.createElement('script');
    script.textContent = 'document.title = "planted"';
    document.body.append(script);
  });
  await expect.poll(() => breaches).toHaveLength(2);
  await expect(page).not.toHaveTitle('planted');
});

test('the login page does not open in the frame of another site', async ({baseURL, page}) => {
  await page.route('http://elsewhere.test/', route =>
    route.fulfill({contentType: 'text/html', body: `<iframe src="${baseURL}/login"></iframe>`}),
  );
  await page.goto('http://elsewhere.test/');
  expect(page.frames()[1]?.url()).toMatch(/^chrome-error:/);
});
