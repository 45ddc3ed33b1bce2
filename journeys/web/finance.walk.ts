/*
 * Follows a host through the finance pages: adding a bank account, preferring it and removing it,
 * then filtering invoices and opening one. Both tests set up a failure before the press that is to
 * meet it, and lift it before trying again. The first test counts the accounts after its changes,
 * from three to four and back to three, so a double or a leftover would show.
 */
import { expect, logIn, test } from '../walk';

test('a host is paid to another bank account, and removes it again @phone', async ({ page, fail, recover }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const accounts = page.getByRole('main').getByRole('listitem');
  await logIn(page, 'host@example.com');
  await page.goto('/host/finance/');
  await page.getByRole('link', { name: 'Edit your payout options' }).click();
  await expect(accounts).toHaveCount(3);
  await expect(accounts.first()).toContainText('PayPal in IT');

  await page.getByRole('link', { name: 'Add new payout account' }).click();
  await expect(page.getByRole('button', { name: 'Next' })).toBeHidden();
  await page.getByLabel('Billing country').selectOption('Germany');
  await page.getByText('Bank Transfer').click();
  await press('Next');
  await page.getByLabel('Account Holder Name').fill('Giulia Ferri');
  await page.getByLabel('Bank SWIFT Code').fill('COBADEFF');
  await press('Next');
  await expect(page.getByLabel('IBAN')).toBeFocused();
  // The check digits 89 are worked out from the rest of the number, so ending in 01 instead of 00
  // makes the IBAN wrong. The complaint comes at Submit, two steps further on, which is why Back
  // follows.
  await page.getByLabel('IBAN').fill('DE89 3704 0044 0532 0130 01');
  await press('Next');
  await page.getByRole('switch', { name: 'Set as preferred payout method' }).click();
  await press('Submit');
  await expect(page.getByRole('alert')).toContainText('This IBAN isn’t right');
  await press('Back');
  await page.getByLabel('IBAN').fill('DE89 3704 0044 0532 0130 00');
  await press('Next');
  // The account is stored, but the answer gets lost: it is found, and not sent again.
  const accountsPath = '**/payout-details/';
  await page.route(accountsPath, async (route) => {
    // Requests of other methods, such as reading the list, go on to the next handler or the
    // network as usual.
    if (route.request().method() !== 'POST') return route.fallback();
    // The order matters: `fetch` lets the server store the account, and `abort` then shows the
    // page a broken connection.
    await route.fetch();
    return route.abort();
  });
  await press('Submit');
  // Three and the new one. Sending it again would make five.
  await expect(accounts).toHaveCount(4);
  await page.unroute(accountsPath);
  await expect(accounts.first()).toContainText('PayPal in IT');

  await accounts.filter({ hasText: 'Bank Transfer in DE' }).click();
  await expect(page.getByLabel('Billing country')).toBeDisabled();
  await press('Next');
  await press('Next');
  await page.getByRole('switch').click();
  await press('Submit');
  await expect(accounts.first()).toContainText('Bank Transfer in DE');
  // One mark in all: the new account has it, so no other may have kept it.
  await expect(page.getByRole('img', { name: 'Preferred payout method' })).toHaveCount(1);

  await accounts.first().click();
  // Limited to DELETE, so that other requests under this path are still answered.
  await fail({ method: 'DELETE', path: '/api/v1/finance/host/*', status: 500 });
  await press('Remove');
  await press('Sure?');
  await expect(page.getByRole('alert')).toContainText('Something went wrong');
  await recover();
  await press('Remove');
  await press('Sure?');
  await expect(accounts).toHaveCount(3);
});

test('a host looks for last year’s invoices and opens one @phone', async ({ page, fail, recover }) => {
  const year = String(new Date().getFullYear() - 1);
  await logIn(page, 'host@example.com');
  await page.goto('/host/finance/');
  await page.getByRole('link', { name: 'Go to overview' }).click();
  await fail({ path: '/api/v1/finance/host/invoices', status: 500 });
  await page.getByRole('link', { name: 'Confirmation dates:' }).click();
  await page.getByRole('dialog').getByRole('button', { name: year }).click();
  await page.getByRole('button', { name: 'Apply filter' }).click();
  await expect(page).toHaveURL('/host/finance/invoices/');
  await recover();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('heading', { name: '15+ results' })).toBeVisible();
  await page.getByRole('button', { name: 'Load more results' }).click();
  // A heading row and 15 invoices make 16 rows, so any other number means that the list has
  // changed.
  await expect(page.getByRole('row')).not.toHaveCount(16);

  const invoice = page.getByRole('row').nth(1);
  // Row 0 is the heading. `page.request` shares the browser's cookies, so the document is asked
  // for as the logged-in host.
  const document = await page.request.get((await invoice.getByRole('link').last().getAttribute('href'))!);
  expect([document.status(), document.headers()['content-type']]).toEqual([200, 'application/pdf']);

  await page.getByRole('button', { name: 'Remove filter: Type' }).click();
  await page.getByText('+ Add filter').click();
  await page.getByRole('link', { name: 'Filter document type' }).click();
  await page.getByLabel('Credit notes').check({ force: true });
  await page.getByRole('button', { name: 'Reset' }).click();
  await expect(page.getByText('+ Add filter')).toBeVisible();
  // `invoice` is looked up anew here: the first row of the list as it is after the reset.
  await invoice.getByRole('link').first().click();
  await expect(
    page
      .getByRole('heading', { name: 'Supplì at five' })
      .or(page.getByRole('heading', { name: 'Pantheon' }))
      .first(),
  ).toBeVisible();
});
