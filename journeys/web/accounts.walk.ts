/*
 * Walks through the life of an account: signing up, logging in by form or through another service,
 * replacing a password and accepting an invitation. Several tests let the backend carry something
 * out while the page does not hear of it, by a lost answer or a request sent beside the page.
 * Those requests share the page's cookies, and so its sandbox world and session. The visible
 * outcome is then checked, often together with the name of the account in use.
 */
import type { Route } from '@playwright/test';
import { expect, isLoggedInAs, logIn, signOut, test } from '../walk';

test('signs up over a page and returns to it, with the pressed heart saved @phone', async ({ page, isMobile, fail }) => {
  const found = await page.request.get('/api/v1/experience/searchWithOthers?lang=en');
  // Takes the first experience whose address ends in a hyphen and eight hexadecimal digits, so
  // that no fixed one is needed. Without a match the walk stops here.
  const [, path] = /"pretty_url":"([^"]+-[0-9a-f]{8})"/.exec(await found.text())!;
  const address = `/experience/${path}/?adults=2`;
  // Gives the history a known entry before the experience, to which the way back at the end must
  // lead in one step.
  await page.goto('/all-cities/');
  await page.goto(address);
  await page.getByRole('button', { name: 'Add to favorites' }).first().click();
  await expect(page.getByRole('dialog')).toBeVisible();

  const submit = page.getByTestId('SignupSubmit');
  if (isMobile) await expect(submit).toBeHidden();
  // Browsers accept an address without a dot after the @, so the message has to come from the form
  // itself.
  await page.getByTestId('SignupEmail').fill('maya@example');
  await page.getByTestId('SignupFirstname').fill('Maya');
  await page.getByTestId('SignupLastname').fill('Chen');
  await page.getByTestId('SignupPassword').fill('open-sesame');
  await submit.click();
  await expect(page.getByTestId('SignupEmail')).toBeFocused();
  await expect(page.getByTestId('SignupEmail')).toHaveAccessibleDescription('Your email is not valid');

  await page.getByTestId('SignupEmail').fill('guest@example.com');
  await submit.click();
  await expect(page.getByText('Email address already in use. Please log in below')).toBeVisible();
  // A refused address must not cost the visitor the rest of what was typed.
  await expect(page.getByTestId('SignupPassword')).toHaveValue('open-sesame');

  await page.getByTestId('SignupEmail').fill('maya@example.com');
  // The account is there, though the line broke before anybody heard of it.
  await fail({ path: '/api/v1/authentication/signup', lose: true, times: 1 });
  // Pressed once and not again: the app itself has to get from the lost answer to a logged-in
  // visitor.
  await submit.click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page).toHaveURL(address);
  // The heart was pressed before there was an account, so the wish has to outlive the sign-up.
  await expect(page.getByRole('button', { name: 'Remove from favorites' }).first()).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/all-cities/');
});

test('who comes with a session that has ended elsewhere can log in', async ({ page }) => {
  await logIn(page);
  // Ends the session at the backend without the page taking part, so the app may still believe in
  // it when the log-in opens.
  await page.request.post('/api/v1/authentication/logout');
  await page.goto('/login/');
  await expect(page.getByTestId('LoginEmail')).toBeVisible();
});

test('the log-in turns into the sign-up in its place, and says when there is no network', async ({ page, context }) => {
  await page.goto('/favorites/');
  await page.getByRole('link', { name: 'Log in' }).click();
  await page.getByTestId('LoginEmail').fill('guest@example.com');
  await page.getByTestId('SignupLink').click();
  // The address typed into one form is carried over to the other.
  await expect(page.getByTestId('SignupEmail')).toHaveValue('guest@example.com');
  await page.getByTestId('LoginLink').click();
  await page.getByTestId('LoginPassword').fill('local-only');
  // The same filled form is sent twice, without and with a network, so the failure must leave it
  // usable.
  await context.setOffline(true);
  await page.getByTestId('LoginSubmit').click();
  await expect(page.getByText('No internet connection found')).toBeVisible();
  await context.setOffline(false);
  await page.getByTestId('LoginSubmit').click();
  await expect(page).toHaveURL('/favorites/');
  await isLoggedInAs(page, 'Emma');
});

test('signs in with accounts of others, whose scripts are there before the first press', async ({ page }) => {
  const scripts: string[] = [];
  // Listens before the page is opened, or early requests would go unnoticed.
  page.on('request', (request) => void (request.url().includes('/sign-in/') && scripts.push(request.url())));
  // On a machine without a network the form would say so instead.
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: true }));
  await page.goto('/login/');
  const press = async (service: string, choice?: string) => {
    // Waiting starts before the press, as the window may open at once. Without a choice the window
    // is closed, which stands for somebody who gives up.
    const opened = page.waitForEvent('popup');
    await page.getByRole('button', { name: `Continue with ${service}` }).click();
    const window = await opened;
    if (choice) await window.getByRole('button', { name: choice }).click();
    else await window.close();
  };
  // Checked before any press: browsers tend to block a window that opens only after a script has
  // been fetched.
  await expect.poll(() => scripts).toContainEqual(expect.stringContaining('/vendors.js'));

  await press('Google');
  await expect(page.getByText('Failed to authenticate. Please try again.')).toBeVisible();
  // The visitor agrees to log in but withholds the email, which gets a message of its own, unlike
  // the closed window above.
  await press('Facebook', 'Keep my email');
  await expect(page.getByText('Please try again and accept permissions to continue')).toBeVisible();
  await press('Facebook', 'Maya Chen');
  await expect(page).toHaveURL('/');
  await page.goto('/favorites/');
  await isLoggedInAs(page, 'Maya');

  // Each round begins logged in, first as Maya and then as Emma, and both services must lead to
  // the same account.
  for (const service of ['Google', 'Apple']) {
    await signOut(page);
    await page.getByRole('link', { name: 'Log in' }).click();
    await press(service, 'Emma Lindqvist');
    await isLoggedInAs(page, 'Emma');
  }
});

