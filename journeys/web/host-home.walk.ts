/*
 * Takes hosts through their home page: a new one who completes a checklist, one whose tour has
 * just ended, and one who goes on leave and returns. Times on the page depend on the clock, so
 * `beginTours` alters the answer with the bookings to have one tour finished and another under
 * way. Where something is done outside the page, by a direct request or in a second window, the
 * test then checks that the page takes notice.
 */
import type { Page } from '@playwright/test';
import type { BookingList } from 'core/records/booking';
import { localTime } from 'sandbox/market/clock';
import { expect, logIn, test } from '../walk';

/** Trips are told in the time of where they are. */
test.use({ timezoneId: 'Europe/Rome' });

const AYLIN = 'a0000000-0000-4000-8000-000000000014';

test('a new host goes from the checklist to being ready', async ({ page }) => {
  await logIn(page, 'new-host@example.com');
  await page.goto('/host/home/');
  await expect(page).toHaveURL(/\/host\/onboarding\/$/);
  await expect(page.getByRole('link', { name: 'profile' })).toHaveAttribute('href', /\/manage\/profile\/$/);
  const agenda = page.getByRole('link', { name: 'agenda', exact: true });
  await expect(page.getByText('Update your availability in the agenda')).toBeVisible();
  // Until the profile is complete the agenda is mentioned but is no link.
  await expect(agenda).toHaveCount(0);

  await test.step('the profile, which is completed elsewhere', async () => {
    const details = {
      firstName: 'Aylin',
      lastName: 'Demir',
      email: 'new-host@example.com',
      languages: ['tr'],
      personalTitle: '',
    };
    const rest = { gender: 'woman', day_of_birth: '1990-05-17', photo: '/cloudinary/image/upload/faces/aylin.jpg' };
    // Sent with the cookies of the browser, and so as the host who logged in above.
    const answer = await page.request.put(`/api/v2/profile/${AYLIN}/full`, {
      data: { id: AYLIN, details: { ...details, ...rest }, phone: '+902125550184' },
    });
    // An error status doesn't throw here, so it has to be checked, or the test would stumble later
    // over a missing link.
    expect(answer.ok()).toBe(true);
    // The request went past the page, which learns of it by loading again.
    await page.reload();
  });

  await test.step('the agenda, in a window of its own', async () => {
    // Waiting starts before the click has finished, as the window could otherwise open unnoticed.
    const [other] = await Promise.all([page.waitForEvent('popup'), agenda.click()]);
    await other.goto('/host-agenda/create-event/');
    await other.getByPlaceholder('Title (optional)').fill('Exam');
    await other.getByRole('button', { name: 'Create event' }).click();
    await expect(other).toHaveURL(/\/host-agenda\/day\//);
    await other.close();
  });
  // The first window was not reloaded: it has to find out by itself that the agenda was filled in
  // the other.
  await expect(page.getByRole('heading', { name: 'You are ready to go!' })).toBeVisible();
  await page.getByRole('link', { name: 'as a guest' }).click();
  await expect(page.getByTestId('SearchButton')).toBeVisible();
});

/** Hosts sleep at night, and this walk may be taken then: the next tour is over, and the one after it has begun. */
const beginTours = (page: Page) =>
  page.route('**/api/v3/bookings/upcoming?*', async (route) => {
    const response = await route.fetch();
    const list = (await response.json()) as BookingList;
    // Takes the first two bookings whose guest has no company name. There must be two, since
    // `Object.assign` throws on undefined.
    const [over, current] = list.data.filter(({ guest }) => !guest.company_name);
    const hoursAgo = (hours: number) => {
      // Day and time come from one moment in Rome: five hours before 02:00 gives 21:00 on the day
      // before. The string carries no zone, so it has to be local time.
      const { day, time } = localTime('Europe/Rome', Date.now() - hours * 60 * 60 * 1000);
      return `${day}T${time}`;
    };
    // `filter` hands out the same objects that are in `list`, so changing them here changes the
    // answer sent below.
    Object.assign(over!, { trip_date: hoursAgo(5), can_be_reviewed: true });
    Object.assign(current!, { trip_date: hoursAgo(1) });
    await route.fulfill({ response, json: list });
  });

test('a host is welcomed once, and asks the last guest for a review @phone', async ({ page, fail }) => {
  // Comes before the log-in, because a route catches just the requests made after it is set.
  await beginTours(page);
  await logIn(page, 'host@example.com');
  await page.goto('/host/home/');
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Welcome to your brand new homepage!');
  await page.keyboard.press('Escape');
  // Escape has not closed the welcome, or this button would be gone.
  await dialog.getByRole('button', { name: "Let's go!" }).click();
  await expect(dialog).toBeHidden();
  await page.reload();
  // The news shows that the page is drawn. Without this wait the dialog would count as hidden
  // before it had a chance to open.
  await expect(page.getByRole('region', { name: 'News' })).toContainText('1/3');
  await expect(dialog).toBeHidden();

  const over = page.getByRole('article').filter({ hasText: 'Just finished' });
  await expect(over.getByRole('link', { name: 'Chat' })).toHaveCount(0);
  await expect(page.getByRole('article').filter({ hasText: 'Now' }).getByRole('link', { name: 'Chat' })).toBeVisible();
  const review = over.getByRole('link', { name: 'Request a review' });
  // The address ends in a slash, so the last piece after splitting is empty and the one before it
  // is the guest: '/a/b/' gives 'b'.
  const guest = (await review.getAttribute('href'))!.split('/').at(-2)!;
  await review.click();
  // The time makes the text unique, so a message from an earlier walk can't be taken for this one.
  const text = `Did you sleep well, ${Date.now()}?`;
  await dialog.getByLabel('Write your request').fill(text);
  await fail({ path: '/api/v1/messages', status: 500, times: 1 });
  await dialog.getByRole('button', { name: 'Send message' }).click();
  await expect(dialog.getByRole('alert')).toBeVisible();
  // Sent again without filling in anything: the text must have outlived the failure.
  await dialog.getByRole('button', { name: 'Send message' }).click();
  await expect(dialog).toBeHidden();
  await page.goto(`/messages/${guest}/`);
  await expect(page.getByText(text).last()).toBeVisible();
});

test('a host goes on leave and comes back', async ({ page, fail, recover }) => {
  await logIn(page, 'host@example.com');
  await page.goto('/host/manage-status/');
  await page.getByRole('link', { name: 'Temporarily deactivate your profile' }).click();
  await page.getByRole('button', { name: 'Yes, deactivate my profile now' }).click();
  const send = page.getByRole('button', { name: 'Send to confirm deactivation' });
  await expect(send).toBeDisabled();
  await page.getByText('Other', { exact: true }).click();
  await page.getByPlaceholder('Start typing...').fill('A year at sea');
  // Chosen after a reason was typed under Other. The request below must carry 'studies' and
  // nothing of the typed text.
  await page.getByText('Studies').click();
  await fail({ path: '/api/v1/portfolio/host/*/status', status: 500 });
  await send.click();
  await expect(page.getByText('Could not save. Please try again!')).toBeVisible();
  await recover();
  // Waiting starts after the refused attempt, so the request caught here is the second one.
  const [sent] = await Promise.all([page.waitForRequest((request) => request.method() === 'PUT'), send.click()]);
  expect(sent.postDataJSON()).toEqual({ status: { type: 'OutOfOffice' }, reason: 'studies' });
  await expect(page.getByRole('heading', { name: 'Your status is Inactive' })).toBeVisible();

  await page.getByRole('link', { name: 'Return to host home' }).click();
  await page.getByRole('button', { name: "Let's go!" }).click();
  await expect(page.getByRole('link', { name: 'Cancel Booking' }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Status: Inactive' }).click();
  await page.getByRole('button', { name: 'Reactivate your profile' }).click();
  await expect(page.getByText('We are happy to have you back!')).toBeVisible();
  await page.getByRole('link', { name: 'Return to host homepage' }).click();
  await expect(page.getByRole('button', { name: 'Status: Active' })).toBeVisible();
});
