/*
 * Changes existing bookings as guest and as host: inviting, rescheduling, cancelling, approving,
 * reviewing and thanking. The common thread is the lost answer: the backend carries out a request,
 * the page sees only a broken connection, and the guest or host must still end up with the change
 * made once. `loseAnswer` therefore has to be called before the press that sends the request.
 * Where two people are involved, `openAs` gives the second one a page beside the first, and both
 * stay logged in.
 */
import type { Page } from '@playwright/test';
import { format, parseISO } from 'date-fns';
import { expect, logIn, test } from '../walk';

/**
 * The tests open these bookings by id without making them, so the backend has to hold them at the
 * start, in a state that fits: one to reschedule, one to approve and one to review.
 */
const SUPPER = '1bd0efca-0000-4000-8000-00001bd0efca';
const REQUEST = '937fb94d-0000-4000-8000-0000937fb94d';
const PAST_SUPPER = '344e8b7f-0000-4000-8000-0000344e8b7f';

const details = (page: Page) => page.getByTestId('BookingDetails');
const status = (page: Page) => page.getByTestId('BookingStatus').first();

// Each of these goes through the program several times, as two people.
test.beforeEach(() => test.slow());

/** The backend does what it is asked, but its answer gets lost. */
async function loseAnswer(page: Page, address: string, method: string) {
  let isLost = false;
  await page.route(address, async (route) => {
    // Only the first request with this method is lost. Reading the booking at the same address, or
    // sending the change once more, goes through untouched.
    if (isLost || route.request().method() !== method) return route.continue();
    // Set before the first await, so that a second request arriving in the meantime isn't lost as
    // well.
    isLost = true;
    // The request does reach the backend here. Aborting without this step would play a change that
    // never arrived, which is a different case.
    await route.fetch();
    await route.abort();
  });
}

test('a guest asks a friend along, finds another date, and calls the booking off', async ({ page }) => {
  await logIn(page);
  await page.goto('/schedule/');
  await page.locator(`a[href*="${SUPPER}"]`).click();
  await page.getByPlaceholder("Your friend's email address").fill('tom@example.com');
  await page.keyboard.press('Enter');
  await expect(details(page).getByText('tom@example.com')).toBeVisible();
  await expect(details(page).getByText('You have sent out all your invites.')).toBeVisible();

  await page.getByRole('link', { name: 'Make changes to the booking' }).click();
  await page.getByRole('link', { name: 'Check availability' }).click();
  const reschedule = page.getByTestId('RescheduleBookingSubmit');
  await expect(reschedule).toBeDisabled();
  // Leaves out days that can't be chosen, the day already selected and days inside an inert part
  // of the page, so the booking really moves to another date.
  const day = page.locator('[data-date]:not([aria-disabled=true], [aria-selected=true], [inert] *)').first();
  // Read before the click: afterwards this day may count as selected, and the same locator would
  // then find a different one.
  const date = (await day.getAttribute('data-date'))!;
  await day.click();
  const time = page.getByRole('button', { name: /^\d\d:\d\d$/ }).first();
  const chosen = await time.innerText();
  await time.click();
  await loseAnswer(page, `**/api/v1/trips/${SUPPER}`, 'PUT');
  // Two presses and a lost answer at once: the page has to find out that the booking has moved
  // instead of reporting a failure.
  await reschedule.dblclick();
  await expect(page.getByTestId('RescheduleSuccessTitle')).toBeVisible();
  // A `data-date` of 2031-03-07 with the time 18:00 is expected as "7 March 2031 18:00".
  await expect(page.getByText(`${format(parseISO(date), 'd MMMM yyyy')} ${chosen}`)).toBeVisible();
  // After a reload the page can't rely on what it remembered of the change.
  await page.reload();
  await page.getByRole('link', { name: 'See booking details' }).click();
  await expect(details(page).getByText(`${chosen} – `)).toBeVisible();

  await page.getByRole('link', { name: 'Make changes to the booking' }).click();
  await page.getByTestId('CancelBookingButton').click();
  // Set up between the two presses, just ahead of the one that is expected to send the DELETE.
  await loseAnswer(page, `**/api/v2/trip/${SUPPER}`, 'DELETE');
  await page.getByTestId('CancelBookingButton').click();
  await expect(page.getByText('Your booking has been cancelled.')).toBeVisible({ timeout: 20_000 });
  // An alert element without text is allowed to remain; only one with something to read counts as
  // an error shown to the guest.
  await expect(page.getByRole('alert').filter({ hasText: /\S/ })).toHaveCount(0);
  await expect(status(page)).toHaveText('Cancelled');
});

