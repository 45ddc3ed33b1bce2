/*
 * Brings up the question whether the app is liked by storing an event, answers it with a no and
 * follows it to the feedback form. The first sending is made to fail, the text must survive that,
 * and a second sending ends on the start page without the question.
 */
import { expect, test } from '../walk';

test('the app asks how it is liked, and keeps what was written until it has been sent', async ({ page, fail, recover }) => {
  await page.goto('/');
  // Storage belongs to the opened address, so a page has to be there first; the reload lets the
  // app start with the value.
  await page.evaluate(() => localStorage.setItem('AppRating.EVENT', 'review'));
  await page.reload();
  await page.getByRole('button', { name: 'Not really' }).click();
  await page.getByRole('button', { name: 'Ok, sure!' }).click();
  await expect(page).toHaveURL('/rate-app/feedback/');

  const send = page.getByRole('button', { name: 'Send Feedback' });
  await page.getByLabel('A problem with payment').check();
  await expect(send).toBeDisabled();
  await page.getByRole('textbox').fill('My card has a hole in it.');
  await fail({ path: '/api/v1/feedback', status: 500 });
  await send.click();
  await expect(page.getByRole('alert')).not.toBeEmpty();
  await expect(page.getByRole('textbox')).toHaveValue('My card has a hole in it.');
  await recover();
  await send.click();
  await expect(page.getByText('Thank you for your feedback!')).toBeVisible();
  await expect(page).toHaveURL('/');
  await expect(page.getByText('Enjoying the Tavendi app?')).toHaveCount(0);
});
