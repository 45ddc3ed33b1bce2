import { expect, logIn, test } from '../walk';

test('logs in, stays logged in after a reload, acts as a host and logs out', async ({ page }) => {
  await logIn(page, 'organizer@example.com');
  const name = page.getByTestId('AccountName');
  await page.goto('/favorites/');
  await expect(name).toHaveText('Sofia');

  await page.getByRole('button', { name: 'Act as Noor' }).click();
  await expect(name).toHaveText('Noor');
  await page.reload();
  await expect(name).toHaveText('Noor');
  await page.getByRole('button', { name: 'Back to my account' }).click();
  await expect(name).toHaveText('Sofia');

  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(name).toBeHidden();
  await page.reload();
  await expect(page.getByRole('link', { name: 'Log in' })).toBeVisible();
});

test('shows why a login is refused', async ({ page }) => {
  await page.goto('/login/');
  await page.getByTestId('LoginEmail').fill('guest@example.com');
  await page.getByTestId('LoginPassword').fill('wrong');
  await page.getByTestId('LoginSubmit').click();
  await expect(page.getByRole('alert').getByText('Your password does not match with your email')).toBeVisible();
});

test('a login link logs in before anything is shown', async ({ page }) => {
  await page.goto('/favorites/?logintoken=token-guest');
  await expect(page.getByTestId('AccountName')).toHaveText('Emma');
});

test('a logout that finds no network is carried out before the session is read again', async ({ page, fail, recover }) => {
  await logIn(page);
  await page.goto('/favorites/');
  await fail({ path: '/api/v1/authentication/logout', drop: true });
  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(page.getByTestId('AccountName')).toBeHidden();
  await recover();
  await page.reload();
  await expect(page.getByRole('link', { name: 'Log in' })).toBeVisible();
});

test('a login holds although its confirmation fails, and so does the account', async ({ page, fail }) => {
  await fail({ path: '/api/v2/authentication/token', status: 500, times: 3 });
  await fail({ path: '/api/v1/account', status: 500, times: 1 });
  await logIn(page);
  await page.getByRole('button', { name: 'Home' }).click();
  await expect(page.getByTestId('AccountName')).toHaveText('Emma', { timeout: 15_000 });
});
