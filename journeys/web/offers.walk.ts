import type { Browser, Page } from '@playwright/test';
import { HOST_IDS } from 'sandbox/data/accounts';
import { expect, test } from '../walk';

const EMMA = 'a0000000-0000-4000-8000-000000000001';
const withEmma = `/messages/${EMMA}/chat/`;

interface Place {
  browser: Browser;
  baseURL?: string;
  page: Page;
}

/** Somebody in a browser of their own, logged in. A host has made offers before. */
async function open({ browser, baseURL, page }: Place, username: string) {
  const context = await browser.newContext({ baseURL, viewport: page.viewportSize() });
  await context.addCookies((await page.context().cookies()).filter(({ name }) => /^(sandbox$|td-)/.test(name)));
  await context.addInitScript(() => localStorage.setItem('cache.PO-HelpModal', '{"value":true}'));
  await context.request.post('/api/v1/authentication/userpass', { data: { username, password: 'local-only' } });
  return context.newPage();
}
const offers = (page: Page) => page.getByRole('log').getByRole('listitem').filter({ hasText: /offer/i });

test('a host answers a request with an offer, and changes it; the guest sees both at once and can pay', async ({
  page,
  browser,
  baseURL,
  fail,
  recover,
}) => {
  const place = { page, browser, baseURL };
  const [host, guest] = [await open(place, 'host@example.com'), await open(place, 'guest@example.com')];
  await guest.goto(`/messages/${HOST_IDS.giulia}/chat/`);
  await host.goto(withEmma);
  await host.getByTestId('create-po').last().click();
  await expect(host.getByRole('heading', { name: 'Check your personalized offer for Emma' })).toBeVisible();
  await expect(host.getByTestId('po-title')).toHaveText('Supplì at five, supper at eight');

  await host.getByRole('link', { name: 'Edit pricing' }).click();
  await host.getByRole('combobox').selectOption('I will receive');
  await host.getByTestId('po-price-editor').fill('160');
  await host.getByTestId('po-save').click();
  await expect(host.locator('footer')).toContainText('€200');
  await host.getByRole('link', { name: 'Edit title' }).click();
  await host.getByTestId('po-title-editor').fill('Supper for five');
  await host.keyboard.press('Escape');
  await host.getByRole('button', { name: 'Go on editing' }).click();
  await host.getByTestId('po-save').click();

  await fail({ method: 'POST', path: '/api/v1/customtrips', status: 500 });
  await host.getByTestId('po-send-button').click();
  await expect(host.getByText('Please check your offer details')).toBeVisible();
  await recover();
  await host.getByTestId('po-send-button').click();
  await expect(host).toHaveURL(withEmma);
  await expect(offers(guest).last()).toContainText('Giulia has made you an offer');

  await offers(host).last().getByRole('link', { name: 'Update offer' }).click();
  await expect(host.getByTestId('po-title')).toHaveText('Supper for five');
  await host.getByRole('link', { name: 'Edit number of guests' }).click();
  await host.getByRole('dialog').getByRole('button', { name: 'Adults +' }).click();
  await host.getByTestId('po-save').click();
  await host.getByTestId('po-send-button').click();
  await expect(offers(guest).last()).toContainText('Giulia has changed the offer');
  await offers(guest).last().getByRole('link', { name: 'See details and book' }).click();
  await expect(guest.getByRole('heading', { name: 'Supper for five' })).toBeVisible();
});
