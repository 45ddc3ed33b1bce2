/*
 * Covers the lists of local hosts for visitors and for search engines. A guest filters by
 * language, opens a profile and writes a question, which is then read back from the server. The
 * other tests let the search fail first and check that a retry brings the hosts, page after page
 * or with the right tags in the head.
 */
import type { ChatPage } from 'core/records/message';
import { expect, logIn, test } from '../walk';

test('a guest finds a host who speaks their language, looks around and asks a question @phone', async ({ page, isMobile }) => {
  await logIn(page);
  await page.goto('/l/italy/rome/');
  await expect(page).toHaveURL(/\/l\/italy\/rome\/guides\/$/);
  await expect(page.getByRole('heading', { name: '38 Local hosts' })).toBeVisible();
  // A phone has the languages in a dialog and applies them with a button; on a wide screen ticking
  // the box is enough.
  if (isMobile) {
    await page.getByRole('button', { name: 'Languages' }).click();
    await page.getByRole('dialog').getByLabel('Deutsch').check();
    await page.getByRole('button', { name: 'Filter language' }).click();
  } else {
    await page.getByLabel('Deutsch').check();
  }
  await expect(page).toHaveURL(/\/guides\/deutsch\/$/);
  await expect(page.getByTestId('LocalsHostCard')).toHaveCount(4);
  // The address changes with the filter, and that must not take the focus from the box for those
  // who use a keyboard.
  if (!isMobile) await expect(page.getByLabel('Deutsch')).toBeFocused();

  await page.getByTestId('LocalsHostCard').first().getByRole('link').click();
  await expect(page.getByTestId('HostFirstName')).toHaveText('Irene');
  await page.getByRole('link', { name: 'See all pictures' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();

  await page.getByRole('link', { name: 'Contact me' }).click();
  await page.getByRole('textbox', { name: /Ask me/ }).fill('Do the oranges taste?');
  await page.getByTestId('requestPO').click();
  await expect(page.getByRole('heading', { name: 'Message Sent' })).toBeVisible();
  const { hits } = (await (await page.request.get('/api/v2/chat/873309a5-0000-4000-8000-0000873309a5/0/20')).json()) as ChatPage;
  // The words may be in the parameters or in the body, so the first that exists is taken.
  // Comparing the whole list shows that the question was stored once and nothing else with it.
  expect(hits.map(({ body, parameters }) => parameters?.message ?? body)).toEqual(['Do the oranges taste?']);
});

test('the list of hosts grows while somebody reads on, and goes on after a failure', async ({ page, fail, recover }) => {
  const cards = page.getByTestId('LocalsHostCard');
  await fail({ path: '/api/v1/hosts/search', status: 500 });
  await page.goto('/l/italy/rome/guides/');
  const again = page.getByRole('alert').getByRole('button');
  await expect(again).toBeVisible();
  // A failed search must not be presented as a place without hosts.
  await expect(page.getByText('No locals available')).toBeHidden();
  // The wait begins before the click, so the answer can't be missed. It also makes sure that this
  // second failure is over before recover; otherwise the retry might already succeed.
  await Promise.all([page.waitForResponse(/hosts\/search\?/), again.click()]);
  await recover();
  await again.click();
  // Hosts come in steps of 18: 18, then 36, then the last two make 38.
  await expect(cards).toHaveCount(18);
  await page.evaluate(() => window.scrollTo(0, document.body.scrollHeight));
  await expect(cards).toHaveCount(36);
  await cards.last().scrollIntoViewIfNeeded();
  await expect(cards).toHaveCount(38);
});

test('a search engine leads to the hosts of a place, to others of the country and up again', async ({ page, fail, recover }) => {
  await fail({ path: '/api/v1/hosts/search-with-others', status: 500 });
  await page.goto('/locals/italy/rome/guides/deutsch/');
  const status = page.locator('meta[name="render:status_code"]');
  await expect(status).toHaveAttribute('content', '503');
  await recover();
  await page.getByRole('alert').getByRole('button').click();
  // Once the search succeeds the tag has to go, or the page would still call itself unavailable.
  await expect(status).toHaveCount(0);
  await expect(page.locator('meta[name="robots"]')).toHaveAttribute('content', 'index');
  const others = page.getByRole('heading', { name: 'Other local guides' });
  // Takes only the list directly after the heading, not the cards of the main result.
  await expect(others.locator('+ ul').getByTestId('LocalsHostCard')).toHaveCount(5);

  await page.getByRole('link', { name: 'Guides in Rome' }).click();
  await expect(page).toHaveURL(/\/locals\/italy\/rome\/guides\/$/);
  await expect(others).toBeHidden();
});
