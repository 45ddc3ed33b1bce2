/*
 * Plays the owner of a phone who uses the app: answers questions, opens notifications and links,
 * goes back, gives the location and logs out. The walks act through two helpers: `owner` calls a
 * function of the page's `owner` object by name, and `press` clicks a button. What came of it is
 * read from the page, its address or its storage.
 */
import type { Page } from '@playwright/test';
import { expect, logIn, test } from '../walk';

/** Does something as the phone's owner: what is possible stands in sandbox/phone/owner.js. */
const owner = (page: Page, does: 'allow' | 'get' | 'goTo' | 'follow' | 'pressBack', ...values: unknown[]) =>
  page.evaluate(
    ([name, given]) => {
      // This runs inside the page and sees no variables of the test, so the name and the values
      // are handed over as one argument.
      const { owner } = window as unknown as { owner: Record<string, (...given: unknown[]) => void> };
      owner[name]!(...given);
    },
    [does, values] as const,
  );
/**
 * Without `exact`, "Allow" would also match "Don't allow", as names are otherwise compared by part
 * and regardless of case.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('a guest who wants to be told opens a conversation by its notification, and goes back', async ({ page }) => {
  await logIn(page);
  await page.goto('/schedule/');
  await press(page, 'Yes');
  await press(page, 'Allow');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await owner(page, 'get', 'Giulia has written', { type: 'message', id: 'a0000000-0000-4000-8000-000000000003' });
  await press(page, 'Giulia has written');
  await expect(page.getByText('See you at the fountain!')).toBeVisible();
  await owner(page, 'pressBack');
  await expect(page.getByRole('heading', { name: 'Bookings' })).toBeVisible();
  // The question was answered before, so it must not come up again on the page that Back leads to.
  await expect(page.getByText('Do you want to be notified')).toBeHidden();
});

test('what a host was changing is there again after a notification, and Back still asks about it', async ({ page }) => {
  await logIn(page, 'host@example.com');
  await owner(page, 'allow', { notifications: 'granted' });
  await page.goto('/host/profile/basic-info/');
  const title = page.locator('[name=personalTitle]');
  await title.fill('Queen of Testaccio');
  await owner(page, 'get', 'Emma has written', { type: 'booking', id: 'any' });
  await press(page, 'Emma has written');
  // Proves that the form was really left. Otherwise the value found after Back would say nothing
  // about its being restored.
  await expect(title).toBeHidden();
  await owner(page, 'pressBack');
  await expect(title).toHaveValue('Queen of Testaccio');
  // The first Back returned to the form; this one tries to leave it, and the restored text must
  // still count as unsaved.
  await owner(page, 'pressBack');
  await expect(page.getByRole('dialog')).toContainText('you have some unsaved changes');
});

test('a link from a mail logs in and opens its page in the app', async ({ page }) => {
  await page.goto('/');
  await owner(page, 'follow', 'tavendi://schedule/?logintoken=token-guest');
  await expect(page.getByTestId('BookingListItem').first()).toBeVisible();
  // The second link is a web address instead of the app's own scheme. Its origin is taken from the
  // open page, so the walk doesn't depend on where the server runs.
  await owner(page, 'follow', `${new URL(page.url()).origin}/experience/instantly-confirmed/?logintoken=token-host`);
  await expect(page).toHaveURL(/\/experience\/instantly-confirmed\//);
  await owner(page, 'pressBack');
  await expect(page.getByTestId('BookingListItem').first()).toBeVisible();
});

test('a phone that keeps its place a secret is asked again, and at last sent to its settings', async ({ page }) => {
  await page.goto('/filter/location/');
  // The coordinates lie in Paris, the name that the last step looks for once the location may be
  // read.
  await owner(page, 'goTo', 48.8566, 2.3522);
  for (const _time of ['first', 'second']) {
    await press(page, 'Search nearby');
    await press(page, "Don't allow");
    await press(page, 'Close');
  }
  // After two refusals the third try offers the settings in place of the question.
  await press(page, 'Search nearby');
  await press(page, 'Open Settings');
  await page.getByLabel('Location').selectOption('Always');
  await press(page, 'Back to Tavendi');
  await expect(page).toHaveURL('/', { timeout: 15_000 });
  await expect(page.getByText('Paris, France')).toBeVisible();
});

test('whoever logs out leaves nothing behind on the phone', async ({ page }) => {
  await logIn(page);
  await page.goto('/s/italy/rome/?adults=5&date.from=2030-02-03');
  await page.getByTestId('ExperienceCard').first().getByRole('link').first().click();
  await page.goto('/more/');
  await expect(page.getByText('guest@example.com')).toBeVisible();
  const kept = () => page.evaluate(() => JSON.stringify(localStorage));
  // The account and the date may be stored in either order. Without this check, the one after
  // logging out would also pass if nothing had ever been stored.
  expect(await kept()).toMatch(/guest@example.com.*2030-02-03|2030-02-03.*guest@example.com/);
  await press(page, 'Sign out');
  await expect(page).toHaveURL('/');
  // Beyond the account and the search, neither the name "Emma" nor ids of this pattern may remain.
  expect(await kept()).not.toMatch(/guest@example|2030-02-03|Emma|a0000000-/);
  await page.getByRole('link', { name: 'Profile' }).click();
  await expect(page.getByText('Join Tavendi now!')).toBeVisible();
  await expect(page.getByText('guest@example.com')).toBeHidden();
});