test('a host who can’t come asks for another date, and a guest who finds none gets another host or the money back', async ({
  page,
  fail,
  openAs,
}) => {
  await logIn(page, 'host@example.com');
  await page.goto(`/schedule/${REQUEST}/`);
  // With `times: 1` the fault uses itself up on the first press, so the second press of the same
  // button succeeds without `recover`.
  await fail({ path: `/api/v1/bookings/approve/${REQUEST}`, status: 500, times: 1 });
  const confirm = page.getByRole('button', { name: 'Confirm booking' });
  await confirm.click();
  await expect(page.getByRole('alert').filter({ hasText: /\S/ })).toBeVisible();
  await confirm.click();
  await expect(status(page)).toHaveText('Confirmed');

  await page.getByRole('link', { name: 'Make changes to the booking' }).click();
  await page.getByTestId('RescheduleBookingButton').click();
  await page.getByTestId('RescheduleBookingExplanation').fill('My aunt turns ninety. Could you come a day later?');
  await loseAnswer(page, '**/api/v1/userrequest/', 'POST');
  await page.getByRole('button', { name: 'Send rescheduling request' }).click();
  await expect(page).toHaveURL(/\/messages\/[^/]+\/$/);
  // The first POST arrived although its answer was lost. Had the page simply sent the request
  // again as a new one, the explanation would stand here twice.
  await expect(page.getByText('My aunt turns ninety. Could you come a day later?')).toHaveCount(1);

  const guest = await openAs('guest@example.com');
  await guest.goto(`/schedule/${REQUEST}/`);
  await guest.getByRole('link', { name: 'Go to chat' }).click();
  await guest.getByRole('link', { name: 'Pick a new date and time' }).last().click();
  await guest.getByRole('button', { name: 'None of these times fit me' }).click();
  // Without `exact`, a name also matches as part of a longer one, so "Confirm booking" would fit
  // as well.
  await guest.getByRole('button', { name: 'Confirm', exact: true }).click();
  // Both endings are accepted: the offer of a new host and the completed cancellation.
  await expect(guest).toHaveURL(/\/(new-host|cancel-success)\/$/);
  await guest.getByRole('link', { name: /booking details/i }).click();
  await expect(details(guest)).toBeVisible();
});

test('@phone a guest reviews a trip once, and the host says thank you once', async ({ page, openAs }) => {
  await logIn(page);
  await page.goto(`/archived-bookings/${PAST_SUPPER}/`);
  await page.getByRole('link', { name: 'Write a review' }).click();
  // `force` skips the checks that Playwright makes before it acts, such as whether another element
  // covers the input.
  await page.getByTestId('rating-9').check({ force: true });
  await page.getByLabel('Give your review a title.').fill('The oxtail!');
  await page.getByLabel('Please write your review here.').fill('We have talked about nothing else since.');
  await loseAnswer(page, '**/api/v2/review', 'POST');
  await page.getByRole('button', { name: 'Send review' }).click();
  await expect(page).toHaveURL(/\/suggestions\/$/);
  await expect(page.getByRole('heading', { name: 'Thanks Emma!' })).toBeVisible();
  await expect(page.getByLabel('Your review')).toHaveValue('We have talked about nothing else since.');
  // Opening the address of the review again must lead on to suggestions, not to an empty form.
  await page.goto(`/manage/review/${PAST_SUPPER}/`);
  await page.getByTestId('review-btn-next').click();
  await expect(page.getByTestId('reviews-suggestions').getByTestId('ExperienceCard').first()).toBeVisible();

  const host = await openAs('host@example.com');
  await host.goto(`/archived-bookings/${PAST_SUPPER}/`);
  await host.getByRole('link', { name: 'Go to chat' }).first().click();
  await host.getByRole('link', { name: 'See review' }).last().click();
  await expect(host.getByRole('heading', { name: 'The oxtail!' })).toBeVisible();
  await host.getByRole('button', { name: 'Say thank you' }).click();
  await host.getByRole('textbox', { name: 'Your thank you' }).fill('Come back for the artichokes.');
  await loseAnswer(host, '**/api/v1/messages', 'POST');
  // The double press meets a lost answer, so there are two chances to send the thanks twice. The
  // count in the guest's conversation at the end shows whether that happened.
  await host.getByRole('button', { name: 'Send', exact: true }).dblclick();
  await expect(host.getByText('Your thank you has been sent!')).toBeVisible();
  // `page` still belongs to the guest, since the host has worked in a page of his own.
  await page.goto(`/archived-bookings/${PAST_SUPPER}/`);
  await page.getByRole('link', { name: 'Go to chat' }).first().click();
  await expect(page.getByRole('log').getByText('Come back for the artichokes.')).toHaveCount(1);
});
