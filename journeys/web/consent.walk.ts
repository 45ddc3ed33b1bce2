import type { Page } from '@playwright/test';
import type { VostrelMessage } from 'core/records/events';
import { expect, test } from '../walk';

test.use({ hasConsented: false });

/** A page that can't rest reports late. */
const patient = { timeout: 10_000 };

/** What the event tracker has been told. */
async function reported(page: Page) {
  const messages = (await (await page.request.get('/sandbox/events')).json()) as VostrelMessage[];
  return messages.map(({ event }) => event);
}

test('a new visitor chooses cookies once, by keyboard, and the tracker learns of it @phone', async ({ page }) => {
  await page.goto('/favorites/');
  const banner = page.getByTestId('CookieOverlay');
  await expect(banner).toBeVisible();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await banner.getByRole('switch', { name: 'Social' }).press('Space');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(banner).toBeHidden();

  const choice = { eventCategory: 'Cookie Consent', eventAction: 'Default + advertisement', eventLabel: '-', eventValue: 1 };
  await expect.poll(() => reported(page), patient).toContainEqual({ event: 'event', payload: choice });
  await page.reload();
  await expect(page.getByRole('link', { name: 'Log in' })).toBeVisible();
  await expect(banner).toBeHidden();
  await expect
    .poll(() => reported(page), patient)
    .toContainEqual({ event: 'socialConsent', payload: { socialConsentGiven: false } });
});

test('a page rendered for search engines asks and reports nothing', async ({ page }) => {
  await page.addInitScript(() => (window.isPreRender = true));
  await page.goto('/favorites/');
  await expect(page.getByRole('link', { name: 'Log in' })).toBeVisible();
  await page.waitForTimeout(300);
  await expect(page.getByTestId('CookieOverlay')).toBeHidden();
  expect(await reported(page)).toEqual([]);
});
