/*
 * Books and pays in the browser, and checks that a guest is charged once and ends with the right
 * booking. The first tests go the whole way from a link, through signing up or logging in, to the
 * confirmation; the others start from a trip made by `reserve`. `TROUBLES` then lists what can go
 * wrong while paying, and one loop turns its entries into tests that compare what the guest reads,
 * how many payments were asked for and which status the backend holds. `paymentsOf` and
 * `everythingToldBy` only hear what happens after they are called, so they have to be called
 * before paying.
 */
import type { Page } from '@playwright/test';
import type { Trip } from 'core/records/trip';
import { payByCard } from '../pay-by-card';
import { freeStarts, reserve } from '../reservation';
import { expect, test } from '../walk';

const choose = (page: Page, method: string) => page.locator(`[data-brandcode=${method}]`).click();
/** What the guest decides on the page of the payment provider. */
const decide = (page: Page, outcome: string) => page.locator(`[name=outcome][value=${outcome}]`).click();

/**
 * Hands back the promise of the expectation, so a caller that doesn't await it checks nothing.
 */
const confirmed = (page: Page) => expect(page.getByRole('heading', { name: 'Booking confirmed' })).toBeVisible();
/**
 * `page.request` shares its cookies with the page, so the backend is asked as the guest who is
 * logged in there.
 */
const statusOf = async (page: Page, { id }: Trip) =>
  ((await (await page.request.get(`/api/v1/trips/${id}`)).json()) as Trip).status;

/** Payments that the page asks the backend for. */
function paymentsOf(page: Page) {
  // The array handed back goes on growing with each POST. Requests made through `page.request`
  // raise no event on the page, so setting up faults or asking for a status isn't counted.
  const payments: string[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().includes('/api/v1/payment/')) payments.push(request.postData() ?? '');
  });
  return payments;
}

/** What the page writes to its console and sends anywhere. */
function everythingToldBy(page: Page) {
  // Collected without any choice, addresses and bodies alike, so that the search afterwards can't
  // miss a way out that nobody thought of.
  const told: string[] = [];
  page.on('console', (message) => told.push(message.text()));
  page.on('request', (request) => told.push(request.url(), request.postData() ?? ''));
  return told;
}

async function openFromLink(page: Page, people: number) {
  // Takes the first free start only. With 4 people the link then says nrOfPeople=4, nrOfChildren=0
  // and nrOfAdults=4.
  const { value: start } = await freeStarts(page).next();
  const query = new URLSearchParams({ ...start, nrOfPeople: `${people}`, nrOfChildren: '0', nrOfAdults: `${people}` });
  await page.goto(`/booking/auth/?${query}`);
}

test('@phone somebody new books from a link, signs up by e-mail on the way and pays', async ({ page }) => {
  await openFromLink(page, 1);
  await page.getByRole('button', { name: 'Sign up with email' }).click();
  const typed = { 'First name': 'Maya', 'Last name': 'Chen', Email: 'maya@example.com', Password: 'open-sesame' };
  for (const [label, text] of Object.entries(typed)) await page.getByLabel(label, { exact: true }).fill(text);
  // `exact` keeps this apart from "Sign up with email", which contains the same words.
  await page.getByRole('button', { name: 'Sign up', exact: true }).click();
  await expect(page).toHaveURL(/\/payment\/$/);
  await payByCard(page);
  await confirmed(page);
});

