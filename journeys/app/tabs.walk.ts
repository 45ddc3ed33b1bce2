/*
 * Follows the tabs of the app as an organizer, who takes on the part of a host and gives it back,
 * and then signs out. A second test opens addresses that need an account, without one, and asks
 * for a log-in form with a way out.
 */
import { expect, logIn, test } from '../walk';

test('the app leads around by its tabs, to an organizer’s hosts and out again', async ({ page }) => {
  await logIn(page, 'organizer@example.com');
  await page.goto('/');
  const tab = (name: string) => page.getByRole('navigation').getByRole('link', { name });
  await tab('Favorites').click();
  await expect(page).toHaveURL('/favorites/');
  await expect(tab('Favorites')).toHaveAttribute('aria-current', 'page');

  await tab('Profile').click();
  await expect(page.getByLabel('Language')).toHaveValue('en');
  await page.getByRole('button', { name: 'Manage hosts' }).click();
  await page.getByRole('button', { name: 'Noor de Vries' }).click();
  // The set of tabs tells whose part is being played: Agenda shows while acting for the host,
  // Favorites after the return.
  await expect(tab('Agenda')).toBeVisible();
  await page.getByRole('button', { name: 'organizer@example.com' }).click();
  await expect(tab('Favorites')).toBeVisible();

  await page.getByRole('button', { name: 'Sign out' }).click();
  await tab('Profile').click();
  await expect(page.getByRole('heading', { name: 'Join Tavendi now!' })).toBeVisible();
});

test('who opens somebody’s page in the app and can’t log in finds a way back', async ({ page }) => {
  for (const path of ['/messages/1/chat/', '/manage-booking/1/', '/booking/1/payment/', '/manage/review/1/']) {
    await page.goto(path);
    await expect(page.getByLabel('Password', { exact: true })).toBeVisible();
    // The check accepts one element, so a page that shows both the tabs and a Back button fails
    // just as one with neither.
    await expect(page.getByRole('navigation').or(page.getByRole('button', { name: 'Back' }))).toBeVisible();
  }
});
