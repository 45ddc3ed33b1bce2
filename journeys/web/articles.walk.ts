/*
 * Walks through the pages that consist mostly of written text: information in several languages,
 * travel advice by country with its articles, a form for news and the goals of the company.
 * Whether a page was found is read from a meta tag that the page carries, not from the HTTP
 * response. Where a test switches on a fault with `fail`, it calls `recover` before it repeats the
 * step that has to succeed.
 */
import { accessibilityFaults } from '../accessibility-faults';
import { expect, logIn, test } from '../walk';

/**
 * The page states its own status here, so the value can change after the page was opened, as it
 * does below from 503 to 200.
 */
const status = 'meta[name="render:status_code"]';

test('reads how to reach the company in German, and of what is not translated in English @phone', async ({
  page,
  fail,
  recover,
}) => {
  await page.goto('/de/info/contact/');
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Kontakt');
  await expect(page.getByRole('row', { name: /Anrufen/ }).getByRole('link')).toHaveAttribute('href', 'tel:+31200000000');
  await expect(page).toHaveTitle('Kontakt');
  await expect(page.locator(status)).toHaveAttribute('content', '200');
  await expect(page.locator('link[hreflang="en-us"]')).toHaveAttribute('href', '/en/info/contact/');
  expect(await accessibilityFaults(page)).toEqual([]);
  await page.goto('/nl/info/contact/');
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Contact');
  await page.goto('/info/never-written/');
  await expect(page.locator(status)).toHaveAttribute('content', '404');

  // Content that can't be fetched must not look like content that doesn't exist: a 500 from the
  // backend has to become 503 here, where the unknown address above gave 404.
  await fail({ path: '/content/*', status: 500 });
  await page.goto('/info/contact/');
  await expect(page.locator(status)).toHaveAttribute('content', '503');
  await recover();
  // No new visit follows, so the button in the alert has to bring the content back by itself.
  await page.getByRole('alert').getByRole('button').click();
  await expect(page.locator(status)).toHaveAttribute('content', '200');
});

test('finds what holds in a country, and books with the host who wrote an article @phone', async ({ page }) => {
  await page.goto('/travel-safely/');
  await page.getByRole('button', { name: 'Select destination' }).click();
  await page.getByRole('button', { name: 'Italy' }).click();
  await page.getByRole('link', { name: 'Show information' }).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Italy');
  await expect(page.getByText('open to travelers')).toBeVisible();
  await expect(page.getByRole('link', { name: /^More about/ }).first()).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);

  await page.getByRole('link', { name: 'Travel Safely' }).first().click();
  await expect(page).toHaveURL(/\/travel-safely\/$/);
  await page.goto('/travel-safely/articles/');
  await page.getByRole('link', { name: 'Small groups, big difference' }).click();
  await page.getByRole('heading', { name: 'Book a tour with Giulia' }).scrollIntoViewIfNeeded();
  const tour = page.getByTestId('ExperienceCard').first().getByRole('link').first();
  await expect(tour).toHaveAttribute('href', /\/experience\//);

  // The text on a country is no article.
  await page.goto('/travel-safely/articles/italy/');
  await expect(page.locator(status)).toHaveAttribute('content', '404');
});

test('thanks for an address only once the news service has it', async ({ page, fail, recover }) => {
  await page.goto('/travel-safely/');
  // A locator is looked up anew at each use, so this one also serves after the page is opened
  // again. At the end it passes as hidden even if the button no longer exists.
  const submit = page.getByRole('button', { name: 'Submit' });
  await page.getByLabel('Email').fill('emma@example.com');
  await fail({ path: '/sandbox/news/*', status: 500 });
  await submit.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await recover();
  // The address isn't typed again, so the form has to have kept it through the failure.
  await submit.click();
  await expect(page.getByRole('heading', { name: 'Thanks for your subscription!' })).toBeVisible();
  await logIn(page);
  await page.goto('/travel-safely/');
  await expect(page.getByRole('heading', { name: 'We are here to help' })).toBeVisible();
  await expect(submit).toBeHidden();
});

test('opens a goal of the company over its page, which keeps its place', async ({ page }) => {
  await page.goto('/de/sustainability/');
  const more = page.getByRole('link', { name: 'More about Respect & Protect.' });
  // A click scrolls to its target when that is out of sight. Scrolling beforehand makes the place
  // measured next the one from which the dialog is really opened.
  await more.scrollIntoViewIfNeeded();
  const place = await page.evaluate(() => window.scrollY);
  await more.click();
  await expect(page).toHaveURL(/\/de\/sustainability\/respect-and-protect\/$/);
  await expect(page.getByRole('dialog', { name: 'Respect & Protect.' })).toBeVisible();
  await page.getByRole('button', { name: 'Close modal' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // Compared to the pixel and without waiting: closing the dialog must neither load the page from
  // its top nor shift it.
  expect(await page.evaluate(() => window.scrollY)).toBe(place);
  expect(await accessibilityFaults(page)).toEqual([]);
});