test('@phone a visitor books from a link, logs in, uses a coupon, brings more friends and pays by card', async ({ page }) => {
  test.slow();
  await openFromLink(page, 4);
  await page.getByRole('button', { name: 'Log in here' }).click();
  await page.getByLabel('Email', { exact: true }).fill('guest@example.com');
  await page.getByLabel('Password', { exact: true }).fill('local-only');
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  await expect(page).toHaveURL(/\/booking\/[\da-f-]+\/payment\/$/);

  // The amount stands in the element after its label. The locator is looked up anew each time, so
  // it also reads the price after the coupon and after the change of guests.
  const price = page.getByText('Pay online now:').locator('xpath=following-sibling::dd');
  const before = await price.innerText();
  await page.getByRole('button', { name: 'Redeem your coupon' }).click();
  await page.getByPlaceholder('Coupon').fill('nonsense');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Invalid coupon')).toBeVisible();
  await page.getByPlaceholder('Coupon').fill('#Summer10');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('summer10')).toBeVisible();
  await expect(price).not.toHaveText(before);

  // The wide checkout has no link to it.
  const tripId = page.url().split('/').at(-3)!;
  await page.goto(`/booking/${tripId}/bookingdetails/guests/`);
  await page.getByTestId('increaseCounterButton').first().click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page).toHaveURL(/\/payment\/$/);
  // The expected price comes from the backend after the change, so that the page is held against
  // what will really be charged.
  const trip = (await (await page.request.get(`/api/v1/trips/${tripId}`)).json()) as Trip;
  expect(trip.number_of_adults).toBe(5);
  // Whole amounts are shown without decimals: 120 becomes "€120.00" and then "€120", while 120.5
  // stays "€120.50".
  await expect(price).toHaveText(`€${trip.required_payment.toFixed(2)}`.replace('.00', ''));

  const payments = paymentsOf(page);
  const told = everythingToldBy(page);
  await payByCard(page);
  await page.locator('[name=outcome]').first().waitFor(); // the bank asks
  await expect(page.getByText(`€${trip.required_payment.toFixed(2)}`)).toBeVisible();
  // Taken while the bank is still asking, because the approval leads away from this page.
  // `document.cookie` leaves out cookies that scripts may not read.
  const stored = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }, document.cookie]));
  await decide(page, 'approve');
  await expect(page).toHaveURL(/\/(details|language)\/$/);
  // The first half of the pattern finds the digits with or without one other character between the
  // groups; the second half finds the name with the number anywhere after it on the same line.
  // Nothing written to the console, sent or stored may match.
  expect([...told, stored].filter((text) => /5555\D?5555|Emma Lindqvist.*0331/.test(text))).toEqual([]);
  // Exactly one payment, whose body holds the encrypted text and nothing else: the pattern is
  // anchored at both ends, so a further field would fail it.
  expect(payments).toEqual([expect.stringMatching(/^\{"encrypted":"\w+\$[^"]+"\}$/)]);
  // The guest sees only the part of the id before its first hyphen.
  await expect(page.getByText(trip.id.split('-')[0]!)).toBeVisible();

  // The step for details may be passed over. The address was awaited above, so it is settled by
  // the time it is read here.
  if (page.url().endsWith('/details/')) await page.getByRole('button', { name: 'Next' }).click();
  await page
    .locator('label', { has: page.getByRole('radio') })
    .first()
    .click();
  await page.getByRole('button', { name: 'Next' }).dblclick(); // which skips nothing
  const friend = page.getByPlaceholder('Your friend');
  // The same address in another spelling must not use up a second invitation. Five adults less the
  // guest leave four invitations, and one friend leaves the three expected below; two would mean
  // that the address was counted twice.
  for (const address of ['jonas.weber@example.com', 'Jonas.Weber@example.com']) {
    await friend.fill(address);
    await page.keyboard.press('Enter');
    await expect(page.getByText('jonas.weber@example.com')).toBeVisible();
    // An empty field shows that the entry has been dealt with. Typing the next address earlier
    // could mix the two.
    await expect(friend).toHaveValue('');
  }
  await expect(page.getByText('You have 3 invites left')).toBeVisible();
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByRole('heading', { name: 'Other things to do' })).toBeVisible();
  await page.getByRole('button', { name: 'Go to booking overview' }).click();
  await expect(page).toHaveURL(`/schedule/${trip.id}/details/`);
});

test('who logs in on the way, and prefers another language, reserves once', async ({ page }) => {
  const reservations: string[] = [];
  // Listens before the link is opened, because the reservation may be asked for as soon as the
  // page loads.
  page.on('request', (request) => request.url().includes('/trips/reservation') && reservations.push(request.url()));
  await openFromLink(page, 2);
  await page.getByRole('button', { name: 'Log in here' }).click();
  await page.getByLabel('Email', { exact: true }).fill('french@example.com');
  await page.getByLabel('Password', { exact: true }).fill('local-only');
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  await expect(page).toHaveURL(/\/fr\/booking\/[\da-f-]+\/payment\/$/, { timeout: 20_000 }); // the page is loaded anew
  // Counted after the change of language has loaded the page anew, since that is where a second
  // reservation could slip in.
  expect(reservations).toHaveLength(1);
});

