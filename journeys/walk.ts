import { test as base, expect, type BrowserContext, type BrowserContextOptions, type Page } from '@playwright/test';
import type { Fault } from 'sandbox/faults';

interface Fixtures {
  /** False: the browser meets the program for the first time, and is asked for its cookies. */
  hasConsented: boolean;
  fail: (fault: Fault) => Promise<void>;
  recover: () => Promise<void>;
  /** Somebody else in the same world, logged in, in a browser of their own. */
  openAs: (email: string, device?: BrowserContextOptions) => Promise<Page>;
}

/** Every walk has a sandbox world of its own, so that walks side by side don't meet. */
export const test = base.extend<Fixtures>({
  hasConsented: [true, { option: true }],
  context: async ({ context, baseURL, hasConsented }, provide, { testId }) => {
    await context.addCookies([
      { name: 'sandbox', value: `${testId}-${Date.now()}`, url: baseURL! },
      { name: 'td-consent-saved', value: String(hasConsented), url: baseURL! },
    ]);
    await provide(context);
    // An answer that a walk was altering may still be on its way.
    await Promise.all(context.pages().map((page) => page.unrouteAll({ behavior: 'ignoreErrors' })));
  },
  /** Makes matching requests fail, wait or break off. */
  fail: async ({ context }, provide) => {
    await provide(async (fault) => void (await context.request.post('/sandbox/faults', { data: fault })));
  },
  recover: async ({ context }, provide) => {
    await provide(async () => void (await context.request.delete('/sandbox/faults')));
  },
  openAs: async ({ browser, context }, provide) => {
    const others: BrowserContext[] = [];
    await provide(async (email, device) => {
      const other = await browser.newContext(device);
      others.push(other);
      await other.addCookies((await context.cookies()).filter(({ name }) => /^(sandbox$|td-)/.test(name)));
      return arrive(await other.newPage(), email);
    });
    await Promise.all(others.map((other) => other.close()));
  },
});

/** Comes with a session that is there already. */
export async function arrive(page: Page, email: string) {
  const answer = await page.request.post('/api/v1/authentication/userpass', {
    data: { username: email, password: 'local-only' },
  });
  expect(answer.ok()).toBe(true);
  return page;
}

export async function logIn(page: Page, email = 'guest@example.com') {
  await page.goto('/login/');
  await page.getByTestId('LoginEmail').fill(email);
  await page.getByTestId('LoginPassword').fill('local-only');
  await page.getByTestId('LoginSubmit').click();
  await expect(page.getByTestId('LoginSubmit')).toBeHidden();
}

/** In the dialog that opens over a page when the session has ended. */
export async function logInAgain(page: Page, email: string) {
  const login = page.getByRole('dialog', { name: 'Your session has ended' });
  await login.getByLabel('Email', { exact: true }).fill(email);
  await login.getByLabel('Password', { exact: true }).fill('local-only');
  await login.getByRole('button', { name: 'Log in', exact: true }).click();
  await expect(login).toBeHidden();
}

/** The face in the bar, which names the account in use and opens its menu. */
export const face = (page: Page) => page.getByRole('button', { name: 'Toggle navigation menu' });

export const isLoggedInAs = (page: Page, name: string, options?: { timeout: number }) =>
  expect(face(page)).toHaveAttribute('title', name, options);

export async function chooseInMenu(page: Page, row: string) {
  await face(page).click();
  await page.getByTestId('navbarMenu').getByText(row).click();
}

/** Which loads the page anew: what is pressed before that is lost. */
export async function signOut(page: Page) {
  const loadedAnew = page.waitForEvent('load');
  await chooseInMenu(page, 'Sign out');
  await loadedAnew;
}

export { expect };
