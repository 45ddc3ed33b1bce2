/*
 * Takes a reserved trip to its payment page and pays twice in a second browser page, with the
 * outcomes "leave" and "late". A "resume" event sent by hand stands for the return to the app,
 * which must then reach the confirmation by itself.
 */
import { reserve } from '../reservation';
import { expect, logIn, test } from '../walk';

test('the app sends its guest to the phone’s browser to pay, and knows how it went when they are back', async ({
  page,
  context,
}) => {
  await logIn(page);
  const trip = await reserve(page);
  await page.goto(`/booking/${trip.id}/payment/`);
  const resume = () => page.evaluate(() => document.dispatchEvent(new Event('resume')));
  const pay = async (outcome: string) => {
    // The wait begins before the click, or a page that opens quickly could be missed.
    const opened = context.waitForEvent('page');
    await page.locator('[data-brandcode=paypal]').click();
    const browser = await opened;
    const decision = browser.locator(`[name=outcome][value=${outcome}]`);
    await decision.waitFor();
    await resume(); // to look something up
    await decision.click();
    await expect(browser.getByRole('link', { name: 'Open Tavendi' })).toHaveAttribute(
      'href',
      /^tavendi:\/\/(booking|confirmation)\//,
    );
    await browser.close();
    await resume();
  };
  // The second round needs the payment button again, so the first must not have led away from it.
  await pay('leave');
  await pay('late');
  await expect(page).toHaveURL(new RegExp(`/confirmation/${trip.id}/`), { timeout: 30_000 });
  await expect(page.getByRole('heading', { name: 'Booking confirmed' })).toBeVisible();
});
