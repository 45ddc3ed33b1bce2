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
  await expect(tab('Agenda')).toBeVisible();
  await page.getByRole('button', { name: 'organizer@example.com' }).click();
  await expect(tab('Favorites')).toBeVisible();

  await page.getByRole('button', { name: 'Sign out' }).click();
  await tab('Profile').click();
  await expect(page.getByRole('heading', { name: 'Join Tavendi now!' })).toBeVisible();
});
