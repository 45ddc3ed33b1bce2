/*
 * Follows visitors who arrive through a partner's address: as guests, by logging in, and as
 * readers looking for something in a city. The partner is carried along in the address as
 * `company`, and in the log-in request as `companyName`. The tests check these places as well as
 * what is on the page.
 */
import { accessibilityFaults } from '../accessibility-faults';
import { expect, isLoggedInAs, test } from '../walk';

test('customers of the partner bank go on as guests, and are known as such from then on @phone', async ({ page, fail }) => {
  // Set before the first visit, so that the page has to be built without this answer from the
  // start.
  await fail({ path: '/api/v1/cobranding/*', status: 500 });
  await page.goto('/de/fenmo/');
  await expect(page).toHaveURL(/\/de\/fenmo\/login\/$/);
  // Without an answer about the bank the panel stands all the same.
  await expect(page.getByText('In Partnerschaft mit')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await page.getByRole('button', { name: 'Als Gast fortfahren' }).click();
  await expect(page).toHaveURL(/\/de\/\?company=fenmo$/);
  // Now without `/de/` and without pressing the button: the earlier choice to go on as a guest is
  // remembered, and the log-in page leads straight on.
  await page.goto('/fenmo/login/');
  await expect(page).toHaveURL(/\/\?company=fenmo$/);
});

test('customers of the partner bank log in under its name', async ({ page }) => {
  await page.goto('/fenmo/');
  await expect(page.getByRole('img', { name: 'fenmo' })).toBeVisible();
  await page.getByRole('button', { name: 'Log in here' }).click();
  await page.getByLabel('Email').fill('guest@example.com');
  await page.getByLabel('Password', { exact: true }).fill('local-only');
  // The method is part of the condition so that another kind of request to the same address isn't
  // taken for the log-in.
  const login = page.waitForRequest((request) => request.method() === 'POST' && request.url().includes('/userpass'));
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  expect((await login).postDataJSON()).toMatchObject({ companyName: 'fenmo' });
  await expect(page).toHaveURL(/\/\?company=fenmo$/);
  await isLoggedInAs(page, 'Emma');
});

test('readers of a partner choose a city, and see the film over the page', async ({ page }) => {
  await page.goto('/krusetta/?utm_source=mail');
  // Only links with a price in their name are counted, which leaves out other links in `main`.
  const cards = page.locator('main').getByRole('link', { name: /€/ });
  await expect(cards.nth(1)).toBeVisible();
  await page.getByLabel('City').fill('lis');
  await page.keyboard.press('Enter');
  // Makes sure the list isn't at one card yet, so that the single card after `Filter` is the
  // filter's doing.
  await expect(cards).not.toHaveCount(1);
  await page.getByRole('button', { name: 'Filter' }).click();
  await expect(cards).toHaveCount(1);
  expect(await accessibilityFaults(page)).toEqual([]);

  await page.getByRole('button', { name: 'About Tavendi' }).click();
  await expect(page).toHaveURL(/\/brand-video\/$/);
  await expect(page).toHaveTitle(/Krusetta/);
  await page.getByRole('button', { name: 'close' }).click();
  // Closing the film has to bring back the address with its query, and the filtered list as it was
  // left.
  await expect(page).toHaveURL(/\/krusetta\/\?utm_source=mail$/);
  await expect(cards).toHaveCount(1);
});
