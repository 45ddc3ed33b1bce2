/*
 * Opens experiences by their address and takes them from there: booking on a wide page and on a
 * phone, following old or unknown addresses, reading reviews and playing a host's film. Tests get
 * `page` from Playwright, and `fail` and `recover` from the walk: the first makes an API path
 * answer late or with an error, the second ends that. The booking test also collects the
 * reservations that the page sends, to compare them at the end with what was chosen on the way.
 */
import type { Page } from '@playwright/test';
import { expect, logIn, test } from '../walk';

const PRATI = '/experience/a-family-eats-its-way-through-prati-5168d97d/';

/** The bodies of all reservations that the page asks for. */
function reservationsOf(page: Page) {
  // The array is returned empty and filled later by the listener, so this has to be called before
  // the press that sends something. Earlier requests are missing from it.
  const bodies: Record<string, unknown>[] = [];
  page.on('request', (request) => {
    // Counted when it is sent, whatever the answer: a reservation that gets a 500 is in the list
    // too.
    if (request.method() === 'POST' && request.url().includes('/trips/reservation')) bodies.push(request.postDataJSON());
  });
  return bodies;
}

test('a guest chooses day, time and group, and makes one reservation however often they press', async ({ page, fail }) => {
  await logIn(page);
  await page.goto(PRATI);
  const reservations = reservationsOf(page);
  const book = page.getByTestId('BookButton');
  const time = page.getByTestId('BookBlockTimeSelector');

  await book.click(); // what is missing opens
  // Disabled days are passed over and `nth` counts from zero, so this is the sixth day that can
  // still be booked, whatever the date is.
  await page.getByTestId('datePopover').locator('[data-date]:not([aria-disabled=true])').nth(5).click();
  await expect(page.getByTestId('datePopover')).toBeHidden();
  await book.click();
  await page.getByTestId('timeSelector').getByRole('button').last().click();
  const chosen = await time.innerText();

  await page.getByRole('button', { name: '4 Adults' }).click();
  const group = page.getByTestId('peoplePopover');
  const price = await group.getByText(/per person/).innerText();
  // Two presses take 4 adults to 2, and the last counter adds a child: hence the 2 and 1 in the
  // reservation below.
  for (let step = 0; step < 2; step++) await group.getByTestId('decreaseCounterButton').first().click();
  await group.getByTestId('increaseCounterButton').last().click();
  await expect(group.getByText(/per person/)).not.toHaveText(price);
  await group.getByRole('button', { name: 'Apply' }).click();

  await fail({ path: '/api/v1/trips/reservation', status: 500, times: 1 });
  await book.click();
  await expect(page.getByRole('alert')).toBeVisible();
  // The delay keeps the first request open while the second press of the double click arrives.
  // With a quick answer the page might have moved on before it.
  await fail({ path: '/api/v1/trips/reservation', delay: 500 });
  await book.dblclick();
  await expect(page).toHaveURL(/\/booking\/[^/]+\/payment\/$/);
  expect(reservations).toHaveLength(2); // the refused one, and this
  expect(reservations[1]).toMatchObject({ numberOfPeople: 2, numberOfChildren: 1 });
  expect(reservations[1]!.dateTime).toContain(`T${chosen}`);
});

test('@phone a visitor books step by step, and the choice goes along to the log-in', async ({ page, isMobile }) => {
  test.skip(!isMobile);
  // The address brings 2 adults and one press makes them 3, with no children, so the log-in gets 3
  // people in all.
  await page.goto(`${PRATI}?adults=2`);
  await page.getByTestId('MobileBookFooter').getByRole('button', { name: 'Book now' }).click();
  await page.locator('[data-date]:not([aria-disabled=true])').nth(3).click();
  await page.getByRole('button', { name: 'Select', exact: true }).click();
  await page.getByTestId('increaseCounterButton').first().click();
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page).toHaveURL(/\/booking\/auth\/\?/);
  const { searchParams } = new URL(page.url());
  expect(Object.fromEntries(searchParams)).toMatchObject({ nrOfAdults: '3', nrOfChildren: '0', nrOfPeople: '3' });
  expect(searchParams.get('time')).toMatch(/^\d\d:\d\d$/);

  await page.goBack();
  // Going back must show the 3 that was chosen, not the 2 of the address that was opened first.
  await expect(page.getByTestId('counterValue').first()).toHaveText('3');
});

test('@phone an address leads to its experience, says that there is none, or can be tried again', async ({
  page,
  fail,
  recover,
}) => {
  // The name is out of date but the id at the end is that of PRATI, so the address is put right
  // and its query kept.
  await page.goto('/experience/some-old-name-5168d97d/?adults=3');
  await expect(page).toHaveURL(`${PRATI}?adults=3`);
  await page.goto('/experience/0badc0de/');
  await expect(page).toHaveURL(/\/experience\/after-the-museums-close-/);
  await page.goto('/experience/a-tour-of-nowhere-00000000/');
  await expect(page.getByRole('heading', { name: '404' })).toBeVisible();

  // Without `times` the failure lasts until `recover`, so the page can't get past the alert before
  // the test wants it to.
  await fail({ path: '/api/v3/experience/*', status: 500 });
  await page.goto(PRATI);
  await expect(page.getByRole('alert')).toBeVisible();
  await recover();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('A family eats its way through Prati');

  const records = await page.locator('head script[type="application/ld+json"]').allInnerTexts();
  // Sorted, because the order of the records in the head doesn't matter here.
  expect(records.map((record) => JSON.parse(record)['@type']).sort()).toEqual(['BreadcrumbList', 'Product']);
});

test('the stars lead to the reviews, which are read three at a time', async ({ page, fail }) => {
  await fail({ path: '/api/v1/review/experience/*', delay: 1500, times: 1 }); // the press comes first
  await page.goto('/experience/cacio-e-pepe-and-three-other-arguments-acf628cc/');
  await page.getByRole('button', { name: /^\d+ reviews$/ }).click();
  const reviews = page.getByTestId('HostReview');
  await expect(reviews.first()).toBeInViewport();
  await expect(reviews).toHaveCount(3);
  await page.getByRole('button', { name: 'Show more reviews' }).click();
  await expect(reviews).toHaveCount(6);
});

test('a host introduces themselves in a film, which leads back to their card', async ({ page }) => {
  await page.goto('/experience/the-jordaan-door-by-door-4f442d93/');
  const play = page.getByRole('button', { name: 'Sanne video' });
  await play.click();
  await expect(page.locator('video')).toHaveJSProperty('paused', false);
  await page.getByRole('button', { name: 'close' }).click();
  // The film's button has to be back in view after closing, not just present somewhere on the
  // page.
  await expect(play).toBeInViewport();
});
