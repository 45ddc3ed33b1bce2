/*
 * Checks habits that belong to the app on a phone: a session stored there, a search in place of
 * landing pages, calls to the phone's own functions, and a question about news that is not put
 * again after a no.
 */
import { expect, logIn, test } from '../walk';

test('the app keeps the session on the phone, through an error of the backend too', async ({ page, fail, recover }) => {
  await logIn(page);
  await fail({ path: '/api/v2/authentication/token', status: 500 });
  await page.goto('/s/rome/');
  const stored = () => page.evaluate(() => localStorage.getItem('phone:authInfo'));
  // A value that should stay as it is gives nothing to wait for, so the failing token request gets
  // half a second to do harm.
  await page.waitForTimeout(500);
  expect(await stored()).toContain('accountId');
  await recover();
});

test('the app has a search where the web has landing pages', async ({ page }) => {
  await page.goto('/nl/experiences/amsterdam/');
  await expect(page).toHaveURL('/nl/s/amsterdam/');
  await expect(page.locator('html')).toHaveAttribute('lang', 'nl');
  // The encoded signs have to stay encoded: as plain text, "a?b=1" would cut the path and begin a
  // query.
  await page.goto('/experiences/italy/a%3Fb%3D1/');
  await expect(page).toHaveURL('/s/italy/a%3Fb%3D1/');
});

test('the app takes the start picture away and names itself on the phone', async ({ page }) => {
  await page.goto('/');
  const calls = () => page.evaluate(() => (window as unknown as { phone: { calls: string[] } }).phone.calls);
  const userAgent = expect.stringMatching(/^userAgent\.set Tavendi\/android /);
  await expect.poll(calls).toEqual(expect.arrayContaining(['splashScreen.hide', 'statusBar.show', userAgent]));
});

test('the app asks a guest whether to tell of news, and takes a no for an answer', async ({ page }) => {
  await logIn(page);
  await page.goto('/messages/');
  const no = page.getByRole('button', { name: 'Not now' });
  await no.click();
  await page.goto('/schedule/');
  // An empty page would hide the button too, so the list must be there before its absence counts.
  await expect(page.getByTestId('BookingListItem').first()).toBeVisible();
  await expect(no).toBeHidden();
});
