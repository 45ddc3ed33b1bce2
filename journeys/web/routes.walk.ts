/*
 * Checks how addresses, history and loading behave: modals over a page, redirects, languages,
 * access, and what happens when files are late or lost. Several tests go by the built program:
 * `builtFrom` looks up in the build's manifest which files a source has become, so `dist/web` must
 * hold the build that is being served. Requests are then held back or broken with `page.route`,
 * which has to be in place before the page is opened.
 */
import { readFileSync } from 'node:fs';
import { expect, logIn, signOut, test } from '../walk';

test('the page under a modal stays mounted and unchanged, and closing leads back to it', async ({ page }) => {
  // Puts a page of ours behind `/favorites/` in the history. Going back one step too many would
  // end up there and be noticed.
  await page.goto('/app/');
  await page.goto('/favorites/');
  // `includeHidden` is needed because the open dialog may hide the page under it from assistive
  // technology, and roles are looked up there.
  const heading = page.getByRole('heading', { name: 'Nothing saved yet', includeHidden: true });
  // The mark is set on the element itself, outside the program's knowledge. If the page were
  // mounted anew, the heading would be a new element without it.
  await heading.evaluate((element) => element.setAttribute('data-mark', 'same'));

  await page.getByRole('link', { name: 'Log in' }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByTestId('LoginForm')).toBeVisible();
  await dialog.getByTestId('SignupLink').click();
  await expect(dialog.getByTestId('SignupForm')).toBeVisible();
  await expect(page).toHaveURL('/signup/');
  await expect(heading).toHaveAttribute('data-mark', 'same');

  // The second click of the pair must not go back once more, past `/favorites/`. Two modals have
  // been opened by now, and a single closing has to leave both.
  await dialog.getByRole('button', { name: 'close' }).dblclick();
  await expect(dialog).toBeHidden();
  await expect(page).toHaveURL('/favorites/');
  await expect(heading).toHaveAttribute('data-mark', 'same');
});