test('every way to pay leads to a booking', async ({ page }) => {
  test.slow();
  const ways = {
    ideal: async () => {
      await page.getByLabel('Show payment methods for').selectOption('NL');
      await choose(page, 'ideal');
      await page.getByRole('button', { name: 'Dijkbank' }).click();
    },
    sofort: async () => {
      await page.getByLabel('Show payment methods for').selectOption('DE');
      await choose(page, 'sofort');
    },
    paypal: () => choose(page, 'paypal'),
  };
  for (const pay of Object.values(ways)) {
    // Each way needs a trip of its own: a confirmed one leads to its confirmation and offers no
    // payment any more.
    const trip = await reserve(page);
    await page.goto(`/booking/${trip.id}/`);
    await pay();
    await decide(page, 'approve');
    await confirmed(page);
    expect(await statusOf(page, trip)).toBe('CONFIRMED');
  }
  // With this coupon there is nothing left to pay, so the booking is made by a button on the page,
  // without a provider.
  const free = await reserve(page, 1, ['onthehouse']);
  await page.goto(`/booking/${free.id}/payment/`);
  await page.getByTestId('NoPaymentBookButton').click();
  await confirmed(page);
});

interface Trouble {
  /** How the guest pays, with what goes wrong on the way. */
  pay: (page: Page, trip: Trip) => Promise<unknown>;
  /** What the guest then reads. */
  reads: RegExp;
  /**
   * What the backend holds at the end, which can differ from what the page claims.
   */
  status: Trip['status'];
  /** How often the backend is asked for a payment. */
  payments: number;
}

const CARD_PAYMENT = '/api/v1/payment/adyen-cc/*';
/**
 * Sent outside the page, so it appears neither in the page's traffic nor in the count of payments.
 * A trouble that needs the line whole again deletes the faults itself.
 */
const fault = (page: Page, data: object) => page.request.post('/sandbox/faults', { data });

