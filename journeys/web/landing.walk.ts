/*
 * Checks the landing pages for places and themes from two sides: what the head of the document
 * tells search engines, and what a visitor can click through. headOf waits for the tags and
 * gathers them into one object of lists, which the tests compare for full, thin, empty and merely
 * announced places, with and without the pre-render flag. The last test makes the editors' texts
 * and then the search fail, to see what remains of the page.
 */
import type { Page } from '@playwright/test';
import { accessibilityFaults } from '../accessibility-faults';
import { expect, test } from '../walk';

const cards = 'ExperienceCard';

/** What search engines read, once the page's own tags are there. */
async function headOf(page: Page) {
  await expect(page.locator('meta[name="description"]')).toBeAttached();
  return page.evaluate(() => {
    // Called without an attribute, it asks for one with an empty name, gets null and falls back to
    // the text of the tag, as for title and the JSON records.
    const read = (selector: string, attribute = '') =>
      [...document.head.querySelectorAll(selector)].map((tag) => tag.getAttribute(attribute) ?? tag.textContent!);
    return {
      titles: read('title'),
      canonical: read('link[rel=canonical]', 'href').map((href) => new URL(href).pathname),
      languages: read('link[rel=alternate]', 'hreflang').length,
      robots: read('meta[name=robots]', 'content'),
      status: read('meta[name="render:status_code"]', 'content'),
      records: read('script[type="application/ld+json"]').map((text) => JSON.parse(text)['@type'] as string),
    };
  });
}

/**
 * Lists, because headOf returns each matching tag: a page with two robots tags fails the
 * comparison.
 */
const INDEXED = ['index, follow'];
const HIDDEN = ['noindex, nofollow'];

for (const isPreRender of [false, true]) {
  test(`tells search engines of places and themes, and of those that are empty${isPreRender ? ', in the pre-render' : ''}`, async ({
    page,
  }) => {
    // Runs before the page's own scripts at each navigation, so the flag holds for all four
    // addresses below.
    await page.addInitScript((value) => void Object.assign(window, { isPreRender: value }), isPreRender);
    await page.goto('/de/experiences/italy/rome/tours/food-tours/');
    expect(await headOf(page)).toMatchObject({
      titles: ['Food-Touren in Rom | Tavendi'],
      canonical: ['/de/experiences/italy/rome/tours/food-tours/'],
      languages: 6,
      robots: INDEXED,
      status: [],
    });
    const products = async () => (await headOf(page)).records.filter((type) => type === 'Product').length;
    // Product records may follow later than the description that headOf waits for, so the head is
    // read again until there are more than five.
    await expect.poll(products).toBeGreaterThan(5);

    await page.goto('/experiences/italy/rome/2/');
    // A further page of results is kept out of the index but is no error; the empty theme below is
    // both hidden and a 404, while a place that is coming soon stays indexed.
    expect(await headOf(page)).toMatchObject({ robots: HIDDEN, status: [] });
    await page.goto('/experiences/italy/verona/tours/shopping-tours/');
    expect(await headOf(page)).toMatchObject({ titles: ['Shopping tours in Verona | Tavendi'], robots: HIDDEN, status: ['404'] });
    await page.goto('/experiences/poland/warsaw/');
    expect(await headOf(page)).toMatchObject({ robots: INDEXED, status: [] });
    await expect(page.getByText('Coming soon')).toBeVisible();
  });
}

test('leads from a country to a city, to more reviews and to all results @phone', async ({ page }) => {
  await page.goto('/experiences/italy/tours/');
  await page.getByRole('link', { name: /^Enjoy.*Rome/ }).click();
  await expect(page).toHaveURL(/\/experiences\/italy\/rome\/tours\/$/);
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Tours in Rome');
  const more = page.getByRole('button', { name: 'Show more reviews' });
  await more.scrollIntoViewIfNeeded();
  // The section is found by the button it holds, and anew at each check. If the button vanished
  // after the click, the count of 6 would find no section and fail.
  const reviews = page.locator('section', { has: more }).getByRole('listitem');
  await expect(reviews).toHaveCount(3);
  await more.click();
  await expect(reviews).toHaveCount(6);
  await page.getByRole('link', { name: 'See all', exact: true }).click();
  await expect(page).toHaveURL(/\/s\/italy\/rome\/tours\/$/);
});

test('stands without the texts of editors, and offers another try without results', async ({ page, fail, recover }) => {
  await fail({ path: '/content/*', status: 500 });
  await page.goto('/experiences/italy/rome/');
  await expect(page.getByRole('heading', { name: 'Related Rome pages' })).toBeVisible();
  // Being absent proves something only because the heading above has shown that the page is
  // rendered.
  await expect(page.getByRole('heading', { name: 'When to come' })).toHaveCount(0);
  expect(await accessibilityFaults(page)).toEqual([]);

  await fail({ path: '/api/v1/experience/searchWithOthers', status: 500 });
  await page.goto('/experiences/france/paris/');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  // The status is told in a meta tag, so that a failed search is reported as temporary rather than
  // as an empty place.
  await expect(page.locator('meta[name="render:status_code"]')).toHaveAttribute('content', '503');
  await recover();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId(cards).first()).toBeVisible();
});
