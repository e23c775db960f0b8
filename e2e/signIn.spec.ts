import {INITIAL_PASSWORD} from '../testServer/members';
import {fillInLogin, newMember, pressTab, signIn} from './support/member';
import {expect, type Page, test} from './support/test';

const heading = (page: Page, name: string) => page.getByRole('heading', {name});
const passwordField = (page: Page) => page.getByLabel('Password text input');
const loginButton = (page: Page) => page.getByTestId('login_button');

test('a member signs out, and the browser’s way back asks for the password', async ({isMobile, page}) => {
  await signIn(page, newMember(201));
  if (isMobile) await page.getByRole('link', {name: 'Settings'}).click();
  await page.getByText(isMobile ? 'Logout' : 'Log out').click();
  await expect(page.getByText("You've successfully logged out")).toBeVisible();
  await page.goBack();
  await expect(loginButton(page)).toBeVisible();
});

test('all tabs follow when another member signs in', async ({context, isMobile, page}) => {
  test.skip(isMobile, 'Tabs are the same in every window');
  const otherPage = await context.newPage();
  await otherPage.goto('/login');
  await signIn(page, newMember(201));
  await expect(heading(page, 'Home').first()).toBeVisible();
  await fillInLogin(otherPage, newMember(301));
  await expect(page.getByText('Your payment is past due.')).toBeVisible();
});

test('a code can still be entered when another member has signed in in another tab', async ({
  context,
  isMobile,
  page,
}) => {
  test.skip(isMobile, 'Tabs are the same in every window');
  await signIn(page, newMember(201, 'mfa'));
  await page.getByRole('button', {name: 'Verify via email'}).click();
  const code = page.getByTestId('verification_code_field');
  await expect(code).toBeFocused();

  const otherPage = await context.newPage();
  await otherPage.goto('/app');
  await fillInLogin(otherPage, newMember(301));
  await expect(otherPage.getByText('Your payment is past due.')).toBeVisible();

  await code.fill('123456');
  await code.press('Enter');
  await expect(heading(page, 'Home').first()).toBeVisible();
  await expect(otherPage.getByText('Your payment is past due.')).toBeHidden();
});

