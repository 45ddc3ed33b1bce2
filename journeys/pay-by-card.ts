import type { Page } from '@playwright/test';

const CARD = { ccname: 'Emma Lindqvist', cardnumber: '5555555555554444', 'cc-exp': '0331', cvc: '737' };

/** Types a card into the open list of ways to pay, and sends it. */
export async function payByCard(page: Page, beforeSending?: () => Promise<unknown>) {
  await page.locator('[data-brandcode=creditcard]').click();
  for (const [name, text] of Object.entries(CARD)) await page.locator(`[name=${name}]`).pressSequentially(text);
  await beforeSending?.();
  await page.getByRole('button', { name: /^Pay €/ }).click();
}
