/*
 * Plays booking and messaging around online experiences through a real browser set to New York
 * time. The tests share one fixed booking, `SUPPER`, but each begins with its own `page` and logs
 * in only where the story needs it. Most steps wait through `expect`, which tries again until the
 * page agrees, so clicks follow one another without pauses. What the page sends is read from its
 * requests: a wait or a listener is set up first, then the click is made, then the body is
 * compared.
 */
import { accessibilityFaults } from '../accessibility-faults';
import { expect, logIn, test } from '../walk';

/** Emma has booked it for more people than have a name yet. */
const SUPPER = '1bd0efca-0000-4000-8000-00001bd0efca';

// Applies to all tests below. The browser's clock is fixed here because the time buttons and the
// time zone line in a message depend on it, while the machine that runs the tests may be anywhere.
test.use({ timezoneId: 'America/New_York' });

/**
 * Formats the present moment in the given zone and keeps only the hour. With `h23` midnight reads
 * as 00, so the result stays within 0 to 23. Two such hours can lie on different days: 2 in Lisbon
 * and 21 in New York give -19, and adding 24 before the remainder makes that 5.
 */
const hourIn = (timeZone: string) =>
  Number(new Intl.DateTimeFormat('en', { timeZone, hour: '2-digit', hourCycle: 'h23' }).format());
/** Five hours, and four while only one of them has changed its clocks. */
const lisbonIsAhead = () => (hourIn('Europe/Lisbon') - hourIn('America/New_York') + 24) % 24;

test('a guest in New York finds an hour of music, and books it on their own clock', async ({ page }) => {
  await logIn(page);
  await page.goto('/online/');
  await page.getByRole('navigation', { name: 'Categories' }).getByRole('link', { name: 'Music' }).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('All online music experiences');
  await page.getByRole('link', { name: 'Fado, with the lights off' }).click();

  const book = page.getByTestId('BookButton');
  await expect(book).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await book.click();
  // The button can be pressed before anything is chosen. It then names what is missing, first the
  // date and, once that is set, the time.
  await expect(page.getByText('Please fill in a date')).toBeVisible();
  await page.getByTestId('BookBlockDateSelector').getByRole('button').click();
  // Days that can't be booked are marked `aria-disabled` and left out before counting, so this is
  // the sixth day that can be chosen. Its date is read before the click, while the popover is
  // still open.
  const day = page.getByTestId('datePopover').locator('[data-date]:not([aria-disabled=true])').nth(5);
  const date = await day.getAttribute('data-date');
  await day.click();
  await book.click();
  await expect(page.getByText('Please fill in a time')).toBeVisible();
  await page.getByTestId('BookBlockTimeSelector').getByRole('button').click();
  // The host begins at 18:00 in Lisbon, and the guest sees that on their own clock: 18 - 5 gives
  // the button 13:00, or 14:00 while the difference is four hours.
  await page
    .getByTestId('timeSelector')
    .getByRole('button', { name: `${18 - lisbonIsAhead()}:00` })
    .click();

  // The wait begins before the click. Begun afterwards, it could miss a request that has already
  // left.
  const reservation = page.waitForRequest('**/api/v1/trips/reservation?*');
  await book.click();
  // Although 13:00 or 14:00 was pressed, the reservation must carry 18:00, the time where the host
  // is.
  expect((await reservation).postDataJSON()).toMatchObject({ dateTime: `${date}T18:00`, trip_type: 'PRIVATE' });
  await expect(page).toHaveURL(/\/booking\/[^/]+\/payment\/$/);
});

test('a friend who was invited by mail keeps the place, whoever else opens the link', async ({ page, openAs }) => {
  const invited = 'new-guest@example.com';
  await logIn(page);
  // `page.request` shares its cookies with the page, so the address is put on the booking in the
  // name of whoever has just logged in.
  await page.request.put(`/api/v3/trips/${SUPPER}/otherguest/0`, { data: { seqId: 0, email: invited } });
  // Both guests open the very same link, with the invited address in it, and differ only in the
  // account they are logged in with. That way the second one shows that the link alone doesn't
  // give the place away.
  const accept = async (email: string) => {
    const guest = await openAs(email);
    await guest.goto(`/join/${SUPPER}/?email=${invited}`);
    await guest.getByTestId('InviteePageAccept').click();
    return guest;
  };
  await expect(await accept(invited)).toHaveURL(`/schedule/${SUPPER}/`);
  const other = await accept('ambassador@example.com');
  await expect(other.getByText('Everybody has a place already')).toBeVisible();
});

test('@phone an invited friend logs in on the way, and has a place in the booking', async ({ page, fail }) => {
  await page.goto(`/join/${SUPPER}/`);
  await expect(page.getByRole('heading', { level: 1 })).toContainText('Join Emma');
  // Fails once only: the acceptance that follows the log-in meets the error, and the second click
  // on the same link gets through.
  await fail({ path: '/api/v3/trips/invitation/*', status: 500, times: 1 });
  await page.getByRole('link', { name: 'Accept invitation' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByText('Log in', { exact: true }).click();
  await dialog.getByTestId('LoginEmail').fill('new-guest@example.com');
  await dialog.getByTestId('LoginPassword').fill('local-only');
  await dialog.getByTestId('LoginSubmit').click();
  // An alert region may stand empty on the page, so only one with some text in it counts.
  await expect(page.getByRole('alert').filter({ hasText: /\S/ })).toBeVisible();
  await page.getByRole('link', { name: 'Accept invitation' }).click();
  await expect(page).toHaveURL(`/schedule/${SUPPER}/`);
});

test('@phone a visitor asks a host, and the question goes out once, after they have logged in', async ({ page }) => {
  const sent: unknown[] = [];
  // Listens from before the first page is opened, so a question sent too early, ahead of the
  // log-in, would be collected as well.
  page.on('request', (request) => request.url().endsWith('/api/v1/messages') && sent.push(request.postDataJSON()));
  await page.goto('/experience/fado-with-the-lights-off-1f043f70/');
  await page.getByRole('button', { name: 'Ask me anything' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Your message to Duarte:').fill('May my parrot come?');
  await dialog.getByRole('button', { name: 'Send your message' }).click();
  await dialog.getByText('Log in here').click();
  await dialog.getByLabel('Email').fill('guest@example.com');
  await dialog.getByLabel('Password', { exact: true }).fill('local-only');
  await dialog.getByRole('button', { name: 'Log in', exact: true }).click();
  await dialog.getByRole('link', { name: 'Go to chat' }).click();
  await expect(page).toHaveURL(/\/messages\/[^/]+\/chat\/$/);
  // Comparing the whole list makes a second sending fail the test. New York is at GMT-05:00 in
  // winter and GMT-04:00 in summer, hence the 4 or 5.
  expect(sent).toEqual([
    expect.objectContaining({ body: expect.stringMatching(/^May my parrot come\?\s+Timezone: GMT-0[45]:00$/) }),
  ]);
});

test('who comes back from an online experience finds the list as long as it was @phone', async ({ page }) => {
  const cards = page.getByTestId('LiveExperienceCard');
  await page.goto('/online/');
  await page.getByRole('button', { name: 'See more experiences' }).click();
  await expect(cards).toHaveCount(27);
  // The twenty-first card is well down the list. To find it in view after going back, the page
  // must restore both the 27 cards and the scroll position.
  const opened = cards.nth(20);
  await opened.getByRole('link').first().click();
  await expect(page).toHaveURL(/\/experience\//);
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  await page.goBack();
  await expect(cards).toHaveCount(27);
  await expect(opened).toBeInViewport();
});
