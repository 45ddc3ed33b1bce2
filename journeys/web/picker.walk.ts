/*
 * Takes a visitor from a choice of day and time to a host and on to the payment, and checks that
 * the choice survives on the way. The hosts' page reads `hostId`, `date` and `time` from its
 * address, so tests can enter it in the middle with values from the availability answer. That
 * answer lists the free days of each host by the host's id. The tests compare what is shown, what
 * the address holds and what is sent, and one of them lets a second person take a time first.
 */
import type { AvailabilityByHost } from 'core/records/agenda';
import { expect, logIn, test } from '../walk';

const PANTHEON = '/experience/pantheon-pasta-and-a-place-to-sit-ac867e99/';

test('what a visitor chose for an experience holds among its hosts, through the log-in and back', async ({ page }) => {
  await page.goto(PANTHEON);
  const day = page.getByTestId('BookBlockDateSelector').getByRole('button').first();
  const time = page.getByTestId('BookBlockTimeSelector').getByRole('button').first();
  const book = page.getByTestId('BookButton');
  await book.click(); // what is missing opens
  await page.getByTestId('datePopover').locator('[data-date]:not([aria-disabled=true])').nth(8).click();
  await time.click();
  await page.getByTestId('timeSelector').getByRole('button').last().click();
  // The labels are kept as they are displayed. Later pages must show the very same text, and the
  // time must also stand in the address in this form.
  const chosen = [await day.innerText(), await time.innerText()];
  await book.click();

  await expect(page).toHaveURL(/\/locals\/\?/);
  const slides = page.getByTestId('HostCarouselSlide');
  // Both conditions concern the same element, so they are written as one selector: the slide
  // itself carries `aria-pressed`.
  const picked = page.locator('[data-test-id=HostCarouselSlide][aria-pressed=true]');
  await expect(picked).toHaveCount(1);
  expect([await day.innerText(), await time.innerText()]).toEqual(chosen);
  const other = slides.filter({ hasNot: page.locator('[aria-pressed=true]') }).nth(1);
  const name = (await other.locator('b').innerText()).trim();
  await other.click();
  await expect(page.getByRole('heading', { name: `Meet ${name}, your local guide` })).toBeVisible();
  // After a reload nothing is left of the page's memory, so the host has to be found again from
  // what outlasts it.
  await page.reload();
  await expect(page.getByRole('heading', { name: `Meet ${name}, your local guide` })).toBeVisible();

  await expect(book).toHaveText('Book now');
  await book.click();
  await expect(page).toHaveURL(/\/booking\/auth\/\?/);
  // Read here, while the address of the log-in page is open. The host and the date are used again
  // further down, after the page has moved on.
  const { searchParams } = new URL(page.url());
  expect(searchParams.get('time')).toBe(chosen[1]);
  await page.goBack();
  await expect(page.getByRole('heading', { name: `Meet ${name}, your local guide` })).toBeVisible();
  await expect(time).toHaveText(chosen[1]!);

  // Logging in leaves the hosts' page, so the choice is put back through the address, with the
  // values read above.
  await logIn(page);
  await page.goto(`${PANTHEON}locals/?hostId=${searchParams.get('hostId')}&date=${searchParams.get('date')}&time=${chosen[1]}`);
  const reservations: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/trips/reservation')) reservations.push(request.postDataJSON().host_id);
  });
  // A double click must reserve once. The list of host ids is compared as a whole, so a second
  // reservation would make it too long, and a wrong host would show as well.
  await book.dblclick();
  await expect(page).toHaveURL(/\/booking\/[^/]+\/payment\/$/);
  expect(reservations).toEqual([searchParams.get('hostId')]);
});

