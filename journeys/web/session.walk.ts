/*
 * Follows a session from log-in to log-out, above all where the page and the backend disagree for
 * a while. Failures are switched on with `fail` and off with `recover`, and their place in the
 * sequence decides what is being tested. `isLoggedInAs` and `face` tell whom the page takes the
 * visitor for, which can differ from the session the backend still holds.
 */
import type { Account } from 'core/records/account';
import { chooseInMenu, expect, face, isLoggedInAs, logIn, logInAgain, signOut, test } from '../walk';

test('logs in, stays logged in after a reload, acts as a host and logs out', async ({ page }) => {
  await logIn(page, 'organizer@example.com');
  await page.goto('/favorites/');
  await isLoggedInAs(page, 'Sofia');

  // Hosts to act as are listed on the organizers' own pages.
  const { puppets } = (await (await page.request.get('/api/v1/account')).json()) as Account;
  // The change is made with the page's cookies but without the page knowing, so only the reload
  // after it shows the other name. The account needs at least one entry in `puppets`.
  await page.request.post('/api/v1/account/current', { data: { id: puppets![0]!.id } });
  await page.reload();
  await isLoggedInAs(page, 'Noor');
  await chooseInMenu(page, 'Become yourself again');
  await isLoggedInAs(page, 'Sofia');

  await signOut(page);
  await expect(page.getByRole('link', { name: 'Log in' })).toBeVisible();
});

test('shows why a login is refused', async ({ page }) => {
  await page.goto('/login/');
  await page.getByTestId('LoginEmail').fill('guest@example.com');
  await page.getByTestId('LoginPassword').fill('wrong');
  await page.getByTestId('LoginSubmit').click();
  await expect(page.getByRole('alert').getByText('Your password does not match your email')).toBeVisible();
});

test('a login link logs in before anything is shown', async ({ page }) => {
  await page.goto('/favorites/?logintoken=token-guest');
  await isLoggedInAs(page, 'Emma');
  // The token has done its work by now and must be gone from the address.
  await expect(page).toHaveURL('/favorites/');
});

test('a logout that finds no network is carried out before the session is read again', async ({ page, fail, recover }) => {
  await logIn(page);
  await page.goto('/favorites/');
  await fail({ path: '/api/v1/authentication/logout', drop: true });
  await signOut(page);
  // The page shows the visitor as logged out at once, although the backend hasn't heard of it and
  // its session is still open.
  await expect(face(page)).toBeHidden();
  await recover();
  // The order counts here: the logout that is still owed has to go out before the session is asked
  // for. The other way round, the open session would log the visitor in again.
  await page.reload();
  await expect(page.getByRole('link', { name: 'Log in' })).toBeVisible();
});

test('a login holds although its confirmation fails, and so does the account', async ({ page, fail }) => {
  // These numbers limit the trouble: three failed confirmations and one failed account request,
  // after which the answers are good again. The longer timeout below leaves room for the repeated
  // attempts.
  await fail({ path: '/api/v2/authentication/token', status: 500, times: 3 });
  await fail({ path: '/api/v1/account', status: 500, times: 1 });
  await logIn(page);
  await isLoggedInAs(page, 'Emma', { timeout: 15_000 });
});

test('who can’t be told who they are hears so, and goes on as soon as the backend is back', async ({ page, fail, recover }) => {
  await logIn(page);
  await fail({ path: '/api/v1/account*', status: 500 });
  await page.goto('/messages/');
  const again = page.getByRole('button', { name: 'Try again' });
  // Tried while the backend is still failing, so the button has to come back and not leave the
  // visitor with nothing.
  await again.click();
  await expect(again).toBeVisible();
  await recover();
  // Nothing is pressed after `recover`: the page has to notice by itself, which is why it is given
  // up to 20 seconds.
  await expect(page.getByRole('heading', { name: 'Messages' })).toBeVisible({ timeout: 20_000 });
  await isLoggedInAs(page, 'Emma');
});

test('what was typed outlives the session: the log-in lies over the page, and the same person can save it @phone', async ({
  page,
}) => {
  await logIn(page, 'host@example.com');
  await page.goto('/host/profile/basic-info/');
  const title = page.locator('[name=personalTitle]');
  const save = page.getByRole('button', { name: 'Save', exact: true });
  await title.fill('Queen of Testaccio');
  // Ends the session behind the page's back. The page learns of it only when it looks again, and
  // the focus event gives it the occasion.
  await page.request.post('/api/v1/authentication/logout');
  await page.evaluate(() => window.dispatchEvent(new Event('focus'))); // they come back to the window
  await logInAgain(page, 'host@example.com');
  // The log-in was laid over the form, so the form was not reloaded and the unsaved text must
  // still be in it.
  await expect(title).toHaveValue('Queen of Testaccio');
  await save.click();
  await expect(page.getByRole('main').getByText('Your changes have been saved!')).toBeVisible();
});
