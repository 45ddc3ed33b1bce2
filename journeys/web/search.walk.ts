/*
 * Goes through the search pages: results that follow from the address, further results on
 * scrolling, sorting, failures and favorites. The list starts with 15 cards and grows by 15, which
 * is how the tests tell a first page from a later one. Where results arrive after the address has
 * already changed, a block is repeated with `toPass` until it holds.
 */
import { expect, test } from '../walk';

const cards = 'ExperienceCard';

test('finds its results from the address, goes on through all of them and keeps its place @phone', async ({ page, isMobile }) => {
  // The address lacks the `tours` segment, and the page is expected to put it in.
  await page.goto('/de/s/italy/rome/food-tours/');
  await expect(page).toHaveURL(/\/de\/s\/italy\/rome\/tours\/food-tours\/$/);
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Food-Touren in Rom');

  await page.goto('/s/france/paris/');
  await expect(page.getByTestId(cards)).toHaveCount(15);
  // The whole block is repeated, scrolling further each time, until more than two pages of 15 have
  // been loaded.
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    expect(await page.getByTestId(cards).count()).toBeGreaterThan(30);
  }).toPass();

  const card = page.getByTestId('ExperienceCardLink').nth(18);
  await card.scrollIntoViewIfNeeded();
  const top = async () => (await card.boundingBox())?.y;
  const place = (await top())!;
  // Wider screens are done here; the way to a card and back is followed on phones only.
  if (!isMobile) return;
  await card.click();
  await expect(page).toHaveURL(/\/experience\//);
  await page.goBack();
  // A precision of -1 allows a difference of less than 5 pixels. It is polled because the cards
  // have to be back before the position can be.
  await expect.poll(top).toBeCloseTo(place, -1); // the browser keeps it in whole pixels
});

test('sorts, says when there is nothing, and clears the filters', async ({ page }) => {
  await page.goto('/s/italy/verona/');
  await page.getByRole('button', { name: 'Sort results' }).click();
  await page.getByRole('button', { name: 'Price: Low-High' }).click();
  await expect(page).toHaveURL(/sort=priceAsc/);
  // Takes the first three prices. The first character, the currency sign, is cut off and
  // `parseFloat` stops at the first thing that isn't part of a number, so `€45 pp` would become
  // 45.
  const prices = async () => {
    const texts = await page.getByTestId(cards).locator('b', { hasText: 'pp' }).allTextContents();
    return texts.slice(0, 3).map((text) => parseFloat(text.slice(1)));
  };
  await expect(async () => {
    const [first, ...others] = await prices();
    // Asks for three prices in all. Without this an empty or very short list would count as
    // sorted.
    expect(others).toHaveLength(2);
    expect([first, ...others]).toEqual([first, ...others].toSorted((a, b) => a! - b!));
  }).toPass();

  await page.goto('/s/italy/verona/tours/night-tours/');
  await page.getByRole('button', { name: 'Clear Filters' }).click();
  await expect(page).toHaveURL(/\/s\/italy\/verona\/$/);
  await expect(page.getByTestId(cards).first()).toBeVisible();
});

test('offers another try when places, results or a further page fail', async ({ page, fail, recover }) => {
  // The two requests fail in turn, and either one alone must lead to the same button and no cards.
  for (const path of ['/api/v1/locations/approved', '/api/v1/experience/searchWithOthers']) {
    await fail({ path, status: 500 });
    await page.goto('/s/france/paris/', { waitUntil: 'networkidle' }); // views that come late ask for the places again
    await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
    await expect(page.getByTestId(cards)).toHaveCount(0);
    await recover();
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByTestId(cards)).toHaveCount(15);
  }
  // This time the first 15 cards are already there. The failure hits the next page, and trying
  // again must add to the list and not replace it.
  await fail({ path: '/api/v1/experience/searchWithOthers', status: 500 });
  await page.getByTestId(cards).last().scrollIntoViewIfNeeded();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await recover();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId(cards)).toHaveCount(30);
});

test('a heart makes a visitor log in first, fills at once, and is undone when it fails', async ({ page, fail, recover }) => {
  // The button's name changes with its state, so asking for it by name also tells whether the
  // heart is filled.
  const heart = (name: string) => page.getByTestId(cards).first().getByRole('button', { name });
  await page.goto('/s/italy/verona/');
  await page.getByTestId(cards).first().scrollIntoViewIfNeeded();
  await heart('Add to favorites').click();
  await page.getByTestId('LoginLink').click();
  await page.getByTestId('LoginEmail').fill('guest@example.com');
  await page.getByTestId('LoginPassword').fill('local-only');
  await page.getByTestId('LoginSubmit').click();
  await expect(page).toHaveURL(/\/s\/italy\/verona\/$/);
  // Nobody has pressed the heart again: the click made before the log-in is carried out after it.
  await expect(heart('Remove from favorites')).toBeVisible();

  // The delay keeps the failure away for half a second. Without it the emptied heart could be
  // filled again before the next check gets to see it.
  await fail({ path: '/api/v3/experiences/favorites/*', method: 'DELETE', status: 500, delay: 500 });
  await heart('Remove from favorites').click();
  await expect(heart('Add to favorites')).toBeVisible();
  await expect(heart('Remove from favorites')).toBeVisible();
  await recover();

  const title = await page.getByTestId('ExperienceCardLink').first().textContent();
  await page.goto('/favorites/');
  await expect(page.getByRole('link', { name: title! })).toBeVisible();
});
