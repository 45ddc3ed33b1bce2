/*
 * Checks the question for cookies: that it can be answered by keyboard or on a page of its own,
 * that it covers nothing a visitor needs, and that it stays away once answered. The tests start
 * without an answer, then look both at the page and at what the event tracker has received, which
 * `reported` reads from the sandbox. Reports arrive some time after the action that causes them,
 * so they are polled for. A page rendered for search engines has to show no question at all.
 */
import type { Locator, Page } from '@playwright/test';
import type { VostrelMessage } from 'core/records/events';
import { expect, test } from '../walk';

// Holds for all tests below; with consent given beforehand there would be no banner to look at.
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
  // These two presses go to whatever has the focus, so they also fix its order: the first stop on
  // the page has to be the control in the banner that brings up the switches.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await banner.getByRole('switch', { name: 'Social' }).press('Space');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(banner).toBeHidden();

  // Space has turned Social off, so the label names only the default cookies and advertisement.
  // The report after the reload has to agree, with `socialConsentGiven` false.
  const choice = { eventCategory: 'Cookie Consent', eventAction: 'Default + advertisement', eventLabel: '-', eventValue: 1 };
  await expect.poll(() => reported(page), patient).toContainEqual({ event: 'event', payload: choice });
  await page.reload();
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  await expect(banner).toBeHidden();
  await expect
    .poll(() => reported(page), patient)
    .toContainEqual({ event: 'socialConsent', payload: { socialConsentGiven: false } });
});

for (const width of [480, 768, 1280]) {
  test(`at ${width} px the page and its bars begin below the question for cookies`, async ({ page }) => {
    await page.setViewportSize({ width, height: 800 });
    await page.goto('/login/');
    const banner = (await page.getByTestId('CookieOverlay').boundingBox())!;
    expect([banner.x, banner.y, banner.width]).toEqual([0, 0, width]);
    // Measured from the top of the window, not of the document, so a bar that sticks to the top
    // shows its real place.
    const top = async (element: Locator) => (await element.boundingBox())!.y;
    expect(await top(page.getByRole('heading', { level: 1 }))).toBeGreaterThanOrEqual(banner.height);
    await page.goto('/favorites/');
    const bar = page.getByRole('navigation').first();
    // The bar may move a moment after the banner appears. With a banner 90 px high it has to come
    // to rest at 90, and at 0 once the banner is gone.
    await expect.poll(() => top(bar)).toBe(banner.height);
    await page.getByTestId('CookieOverlayAcceptButton').click();
    await expect.poll(() => top(bar)).toBe(0);
  });
}

test('beside the question for cookies, what a first visit needs stays in sight', async ({ page }) => {
  await page.setViewportSize({ width: 1366, height: 625 }); // a small laptop
  await page.goto('/s/italy/rome/');
  await page.getByRole('button', { name: 'Date', exact: true }).click();
  // A ratio of 1 asks for the whole button to be in sight; a part of it peeping out is not enough.
  await expect(page.getByRole('button', { name: 'Apply' })).toBeInViewport({ ratio: 1 });

  await page.goto('/experience/a-family-eats-its-way-through-prati-5168d97d/');
  const banner = (await page.getByTestId('CookieOverlay').boundingBox())!;
  const price = page.getByRole('main').getByText(/^€/).first();
  // The wheel turns wherever the mouse is, so the mouse is first put over the page itself.
  await price.hover();
  await page.mouse.wheel(0, 900);
  // The wheel doesn't wait for the scrolling to finish, so the place is polled before the price is
  // measured.
  await expect.poll(() => page.evaluate(() => window.scrollY)).toBeGreaterThan(800);
  expect((await price.boundingBox())!.y).toBeGreaterThan(banner.height);

  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto('/login/');
  // On a small screen the click itself is a check: Playwright doesn't press an element while
  // another one covers the spot.
  await page.getByTestId('SignupLink').click();
  await expect(page.getByTestId('SignupEmail')).toBeVisible();
});

test('who answers on the page of consent is asked no more', async ({ page }) => {
  await page.goto('/consent/');
  const answer = page.getByRole('main');
  await answer.getByRole('button', { name: 'Change settings' }).click();
  await answer.getByRole('switch', { name: 'Social' }).press('Space');
  await answer.getByRole('button', { name: 'Accept and continue' }).click();
  await expect(page).toHaveURL('/');
  await expect(page.getByTestId('CookieOverlay')).toBeHidden();
});

test('a page rendered for search engines asks nothing, and reports no more than that it was loaded', async ({ page }) => {
  // Runs before the page's own scripts, which therefore find the flag already set when they start.
  await page.addInitScript(() => (window.isPreRender = true));
  await page.goto('/favorites/');
  await expect(page.getByRole('link', { name: 'Log in' })).toBeVisible();
  // Repeated reports of one kind count once. A report without an event turns into false, so it
  // would show up in the list and fail the comparison.
  const events = async () => [...new Set((await reported(page)).map((report) => 'event' in report && report.event))];
  await expect.poll(events, patient).toEqual(['loaded']);
  // Something that must not happen can't be waited for, so a late report or banner gets a moment
  // to appear before both are checked again.
  await page.waitForTimeout(300);
  await expect(page.getByTestId('CookieOverlay')).toBeHidden();
  expect([await events(), await page.evaluate(() => window.dataLayer)]).toEqual([['loaded'], []]);
});
