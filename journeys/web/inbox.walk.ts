/*
 * Walks conversations between a guest and a host in real browser pages, often with both sides open
 * at once so that one page's doing has to show up on the other without a reload. The small helpers
 * look up the composer and the log anew at each use, so they work on either side and after a
 * reload. The tests then break something on purpose (the live line, the sending, the session) and
 * check that messages and drafts survive it in the right order and for the right account.
 */
import type { Page } from '@playwright/test';
import { HOST_IDS } from 'sandbox/data/accounts';
import { arrive, expect, logIn, logInAgain, test } from '../walk';

const EMMA = 'a0000000-0000-4000-8000-000000000001';
const withGiulia = `/messages/${HOST_IDS.giulia}/`;
const withNoor = `/messages/${HOST_IDS.noor}/`;
const withEmma = `/messages/${EMMA}/`;

const composer = (page: Page) => page.getByPlaceholder('Write a message');
const entries = (page: Page) => page.getByRole('log').getByRole('listitem');
/**
 * Searching only inside the log keeps the same words in the list of conversations from counting.
 * The exact match matters too: without it "Question 1" would also match "Question 10" to "Question
 * 14".
 */
const said = (page: Page, text: string) => page.getByRole('log').getByText(text, { exact: true });
async function write(page: Page, text: string) {
  await composer(page).fill(text);
  await page.getByRole('button', { name: 'Send', exact: true }).click();
}

test('guest and host write to each other, and a line that breaks loses nothing', async ({ page, openAs }) => {
  const guest = await arrive(page, 'guest@example.com');
  await guest.goto(withGiulia);
  const host = await openAs('host@example.com');
  const lines: { close(): Promise<void> }[] = [];
  let isDown = false;
  // Has to be set before the first goto, since only sockets opened afterwards are routed. While
  // isDown is true a new line is closed at once, so attempts to reconnect fail; otherwise it is
  // passed on to the server and kept, to be cut later.
  await host.routeWebSocket(/\/app\//, async (line) => {
    if (isDown) return line.close();
    line.connectToServer();
    lines.push(line);
  });
  await host.goto('/favorites/');
  const unread = host.getByRole('link', { name: /Messages/ }).getByRole('img');
  await expect(unread).toHaveAccessibleName(/unread/);

  await host.goto(withEmma);
  await expect(said(host, 'See you at the fountain!')).toBeVisible();
  await write(guest, 'Are you there?');
  await expect(said(host, 'Are you there?')).toBeVisible();
  await write(host, 'Always.');
  await expect(said(guest, 'Always.')).toBeVisible();

  isDown = true;
  // isDown is already true here, so a page that reconnects straight away is refused as well.
  await Promise.all(lines.map((line) => line.close()));
  const missed = Array.from({ length: 14 }, (_, i) => `Question ${i + 1}`);
  // Awaited one by one, so that the server receives them in the order that is compared below.
  for (const body of missed) await guest.request.post('/api/v1/messages', { data: { to: HOST_IDS.giulia, body } });
  // Waiting for the last message on the guest's side first gives the check on the host's side its
  // meaning: the messages have arrived, and only the host lacks them.
  await expect(said(guest, missed.at(-1)!)).toBeVisible();
  await expect(said(host, missed[0]!)).toBeHidden();
  isDown = false;
  await host.evaluate(() => window.dispatchEvent(new Event('online')));
  await expect(said(host, missed[0]!)).toBeVisible();
  const texts = await entries(host).allInnerTexts();
  // The last 15 entries are "Always." and the 14 missed ones, so a gap, a duplicate or a wrong
  // order among them fails. Only the first line of an entry is its text; what is shown below it is
  // cut off.
  expect(texts.slice(-15).map((text) => text.split('\n')[0])).toEqual(['Always.', ...missed]);
});

test('what couldn’t be sent stays until somebody sends it again', async ({ page, fail, recover }) => {
  await arrive(page, 'guest@example.com');
  await page.goto(withGiulia);
  await fail({ method: 'POST', path: '/api/v1/messages', drop: true });
  await write(page, 'Is anybody there?');
  await expect(page.getByText('Could not send this message')).toBeVisible();
  await recover();
  // The reload shows that the unsent message is kept beyond the memory of the page.
  await page.reload();
  await page.getByRole('button', { name: 'Send again' }).click();
  await expect(page.getByText('Could not send this message')).toBeHidden();
  await page.reload();
  // A count of one, after another reload, also rules out that the message was sent twice.
  await expect(said(page, 'Is anybody there?')).toHaveCount(1);
});

test('words outlive an expired session, and no other account gets to see them', async ({ page }) => {
  await arrive(page, 'guest@example.com');
  await page.goto(withNoor);
  await composer(page).fill('Dear Noor,');
  await page.getByRole('link', { name: /Giulia/ }).click();
  await expect(said(page, 'See you at the fountain!')).toBeVisible();
  await page.waitForTimeout(1000); // what is still on its way would be refused first
  // This request shares its cookies with the page, so the session ends while the page still shows
  // a logged-in guest.
  await page.request.post('/api/v1/authentication/logout');
  await write(page, 'Too late?');
  await logInAgain(page, 'guest@example.com');
  await page.getByRole('button', { name: 'Send again' }).click();
  await expect(page.getByText('Could not send this message')).toBeHidden();
  await page.getByRole('link', { name: /Draft: Dear Noor/ }).click();
  await expect(composer(page)).toHaveValue('Dear Noor,');

  await page.request.post('/api/v1/authentication/logout');
  await logIn(page, 'admin@example.com');
  // Same browser and same conversation as the draft, but another account: the composer has to be
  // empty.
  await page.goto(withNoor);
  await expect(composer(page)).toHaveValue('');
});

test('a host turns down a request for an offer, and the guest sees it at once @phone', async ({ page, openAs, isMobile }) => {
  const guest = await arrive(page, 'guest@example.com');
  await guest.goto('/messages/');
  // On a wide screen the conversation is expected beside the list without a click; a phone has to
  // open it first.
  if (isMobile) await guest.getByRole('link', { name: /Giulia/ }).click();
  const host = await openAs('host@example.com');
  await host.goto(withEmma);
  await host.getByRole('link', { name: 'Reject request' }).last().click();
  await host.getByRole('dialog').getByRole('button', { name: 'Reject request' }).click();
  await expect(host.getByRole('dialog')).toBeHidden();
  // The guest's page isn't touched after the rejection, so the change has to reach it by itself.
  for (const side of [host, guest]) {
    await expect(entries(side).filter({ hasText: 'And one day with the children?' })).toContainText(
      'Personalized offer rejected',
    );
  }
  if (!isMobile) return;
  await guest.getByRole('link', { name: 'Back', exact: true }).click();
  await expect(guest.getByRole('heading', { name: 'Messages' })).toBeVisible();
});