test('a forgotten password is replaced by the link of a mail, and changed later', async ({ page }) => {
  await page.goto('/login/');
  await page.getByRole('link', { name: 'I forgot my password' }).click();
  const email = page.getByLabel('Your email address');
  // The label is looked up anew at each use, so the field serves for both the unknown and the
  // known address.
  await email.fill('nobody@example.com');
  await email.press('Enter');
  await expect(email).toHaveAccessibleDescription('We know no account with this email address');
  await email.fill('french@example.com');
  await email.press('Enter');
  await expect(page.getByRole('heading', { name: 'Check your inbox' })).toBeVisible();

  await page.goto('/sandbox/mail/');
  await page.getByRole('link', { name: 'set a password' }).first().click();
  await page.getByLabel('Password', { exact: true }).fill('brand-new-one');
  await page.getByRole('button', { name: 'Change password' }).click();
  await expect(page.getByRole('heading', { name: 'Password was changed' })).toBeVisible();

  const logInWith = (password: string) =>
    page.request.post('/api/v1/authentication/userpass', { data: { username: 'french@example.com', password } });
  // Proves that the new password works, and also leaves the page with a session of this account,
  // which the next step needs.
  expect((await logInWith('brand-new-one')).status()).toBe(200);
  await page.goto('/password/');
  await expect(page).toHaveURL('/fr/password/'); // the account's language, for which the page is loaded again
  await page.getByLabel(/actuel/).fill('brand-new-one');
  const submit = page.locator('button[type=submit]');
  // It is stored, and nobody says so.
  const loseAnswer = (route: Route) => route.fetch().then(() => route.abort());
  await page.route('**/authentication/change', loseAnswer, { times: 2 });
  await page.getByLabel(/^Votre nouveau/).fill('first-thought');
  await submit.click();
  await expect(page.getByRole('alert')).not.toBeEmpty();
  // The first change took effect unseen, so the current password in the form is out of date by
  // now. The second attempt must still succeed, with its own answer lost as well.
  await page.getByLabel(/^Votre nouveau/).fill('another-one');
  await submit.click();
  await expect(page.locator('form')).toBeHidden();
  // A vanished form does not tell which password was kept, so the backend is asked.
  expect((await logInWith('another-one')).status()).toBe(200);
});

test('somebody who was invited activates the account and goes on to the invitation', async ({ page }) => {
  await page.goto('/activate/activate-invited/');
  await expect(page).toHaveURL('/'); // without the invitation nobody knows whose account it is
  await page.goto('/sandbox/mail/');
  await page.getByRole('link', { name: 'activate' }).click();
  // The mail's link leads to a choice first; the password field comes after this press.
  await page.getByTestId('CreatePasswordButton').click();
  await page.getByLabel('Password', { exact: true }).fill('tom-is-here');
  await page.getByRole('button', { name: 'Activate' }).click();
  await expect(page.getByText('Account activated.')).toBeVisible();
  await expect(page).toHaveURL('/favorites/');
  await isLoggedInAs(page, 'Tom');
});

test('an activation that was carried out before leads to the log-in, and from there on', async ({ page }) => {
  await page.goto('/sandbox/mail/');
  await page.getByRole('link', { name: 'activate' }).click();
  await page.getByTestId('CreatePasswordButton').click();
  const elsewhere = { data: { password: 'tom-is-here' } };
  // Activates the account while the form stands open, as another window would.
  await page.request.post('/api/v1/authentication/activate/userpass/activate-invited', elsewhere);
  // The request above shares the page's cookies, so a session it began has to end before the form
  // is sent.
  await page.request.post('/api/v1/authentication/logout');

  // Differs from the password already set: the late attempt must not replace it, and the log-in
  // below works with the earlier one.
  await page.getByLabel('Password', { exact: true }).fill('tom-was-here');
  await page.getByRole('button', { name: 'Activate' }).click();
  await expect(page.getByText('This link has been used before')).toBeVisible();
  await page.getByTestId('LoginPassword').fill('tom-is-here');
  await page.getByTestId('LoginSubmit').click();
  // The log-in ends where a first activation would have ended.
  await expect(page).toHaveURL('/favorites/');
  await isLoggedInAs(page, 'Tom');
});

test('nobody is led away from the product by a link that logs in', async ({ page }) => {
  // The parameter holds the encoded address of another site; after the log-in it must be passed
  // over in favour of the start page.
  await page.goto('/login/?prev=https%3A%2F%2Felsewhere.example%2F');
  await page.getByTestId('LoginEmail').fill('guest@example.com');
  await page.getByTestId('LoginPassword').fill('local-only');
  await page.getByTestId('LoginSubmit').click();
  await expect(page).toHaveURL('/');
});
