/*
 * Walks a personalized offer from the host's editor to the guest's payment. In the first test both
 * sides are open together: each sending by the host has to appear in the guest's log, also when
 * the server fails or its answer is lost, and a late change of price has to stop the payment once.
 * The other two tests use a phone's size, where the offer is made step by step, and check that
 * nothing entered is lost on the way.
 */
import type { Page } from '@playwright/test';
import { HOST_IDS } from 'sandbox/data/accounts';
import { arrive, expect, test } from '../walk';

const EMMA = 'a0000000-0000-4000-8000-000000000001';
const withEmma = `/messages/${EMMA}/chat/`;
const PHONE = { width: 360, height: 740 };

/** The first host, who has made offers before. */
async function arriveAsHost(page: Page) {
  // Registered before arrive loads a page, so that the value is there before the page's own
  // scripts look for it.
  await page.addInitScript(() => localStorage.setItem('cache.PO-HelpModal', '{"value":true}'));
  return arrive(page, 'host@example.com');
}
/**
 * Evaluated at each use, so last() finds the newest entry that speaks of an offer, whatever has
 * been added since.
 */
const offers = (page: Page) => page.getByRole('log').getByRole('listitem').filter({ hasText: /offer/i });

test('a host answers a request with an offer, and changes it; the guest sees both at once and can pay', async ({
  page,
  openAs,
  fail,
  recover,
}) => {
  test.slow();
  // The elements are awaited in order: the host has arrived before the guest's page is opened.
  const [host, guest] = [await arriveAsHost(page), await openAs('guest@example.com')];
  await guest.goto(`/messages/${HOST_IDS.giulia}/chat/`);
  await host.goto(withEmma);
  await host.getByTestId('create-po').last().click();
  await expect(host.getByRole('heading', { name: 'Check your personalized offer for Emma' })).toBeVisible();
  await expect(host.getByTestId('po-title')).toHaveText('Supplì at five, supper at eight');

  await host.getByRole('link', { name: 'Edit pricing' }).click();
  await host.getByRole('combobox').selectOption('I will receive');
  await host.getByTestId('po-price-editor').fill('160');
  await host.getByTestId('po-save').click();
  // The host typed what they will receive, and the footer shows what the guest pays: of €200 the
  // host gets 160, and 40, a fifth, is added on top.
  await expect(host.locator('footer')).toContainText('€200');
  await host.getByRole('link', { name: 'Edit title' }).click();
  await host.getByTestId('po-title-editor').fill('Supper for five');
  await host.keyboard.press('Escape');
  // Escape with an unsaved title asks first; going on has to keep the typed text, which is saved
  // by the next press.
  await host.getByRole('button', { name: 'Go on editing' }).click();
  await host.getByTestId('po-save').click();

  await fail({ method: 'POST', path: '/api/v1/customtrips', status: 500 });
  await host.getByTestId('po-send-button').click();
  // After the failure the host is still in the editor, so the same button can be pressed again.
  await expect(host.getByText('Something went wrong')).toBeVisible();
  await recover();
  await fail({ method: 'POST', path: '/api/v1/customtrips', lose: true }); // it arrives, and its answer doesn't
  await host.getByTestId('po-send-button').click();
  // Although the answer is lost, the host has to end up in the chat as after a success.
  await expect(host).toHaveURL(withEmma);
  await expect(offers(guest).last()).toContainText('Giulia has made an offer');

  await offers(host).last().getByRole('link', { name: 'Update offer' }).click();
  // The editor opens with what was sent, so the title here shows that the stored offer holds the
  // change.
  await expect(host.getByTestId('po-title')).toHaveText('Supper for five');
  await host.getByRole('link', { name: 'Edit number of guests' }).click();
  await host.getByRole('dialog').getByRole('button', { name: 'Adults +' }).click();
  await host.getByTestId('po-save').click();
  await fail({ method: 'PUT', path: '/api/v1/customtrips/*', lose: true });
  await host.getByTestId('po-send-button').click();
  await expect(offers(guest).last()).toContainText('Giulia has changed the offer');
  await offers(guest).last().getByRole('link', { name: 'See details and book' }).click();
  await expect(guest.getByRole('heading', { name: 'Supper for five' })).toBeVisible();
  await guest.getByRole('link', { name: 'Book now' }).click();
  await expect(guest.getByRole('heading', { name: 'Select payment' })).toBeVisible();
  // One more adult has left the price at €200. The amount stands in several places, hence the
  // first.
  await expect(guest.getByText('€200', { exact: true }).first()).toBeVisible();

  // Changed once more while the guest reads it: nobody pays for that unseen.
  await offers(host).last().getByRole('link', { name: 'Update offer' }).click();
  await host.getByRole('link', { name: 'Edit pricing' }).click();
  await host.getByTestId('po-price-editor').fill('300');
  await host.getByTestId('po-save').click();
  // Ends the lost answers to PUT before the plain failure is set for the same path.
  await recover();
  await fail({ method: 'PUT', path: '/api/v1/customtrips/*', status: 500 });
  await host.getByTestId('po-send-button').click();
  await expect(host.getByText('Something went wrong')).toBeVisible();
  await recover();
  await host.getByTestId('po-send-button').click();
  await expect(host).toHaveURL(withEmma);
  const payPal = guest.locator('[data-brandcode=paypal]');
  // The guest's page still shows the old price, so this press has to bring the alert and not the
  // payment.
  await payPal.click();
  // Takes any amount from €300.00 to €399.00, as the guest's price may lie above the 300 typed by
  // the host; the old €200 doesn't match.
  await expect(guest.getByRole('alert').filter({ hasText: 'Your booking has changed' })).toContainText(/: €3\d\d\.00\./);
  // Now the guest has been told of the new price, and the same button leads on to paying.
  await payPal.click();
  await expect(guest).toHaveURL(/sandbox\/pay/);
});