test.describe('on a phone', () => {
  test.skip(({isMobile}) => !isMobile, 'The pages outside a session are the same in a wide window');

  test('the pictures of the first start go round, and lead to the sign-in', async ({page}) => {
    // A browser ignores the wheel while it still scrolls by itself.
    await page.emulateMedia({reducedMotion: 'reduce'});
    await page.goto('/splash');
    const dot = (number: number) => page.getByRole('tab', {name: `Picture ${number} of 4`});
    await expect(dot(1)).toHaveAttribute('aria-selected', 'true');
    await dot(4).click();
    await expect(dot(4)).toHaveAttribute('aria-selected', 'true');
    await page.mouse.move(200, 350);
    await page.mouse.wheel(390, 0);
    await expect(dot(1)).toHaveAttribute('aria-selected', 'true');
    await page.mouse.wheel(390, 0);
    await expect(dot(2)).toHaveAttribute('aria-selected', 'true');
    await page.getByTestId('login_splash_button').click();
    await expect(loginButton(page)).toBeVisible();
  });

  test('whoever asked for a page gets there by signing in', async ({page}) => {
    await page.goto('/app/payments');
    await fillInLogin(page, newMember(201));
    await expect(page.getByTestId('overview-tab')).toBeVisible();
    await expect(page).toHaveURL(/\/app\/payments$/);
  });

  test('where cookies are blocked, a session lasts as long as its page', async ({page}) => {
    await page.addInitScript(() =>
      Object.defineProperty(window, 'localStorage', {
        get() {
          throw new DOMException('Access is denied for this document.', 'SecurityError');
        },
      }),
    );
    await signIn(page, newMember(201));
    await pressTab(page, 'Payments');
    await expect(page.getByText('Make a payment')).toBeVisible();
    await page.reload();
    await expect(loginButton(page)).toBeVisible();
  });

  test('the session that the application lends to a page ends with its tab', async ({context, page}) => {
    await signIn(page, newMember(201));
    await expect(heading(page, 'Home')).toBeVisible();
    const token = await page.evaluate(() => {
      const stored = localStorage.getItem('authToken');
      localStorage.clear();
      return stored;
    });
    await page.goto(`/app/verify-id?urlToken=${token}`);
    await expect(heading(page, 'Verify your identity')).toBeVisible();
    await page.reload();
    await pressTab(page, 'Payments');
    await expect(page.getByText('Make a payment')).toBeVisible();

    const otherPage = await context.newPage();
    await otherPage.goto('/app');
    await expect(loginButton(otherPage)).toBeVisible();

    // The member has signed in here before, too.
    await page.evaluate(storedToken => localStorage.setItem('authToken', storedToken!), token);
    await page.getByRole('link', {name: 'Settings'}).click();
    await page.getByText('Logout').click();
    await expect(page.getByText("You've successfully logged out")).toBeVisible();
    await page.goto('/app');
    await expect(loginButton(page)).toBeVisible();
  });

  test('a member signs in by keyboard alone and is remembered', async ({page}) => {
    await page.goto('/login');
    await expect(page.getByLabel('Email text input')).toBeFocused();
    await page.keyboard.type('persona-201+keys@ex.test');
    await page.keyboard.press('Enter');
    await expect(passwordField(page)).toBeFocused();
    await page.getByRole('checkbox', {name: /Remember me/}).press(' ');
    await passwordField(page).fill(INITIAL_PASSWORD);
    await page.keyboard.press('Enter');
    await expect(heading(page, 'Home')).toBeVisible();

    await page.evaluate(() => window.localStorage.removeItem('authToken'));
    await page.goto('/login');
    await expect(page.getByLabel('Email text input')).toHaveValue('persona-201+keys@ex.test');
    await expect(passwordField(page)).toBeFocused();
  });

  test('a wrong password can be typed again at once', async ({page}) => {
    await signIn(page, newMember(201), 'Pasword1');
    await expect(page.getByText('Incorrect email or password')).toBeVisible();
    await expect(passwordField(page)).toBeFocused();
    await expect(passwordField(page)).toHaveValue('Pasword1');

    await passwordField(page).fill(INITIAL_PASSWORD);
    await loginButton(page).click();
    await expect(heading(page, 'Home')).toBeVisible();
  });

  test('says what is missing before it asks the back-end', async ({page}) => {
    await signIn(page, 'persona-201', '');
    await expect(page.getByText('Invalid email')).toBeVisible();
    await page.getByLabel('Email text input').fill('persona-201@ex.test');
    await expect(page.getByText('Required')).toBeVisible();
  });

  test('after the last attempt only a new password helps', async ({page}) => {
    await signIn(page, newMember(201, 'last-attempt'), 'guess');
    await expect(page.getByText(/too many times. Reset your password/)).toBeVisible();
    await page.getByTestId('forgot_password_link').click();
    await expect(heading(page, 'Enter your email')).toBeVisible();
    await expect(page).toHaveTitle('Forgot password · Tovra');
  });

  test('a blocked member learns whom to write to', async ({page}) => {
    await signIn(page, newMember(201, 'blocked'));
    await expect(page.getByText(/Digital access has been restricted. Please contact \S+@\S+/)).toBeVisible();
  });

  test('an expired password leads to a new one', async ({page}) => {
    await signIn(page, newMember(201, 'must-reset'));
    await page.getByText('Password expired. Please reset').click({position: {x: 5, y: 5}});
    await expect(page.getByText(/routine security updates/)).toBeVisible();
    await page.getByText('here', {exact: true}).click();
    await expect(heading(page, 'Enter your email')).toBeVisible();
  });

  test('a slow back-end gets one request, and the button says so', async ({page}) => {
    let requests = 0;
    let answer = () => {};
    const isDue = new Promise<void>(resolve => {
      answer = resolve;
    });
    await page.route('**/api/login*', async route => {
      if (route.request().method() === 'POST') requests += 1;
      await isDue;
      await route.continue();
    });
    await signIn(page, newMember(201));
    await expect(loginButton(page)).toHaveText('Logging in...');
    await expect(loginButton(page)).toBeDisabled();
    await passwordField(page).press('Enter');
    answer();
    await expect(heading(page, 'Home')).toBeVisible();
    expect(requests).toBe(1);
  });

  test('without a network the form stays filled in, and works once it is back', async ({context, page}) => {
    await page.goto('/login');
    await page.getByLabel('Email text input').fill('persona-201+tunnel@ex.test');
    await passwordField(page).fill(INITIAL_PASSWORD);
    await context.setOffline(true);
    await loginButton(page).click();
    await expect(page.getByText(/Please check your connection/)).toBeVisible();

    await context.setOffline(false);
    await loginButton(page).click();
    await expect(heading(page, 'Home')).toBeVisible();
  });

  test('a sign-in by code: wrong, expired, then right', async ({page}) => {
    await signIn(page, newMember(201, 'mfa'));
    // Some people click everything twice.
    await page.getByRole('button', {name: 'Verify via text message'}).dblclick();
    const sheet = page.getByRole('dialog', {name: 'Enter 6-digit code'});
    const code = sheet.getByTestId('verification_code_field');
    const goOn = sheet.getByRole('button', {name: 'Continue'});
    await expect(code).toBeFocused();
    await expect(sheet.getByText(/if it doesn’t arrive in 00:5\d/)).toBeVisible();

    await code.pressSequentially('40040');
    await expect(goOn).toBeDisabled();
    await code.pressSequentially('0');
    await expect(code).toHaveValue('400-400');
    await goOn.click();
    await expect(sheet.getByText('Incorrect code.')).toBeVisible();
    await expect(code).toBeFocused();

    await code.fill('410410');
    await code.press('Enter');
    await expect(sheet.getByText('Your code has expired.')).toBeVisible();
    const newCode = page.waitForRequest(
      request => request.url().endsWith('/api/mfa') && request.method() === 'POST',
    );
    await sheet.getByText('Try again').click();
    expect((await newCode).postDataJSON()).toMatchObject({channel: 'sms', uuid: expect.stringMatching(/.+/)});
    await expect(sheet.getByText(/if it doesn’t arrive in/)).toBeVisible();

    await code.fill('123456');
    await goOn.click();
    await expect(heading(page, 'Home')).toBeVisible();
  });

  test('a code that could not be sent is asked for again', async ({page}) => {
    await page.route('**/api/mfa', route => route.abort(), {times: 1});
    await signIn(page, newMember(201, 'mfa'));
    await page.getByRole('button', {name: 'Verify via email'}).click();
    await expect(page.getByText("That didn't work. Please try again later.")).toBeVisible();
    await page.getByText('Try again', {exact: true}).click();
    await expect(page.getByText(/if it doesn’t arrive in/)).toBeVisible();
  });

  test('a member who forgot the password gets a link and chooses a new one', async ({page}) => {
    const email = newMember(201);
    await page.goto('/login');
    await page.getByTestId('forgot_password_link').click();
    await page.getByLabel('Email').fill(email);
    await page.getByRole('button', {name: 'Next'}).click();
    await expect(page.locator(':focus')).toHaveText(/^We sent you an email/);

    await page.goto(`/confirm?token=${encodeURIComponent(email)}`);
    await expect(heading(page, "Let's create a new password.")).toBeVisible();
    expect(page.url()).not.toContain('token');
    // Only the link says whose password it is.
    await page.reload();
    await expect(heading(page, 'Enter your email')).toBeVisible();

    await page.goto(`/confirm?token=${encodeURIComponent(email)}`);
    await expect(page.getByText('8 characters minimum')).toBeVisible();
    await page.getByRole('button', {name: 'Submit'}).click();
    await expect(page.getByText('Required')).toBeVisible();
    await page.getByPlaceholder('New password', {exact: true}).fill('Sunrise7');
    await page.keyboard.press('Enter');
    await page.keyboard.type('Sunrise8');
    await page.keyboard.press('Enter');
    await expect(page.getByText('Passwords must match')).toBeVisible();
    await page.getByPlaceholder('Confirm new password').fill('Sunrise7');
    await page.getByRole('button', {name: 'Submit'}).click();

    await expect(loginButton(page)).toBeVisible();
    await signIn(page, email, 'Sunrise7');
    await expect(heading(page, 'Home')).toBeVisible();
  });

  test('an expired link leads to a new one', async ({page}) => {
    await page.goto('/confirm?token=expired');
    await expect(heading(page, 'Enter your email')).toBeVisible();
  });
});