test('a time that somebody else takes meanwhile is offered no more', async ({ page, openAs }) => {
  await logIn(page);
  const answer = await page.request.get('/api/v2/experience/agenda/availability-by-host/ac867e99');
  const { availability } = (await answer.json()) as AvailabilityByHost;
  // Takes the first host listed and the last of their days. The `!` marks rest on there being at
  // least one host with at least one day.
  const [hostId, days] = Object.entries(availability)[0]!;
  const date = days.at(-1)!;
  await page.goto(`${PANTHEON}locals/?hostId=${hostId}&date=${date}`);
  await page.getByTestId('BookBlockTimeSelector').getByRole('button').first().click();
  const first = page.getByTestId('timeSelector').getByRole('button').first();
  const time = await first.innerText();
  await first.click();
  const book = page.getByTestId('BookButton');
  // The time counts as free at this point. The other person books only after this, so the page is
  // left with knowledge that has gone stale.
  await expect(book).toHaveText('Book now');

  // The second guest works through requests alone, with a session of their own: reserve, start the
  // payment, approve it. Each step needs the answer of the one before, first the trip's `id`, then
  // the `responseUrl`.
  const { request: other } = await openAs('french@example.com');
  const booking = { experience_id: 'ac867e99', host_id: hostId, dateTime: `${date}T${time}`, numberOfPeople: 2 };
  const { id } = await (await other.post('/api/v1/trips/reservation', { data: booking })).json();
  const { responseUrl } = await (await other.post(`/api/v1/payment/trip/${id}`, { data: {} })).json();
  // `maxRedirects: 0` keeps the request from following the redirect to a page that nobody needs
  // here.
  await other.post(responseUrl, { form: { outcome: 'approve' }, maxRedirects: 0 });

  await book.click();
  // Pressing the button is what brings the news: it falls back to its earlier label, a status
  // explains why, and the list of times no longer has the one that was taken.
  await expect(book).toHaveText('Check availability');
  await expect(page.getByRole('status').filter({ hasText: 'Not available' })).toBeVisible();
  await page.getByTestId('BookBlockTimeSelector').getByRole('button').first().click();
  await expect(page.getByTestId('timeSelector')).not.toContainText(time);
});

test('@phone a host who is busy then is booked for another day', async ({ page, isMobile }) => {
  test.skip(!isMobile);
  const pick = page.getByTestId('PickLocalButton');
  await page.goto(`${PANTHEON}locals/`);
  await expect(pick).toHaveText('Pick me!'); // the first day, the first time, and a host who is free then
  const proposed = await pick.getAttribute('aria-label');
  // Moves the focus along with the keyboard. Passing over the cards must not choose another host,
  // which is why the label is compared with the one proposed at first.
  for (let step = 0; step < 15; step++) await page.keyboard.press('Tab');
  await page.waitForTimeout(500); // the cards come to rest
  await expect(pick).toHaveAttribute('aria-label', proposed!);

  const answer = await page.request.get('/api/v2/experience/agenda/availability-by-host/ac867e99');
  const { availability } = (await answer.json()) as AvailabilityByHost;
  const [id, days] = Object.entries(availability)[0]!;
  // Looks for a day that some other host has and the first one doesn't. The test depends on there
  // being one; otherwise `date` in the address would read `undefined`.
  const busy = Object.values(availability)
    .flat()
    .find((day) => !days.includes(day));
  await page.goto(`${PANTHEON}locals/?hostId=${id}&date=${busy}`);
  await expect(page.getByText('I am busy then...').first()).toBeInViewport();
  await expect(pick).toHaveText('Check dates');
  await pick.click();
  await expect(page).toHaveURL(new RegExp(`/locals/${id}/filters/date-time/`));
  await page.locator('[data-date]:not([aria-disabled=true])').nth(3).click();
  await page.getByRole('button', { name: 'Save' }).click();

  await expect(page).toHaveURL(/\/locals\/\?/);
  await expect(pick).toHaveText('Pick me!');
  // The day saved must be one of this host's own, so the calendar opened from their card has to
  // offer their days and not everybody's.
  expect(days).toContain(new URL(page.url()).searchParams.get('date'));
  await pick.click();
  await expect(page).toHaveURL(new RegExp(`/booking/auth/.*hostId=${id}`));
});