test('on a phone a host is led through an offer made entirely to measure', async ({ page }) => {
  const host = await arriveAsHost(page);
  // Set before the offer is opened, so that the pages below are laid out for a phone from the
  // start.
  await page.setViewportSize(PHONE);
  const next = () => host.getByRole('button', { name: 'Next' }).click();
  // Returns the promise of the check, so callers have to await it.
  const stands = (heading: string | RegExp) => expect(host.getByRole('heading', { name: heading })).toBeVisible();
  await host.goto(`/create-personalized-offer/${EMMA}/request/`);
  await stands('Start personalizing your offer for Emma');
  await host.getByRole('button', { name: 'Start personalizing offer' }).click();

  // Pressed with an empty title on purpose: the step has to hold the host back with an alert.
  await next();
  await expect(host.getByRole('alert')).toContainText('Please fill in a title for your offer');
  await host.getByTestId('po-title-editor').fill('Rome by tram');
  await next();
  await stands('Date and time');
  // Date and time are left as they are, and so is the number of people below: these steps can be
  // passed without an entry.
  await next();
  await host.getByRole('slider', { name: 'hours' }).fill('2.5');
  await next();
  await stands('Number of people');
  await next();
  await host.getByTestId('po-description-editor').fill('Line 3, from end to end.');
  await next();
  await host.getByRole('switch', { name: 'Transport costs' }).click();
  await next();
  await host.getByRole('switch', { name: 'Public meeting point' }).click();
  await host.getByRole('combobox').fill('rome tram');
  // Enter picks from the suggestions, so they have to be there before it is pressed.
  await expect(host.getByRole('option', { name: 'Old town tram stop' })).toBeVisible();
  await host.getByRole('combobox').press('Enter');
  await expect(host.getByRole('region', { name: 'Meeting point' })).toBeVisible();
  await next();
  await host.getByTestId('po-price-editor').fill('120');
  await next();

  await stands('Check a 100% personalized offer for Emma');
  // The 2.5 set with the slider and the chosen stop have to come through all later steps into the
  // summary.
  await expect(host.getByTestId('po-duration')).toHaveText('Total: 2.5 hours');
  await expect(host.getByText('Old town tram stop')).toBeVisible();
  await host.getByRole('button', { name: 'Send personalized offer' }).click();
  await expect(host).toHaveURL(withEmma);
  await expect(offers(host).last()).toContainText('Giulia has made an offer');
});

test('on a phone the start page of an offer can be passed again without losing what was changed', async ({ page }) => {
  const host = await arriveAsHost(page);
  await page.setViewportSize(PHONE);
  await host.goto(withEmma);
  // The link leads to the overview of this very request. Exchanging one word of its address opens
  // the start page for the same request, with the rest of the address kept.
  const overview = (await host.getByTestId('create-po').last().getAttribute('href'))!;
  await host.goto(overview.replace('overview', 'request'));
  const start = host.getByRole('button', { name: 'Start personalizing offer' });
  await start.click();
  await host.getByRole('link', { name: 'Edit title' }).click();
  await host.getByTestId('po-title-editor').fill('Supper for five');
  await host.getByRole('button', { name: 'Save' }).click();
  await host.getByRole('button', { name: 'Back' }).click();
  // Passing the start page a second time must not begin with a fresh offer: the title saved before
  // has to be there still.
  await start.click();
  await expect(host.getByTestId('po-title')).toHaveText('Supper for five');
});
