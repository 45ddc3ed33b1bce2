/*
 * Takes one event of a host through its whole life: created, turned into a weekly series, changed
 * on one day, changed from a second window and removed. Three days a week apart show how far each
 * change reaches. On the way a saving fails, an answer is lost and a removal meets newer data, and
 * after each the agenda must show what is really stored.
 */
import type { Page, Route } from '@playwright/test';
import { expect, logIn, test } from '../walk';

/** Four weeks from now, and the same weekday after that: later than most of the first host's own plans. */
const dayAfter = (weeks: number) => new Date(Date.now() + weeks * 7 * 24 * 60 * 60 * 1000).toISOString().slice(0, 10);
/**
 * These lie 35, 42 and 49 days ahead, on one weekday, so a weekly series that starts on the first
 * falls on the others too.
 */
const [FIRST, SECOND, THIRD] = [dayAfter(5), dayAfter(6), dayAfter(7)] as [string, string, string];

const nap = (page: Page) => page.getByRole('link', { name: /^Nap/ });
const openDay = (page: Page, day: string) => page.goto(`/host-agenda/day/${day}/`);

test('a host blocks an afternoon, repeats it, changes one day of the series, and removes it @phone', async ({ page, fail }) => {
  test.slow();
  await logIn(page, 'host@example.com');
  await page.goto('/host-agenda/');
  await expect(page.getByRole('heading', { name: 'How agenda works' })).toBeVisible();
  await page.getByRole('button', { name: 'Got it!' }).click();
  await page.locator(`[data-date="${FIRST}"]`).click();

  await page.getByRole('link', { name: 'Create new event' }).click();
  await page.getByPlaceholder('Title (optional)').fill('Nap');
  await page.getByLabel('Start time').fill('13:00');
  await page.getByLabel('End time').fill('15:30');
  // Just the first attempt fails; the second press sends the same form, which must have kept its
  // entries.
  await fail({ path: '/api/v3/agenda', status: 500, times: 1 });
  const create = page.getByRole('button', { name: 'Create event' });
  await create.click();
  await expect(page.getByRole('alert').filter({ hasText: 'Error while saving event' })).toBeVisible();
  await create.click();
  await expect(nap(page)).toContainText('13:00 – 15:30');

  await nap(page).click();
  await page.getByLabel('Repeat').selectOption('Every week');
  await page.getByRole('button', { name: 'Update event' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Update event' }).click();
  await expect(page).toHaveURL(new RegExp(`/host-agenda/day/${FIRST}/$`));

  await openDay(page, SECOND);
  await nap(page).click();
  // Only the start is typed. The end has to follow and keep the two and a half hours: 13:00 –
  // 15:30 becomes 14:00 – 16:30.
  await page.getByLabel('Start time').fill('14:00');
  await page.getByRole('button', { name: 'Update event' }).click();
  // Not by the sandbox: when a line in use breaks, the browser itself sends a request again.
  const loseAnswer = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  // Set up before the choice below, which sends the request. The change is stored, and the page
  // must find that out without its answer.
  await page.route('**/api/v3/agenda/*', loseAnswer, { times: 1 });
  await page.getByRole('button', { name: 'Update only this event' }).click();
  await expect(nap(page)).toContainText('14:00 – 16:30');
  await openDay(page, THIRD);
  // The change of one day must leave the rest of the series alone.
  await expect(nap(page)).toContainText('13:00 – 15:30');

  // Another window moves the series first: nothing is removed before that has been seen.
  await openDay(page, FIRST);
  await nap(page).click();
  // The old time has to be loaded before the other window changes it, or there would be no
  // conflict.
  await expect(page.getByLabel('Start time')).toHaveValue('13:00');
  // A page of the same context shares the session and the sandbox world.
  const elsewhere = await page.context().newPage();
  await elsewhere.goto(page.url());
  await elsewhere.getByLabel('Start time').fill('16:00');
  await elsewhere.getByRole('button', { name: 'Update event' }).click();
  await elsewhere.getByRole('button', { name: /^Update all/ }).click();
  // Leaving the form shows that the change is stored; the removal may not start earlier.
  await expect(elsewhere).toHaveURL(/\/host-agenda\/day\//);
  await page.getByRole('button', { name: 'Remove event' }).click();
  await page.getByRole('button', { name: 'Remove only this event' }).click();
  await expect(page.getByRole('alert')).toContainText('changed in the meantime');
  // The refusal also brings in the new time, and the removal that follows is based on it.
  await expect(page.getByLabel('Start time')).toHaveValue('16:00');
  await page.getByRole('button', { name: 'Remove event' }).click();
  await page.getByRole('button', { name: /^Remove all/ }).click();
  await expect(page).toHaveURL(new RegExp(`/host-agenda/day/${FIRST}/$`));
  await expect(nap(page)).toHaveCount(0);
  await openDay(page, THIRD);
  // A day that is still loading shows no nap either, so the hours must be there and the loading
  // over before the count means something.
  await expect(page.getByText('08:00').first()).toBeVisible();
  await expect(page.getByLabel('Loading...')).toHaveCount(0);
  await expect(nap(page)).toHaveCount(0);
});
