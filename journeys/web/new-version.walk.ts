import type { Page } from '@playwright/test';
import { payByCard } from '../pay-by-card';
import { reserve } from '../reservation';
import { expect, logIn, test } from '../walk';

/** A new version takes the place of the program's files: only a page that is loaded anew knows those that are there now. */
async function publish(page: Page) {
  let isLoadedAnew = false;
  page.on('request', (request) => (isLoadedAnew ||= request.isNavigationRequest()));
  await page.route('**/assets/**', (route) => (isLoadedAnew ? route.fallback() : route.fulfill({ status: 404 })));
}
/** For pages that are loaded twice. */
const LONG = { timeout: 20_000 };

const failure = (page: Page) => page.getByText('Something went wrong');

test('a new version comes between paying and the confirmation', async ({ page }) => {
  test.slow();
  const trip = await reserve(page);
  await page.goto(`/booking/${trip.id}/payment/`);
  const hasFailed = failure(page)
    .waitFor()
    .then(
      () => true,
      () => false,
    );
  await payByCard(page, () => publish(page));
  await expect(page.getByRole('heading', { name: 'Booking confirmed' })).toBeVisible(LONG);
  await page.close();
  expect(await hasFailed).toBe(false);
});

test('a new version loses no typed event, and no page to a menu', async ({ page }) => {
  test.slow();
  await logIn(page, 'host@example.com');
  await page.goto('/host-agenda/create-event/');
  await page.getByRole('textbox').first().fill('Dentist');
  await publish(page);
  await page.getByRole('button', { name: 'Create event' }).click();
  await expect(page).toHaveURL(/\/host-agenda\/day\//);
  await expect(page.getByText('Dentist').first()).toBeVisible(LONG);

  await page.goto('/s/italy/rome/');
  const filters = page.getByRole('navigation').getByRole('button', { name: 'Filters' });
  await expect(filters).toBeVisible(LONG);
  await publish(page);
  const loadedAnew = page.waitForEvent('load', LONG);
  await filters.click();
  await loadedAnew;
  // Other files may have been missed first: then the press has already met the new page.
  if ((await filters.getAttribute('aria-expanded')) === 'false') await filters.click();
  await expect(page.getByTestId('moreFilterPopover').getByText('Food tours')).toBeVisible(LONG);
  await expect(failure(page)).toBeHidden();
});
