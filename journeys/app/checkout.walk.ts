import { reserve } from '../reservation';
import { expect, logIn, test } from '../walk';

test('the app sends its guest to the phone’s browser to pay, and knows how it went when they are back', async ({
  page,
  context,
}) => {
  await logIn(page);
  const trip = await reserve(page);
  await page.goto(`/booking/${trip.id}/payment/`);
  const pay = async (outcome: string) => {
    const opened = context.waitForEvent('page');
    await page.locator('[data-brandcode=paypal]').click();
    const browser = await opened;
    await browser.locator(`[name=outcome][value=${outcome}]`).click();
    await expect(browser.getByRole('link', { name: 'Open Tavendi' })).toHaveAttribute(
      'href',
      /^tavendi:\/\/(booking|confirmation)\//,
    );
    await browser.close();
    await page.evaluate(() => document.dispatchEvent(new Event('resume')));
  };
  await pay('leave');
  await pay('late');
  await expect(page).toHaveURL(new RegExp(`/confirmation/${trip.id}/`), { timeout: 30_000 });
  await expect(page.getByRole('heading', { name: 'Booking confirmed' })).toBeVisible();
});