test('a modal opened from its address is an ordinary page', async ({ page }) => {
  // Opened directly there is no page to lie over, so the content stands by itself and no dialog is
  // shown.
  await page.goto('/filter/languages/');
  await expect(page.getByRole('heading', { name: 'Language' })).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('paths get their final slash and the language of the interface', async ({ page, baseURL }) => {
  // `baseURL` is written out because a path that begins with two slashes would be read as the name
  // of a host.
  await page.goto(`${baseURL}//s/france/paris`);
  await expect(page).toHaveURL('/s/france/paris/');
  await page.goto('/s/spain?x=1');
  await expect(page).toHaveURL('/s/spain/?x=1');
  await page.goto('/de/app/');
  await expect(page.locator('html')).toHaveAttribute('lang', 'de');
  await page.getByRole('link', { name: 'Back to homepage' }).click();
  await expect(page).toHaveURL('/de/');
});

test("the account's preferred language counts where the address names none", async ({ page }) => {
  await logIn(page, 'french@example.com');
  await expect(page).toHaveURL('/fr/');
  await expect(page.locator('html')).toHaveAttribute('lang', 'fr');
});

test('pages for hosts ask visitors to log in and send guests home', async ({ page }) => {
  await page.goto('/host/finance/');
  await expect(page.getByRole('heading', { name: 'Log in to view this content' })).toBeVisible();
  await logIn(page);
  // The same address has three outcomes in this test: visitors are asked to log in, guests land on
  // the home page, and a host gets as far as the 404 for an unknown page below it.
  await page.goto('/host/finance/');
  await expect(page).toHaveURL('/');
  await signOut(page);
  await expect(page.getByRole('link', { name: 'Log in' })).toBeVisible();
  await logIn(page, 'host@example.com');
  await page.goto('/host/finance/unknown/');
  await expect(page.getByRole('heading', { name: '404 Page not found' })).toBeVisible();
});

test('a page for people who are logged in opens the sign-up over itself', async ({ page }) => {
  await page.goto('/host/payout/');
  await expect(page).toHaveURL('/signup/');
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page).toHaveURL('/');
});

test('`backUrl` lies behind the page that was opened, if it is one of ours', async ({ page }) => {
  // Only `backUrl` is taken out of the address; `ref` stays. The page it named is put behind this
  // one, so going back reaches it although it was never visited.
  await page.goto('/favorites/?backUrl=/s/france/paris/&ref=x');
  await expect(page).toHaveURL('/favorites/?ref=x');
  await page.goBack();
  await expect(page).toHaveURL('/s/france/paris/');
  // Begins with a slash like a path, but two slashes name another host, so it must not be put into
  // the history.
  await page.goto('/favorites/?backUrl=//elsewhere.example/');
  // The address is right from the first moment, so the check would pass at once. The pause leaves
  // time for an unwanted change to happen.
  await page.waitForTimeout(200);
  await expect(page).toHaveURL('/favorites/?backUrl=//elsewhere.example/');
});

/** The files that a source has become. */
function builtFrom(source: string) {
  // The path is relative to the directory the tests are started from. The manifest's keys are
  // source paths, its values the files written for them.
  const files = JSON.parse(readFileSync('dist/web/.vite/manifest.json', 'utf8')) as Record<
    string,
    { file: string; css?: string[] }
  >;
  return files[source]!;
}

/**
 * Each pattern in `parts` must match exactly one request, so it has to be narrow enough not to
 * catch a neighbour. `shows` is the test id that tells when the page is there.
 */
const BEGINNINGS = [
  {
    address: '/de/experience/5168d97d/',
    parts: [/\/ExperiencePage.*js/, /\/DesktopExperiencePage-[\w-]+\.js/, /latin-wght/, /v3\/experience\/5168d97d\?lang=de/],
    shows: 'BookButton',
  },
  {
    address: '/de/s/italy/rome/',
    parts: [/\/SearchPage.*js/, /locations\/approved/, /searchWithOthers.*city=rome&lang=de/],
    shows: 'ExperienceCard',
  },
];

for (const { address, parts, shows } of BEGINNINGS) {
  test(`what ${address} begins with is asked for once, and while the program is still on its way`, async ({ page }) => {
    const asked: string[] = [];
    page.on('request', (request) => asked.push(request.url()));
    // Those that the program's code names: the others follow later.
    const texts = new RegExp(builtFrom('resources/de.i18n.json?named').file);
    const all = [texts, ...parts];
    // A gate for the main script: the promise's callback runs at once, so `letIn` already holds
    // `resolve` when the route is set up. The script's request waits until `letIn` is called.
    let letIn = () => {};
    const program = new Promise<void>((resolve) => (letIn = resolve));
    await page.route(/assets\/index-.*\.js/, (route) => program.then(() => route.continue()));

    // Goes on as soon as the document begins to arrive. Waiting for the load event would never
    // end, since the script held back is part of it.
    await page.goto(address, { waitUntil: 'commit' });
    // Counts the requests for each pattern, in the order of `all`. One 0 means a part wasn't asked
    // for, a 2 that it was fetched twice.
    const timesAsked = () => all.map((part) => asked.filter((url) => part.test(url)).length);
    const once = all.map(() => 1);
    await expect.poll(timesAsked).toEqual(once);
    letIn();
    await expect(page.getByTestId(shows).first()).toBeVisible();
    // Counted again after the program has run and shown its page: it must use what was already
    // fetched and not ask a second time.
    expect(timesAsked()).toEqual(once);
  });
}

test('a start whose files get lost is made up for, and says so when it fails again', async ({ page }) => {
  const { file, css } = builtFrom('index.html');
  // Two losses are needed before the message shows, because the first one is made up for without a
  // word.
  await page.route(`**/${file}`, (route) => route.abort(), { times: 2 });
  await page.goto('/favorites/');
  await expect(page.getByRole('alert')).toContainText("This couldn't be loaded.");
  await page.route(`**/${css![0]}`, (route) => route.abort(), { times: 1 });
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('heading', { name: 'Nothing saved yet' })).toBeVisible();
  // Browsers give `body` a margin of 8px by themselves. 0px shows that the style sheet has
  // arrived, although it was lost once on this try.
  await expect(page.locator('body')).toHaveCSS('margin', '0px');
});

test("a page that can't be fetched says so, to search engines too", async ({ page }) => {
  await page.route(/LoginPage.*\.js/, (route) => route.abort());
  await page.goto('/login/');
  await expect(page.getByRole('heading', { name: 'Something went wrong' })).toBeVisible();
  // The document itself has been delivered by then, so the failure is told to crawlers in a meta
  // tag.
  await expect(page.locator('meta[name="render:status_code"]')).toHaveAttribute('content', '500');
});

test('unknown addresses tell so, to people and to search engines', async ({ page }) => {
  await page.goto('/nowhere/');
  await expect(page.getByRole('heading', { name: '404 Page not found' })).toBeVisible();
  await expect(page.locator('meta[name="render:status_code"]')).toHaveAttribute('content', '404');
  await page.goto('/s/paris/');
  await expect(page.locator('meta[name="robots"]')).toHaveAttribute('content', 'noindex, nofollow');
  await expect(page.locator('link[rel="alternate"]')).toHaveCount(6);
});