const TROUBLES: Record<string, Trouble> = {
  'pressing twice': {
    async pay(page) {
      // The delay keeps the first request open while the second press lands, which is when a
      // double payment could start.
      await fault(page, { path: '/api/v1/payment/trip/*', delay: 500 });
      await page.locator('[data-brandcode=paypal]').dblclick();
      await decide(page, 'approve');
    },
    reads: /Booking confirmed/,
    status: 'CONFIRMED',
    payments: 1,
  },
  'a line that breaks after the card was charged': {
    async pay(page) {
      // `lose` lets the payment happen and drops its answer. The page has to learn from the trip
      // that it was paid, so the count stays at one.
      await fault(page, { path: CARD_PAYMENT, lose: true });
      await payByCard(page);
    },
    reads: /Booking confirmed/,
    status: 'CONFIRMED',
    payments: 1,
  },
  'a line that breaks before, and another try': {
    async pay(page) {
      // `drop` stops the request before anything is charged, so paying again is right here, and
      // the count is two: the one that was dropped and the one that worked.
      await fault(page, { path: CARD_PAYMENT, drop: true });
      await payByCard(page);
      // The fault may only be lifted once the page has settled that nothing was charged; otherwise
      // the second press would not follow from that message.
      await expect(page.getByText('nothing has been charged')).toBeVisible({ timeout: 15_000 });
      await page.request.delete('/sandbox/faults');
      await page.getByRole('button', { name: /^Pay €/ }).click();
    },
    reads: /Booking confirmed/,
    status: 'CONFIRMED',
    payments: 2,
  },
  'a line that stays broken after the card was charged': {
    async pay(page) {
      await fault(page, { path: CARD_PAYMENT, lose: true, delay: 1000 });
      // The wait for the request begins together with the payment, so it can't be missed. The
      // delay of a second then leaves time to break the trip's address as well, before the page
      // turns to it.
      await Promise.all([page.waitForRequest(/adyen-cc/), payByCard(page)]);
      await fault(page, { path: '/api/v1/trips/*', status: 500 });
      const payAgain = () => page.getByRole('button', { name: /^Pay €/ }).click();
      await expect(page.getByText('we check that first')).toBeVisible();
      // The message already stands there before this press. Waiting for the answer about the trip
      // lets the next check look at the page after it has asked again in vain.
      await Promise.all([page.waitForResponse(/\/v1\/trips\//), payAgain()]);
      await expect(page.getByText('we check that first')).toBeVisible();
      await page.request.delete('/sandbox/faults');
      // The trip can be read again, so this press finds the charge and asks for no second payment.
      await payAgain();
    },
    reads: /Booking confirmed/,
    status: 'CONFIRMED',
    payments: 1,
  },
  'a refusal, and another way to pay': {
    async pay(page) {
      await choose(page, 'paypal');
      await decide(page, 'refuse');
      await expect(page.getByTestId('PaymentMessage')).toHaveText('Payment refused');
      await page.getByRole('button', { name: 'Retry payment' }).click();
      await payByCard(page);
    },
    reads: /Booking confirmed/,
    status: 'CONFIRMED',
    payments: 2,
  },
  'going back from the provider': {
    async pay(page) {
      await choose(page, 'paypal');
      // Going back makes sense only once the provider's page has been reached. Choosing again asks
      // for a new payment, hence two, of which only the second is approved.
      await expect(page).toHaveURL(/sandbox\/pay/);
      await page.goBack();
      await choose(page, 'paypal');
      await decide(page, 'approve');
    },
    reads: /Booking confirmed/,
    status: 'CONFIRMED',
    payments: 2,
  },
  'an answer that comes late': {
    async pay(page, { id }) {
      await choose(page, 'paypal');
      await decide(page, 'late');
      // `commit` is enough because only the change of address matters; the guest leaves before the
      // confirmation has finished loading.
      await page.waitForURL(/confirmation/, { waitUntil: 'commit' });
      await page.goto(`/booking/${id}/payment/`);
      await choose(page, 'paypal'); // there is no provider to ask any more
    },
    reads: /Booking confirmed/,
    status: 'CONFIRMED',
    payments: 2,
  },
  'a reservation that runs out': {
    async pay(page) {
      await choose(page, 'paypal');
      // The provider takes so long that the reservation ends first. One payment was asked for, and
      // the guest must read that no money was taken.
      await decide(page, 'dawdle');
    },
    reads: /You haven't paid anything/,
    status: 'TIMEDOUT',
    payments: 1,
  },
  'the address of a confirmation that there isn’t': {
    // Nothing is paid here. Opening the address of a confirmation must neither show the trip as
    // confirmed nor change its status.
    pay: (page, { id }) => page.goto(`/confirmation/${id}/completed/`),
    reads: /Your payment is being processed/,
    status: 'RESERVATION',
    payments: 0,
  },
};

for (const [trouble, { pay, reads, status, payments }] of Object.entries(TROUBLES)) {
  test(`nobody pays twice or in vain: ${trouble}`, async ({ page }) => {
    const trip = await reserve(page);
    const asked = paymentsOf(page);
    await page.goto(`/booking/${trip.id}/payment/`);
    // Some troubles press a button straight away, so the page has to be ready before `pay` begins.
    await expect(page.getByRole('heading', { name: 'Select payment' })).toBeVisible();
    await pay(page, trip);
    await expect(page.getByText(reads).first()).toBeVisible({ timeout: 15_000 });
    // This looks only once, without waiting, so it relies on the line before it, which waits until
    // the guest can read the outcome.
    expect(asked).toHaveLength(payments);
    expect(await statusOf(page, trip)).toBe(status);

    // However it ended, the way back doesn't lead to another payment.
    if (status !== 'CONFIRMED') return;
    await page.goto(`/booking/${trip.id}/payment/`);
    await confirmed(page);
  });
}
