/*
 * Opens modals, sheets and popovers over a scrolled page and checks what they do to it and to each
 * other. The visit helper prepares a long page with a fixed bar and returns the opening button,
 * whose place and focus later show whether the page was held and given back. The tests cover a
 * single layer, stacked layers closed in either order, a popover within a dialog, and long texts
 * on a narrow screen.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../walk';

// With scroll bars that take room, as most mice have them.
test.use({
  launchOptions: [
    async ({ launchOptions }, provide) => provide({ ...launchOptions, ignoreDefaultArgs: ['--hide-scrollbars'] }),
    { scope: 'worker' },
  ],
});

/** Opens the gallery at one component, on a page that is long enough to be scrolled, under a bar that stays. */
async function visit(page: Page, title: string, opener: string) {
  await page.goto(`/gallery/?only=${title}`);
  // The padding gives the page something to scroll. The bar hangs on the right edge, so it would
  // shift if the scroll bar's room were given up under a layer.
  await page.addStyleTag({ content: '#reactContainer { padding: 800px 0 } nav { position: fixed; top: 0; right: 0 }' });
  // An open layer hides the page from the accessibility tree; without includeHidden the button
  // could not be measured then.
  const button = page.getByRole('button', { name: opener, includeHidden: true });
  await button.waitFor();
  // Scrolling waits for the fonts, since text that changes its size afterwards would move the
  // button.
  await page.evaluate(() => document.fonts.ready.then(() => window.scrollTo(0, 700)));
  return button;
}

/**
 * Measured from the top of the window, not of the page, so any scrolling changes it.
 */
const placeOf = async (element: Locator) => (await element.boundingBox())!.y;
const endOfBar = (page: Page) => page.evaluate(() => document.querySelector('nav')!.getBoundingClientRect().right);
const pageHeading = (page: Page) => page.getByRole('heading', { name: 'Gallery' });

for (const [title, opener] of [
  ['Modal', 'Good to know'],
  ['Modal', 'All questions'],
  ['BottomSheet', 'Another host'],
] as const) {
  test(`under "${opener}" the page keeps its place and can't be reached`, async ({ page }) => {
    const button = await visit(page, title, opener);
    const place = await placeOf(button);
    const end = await endOfBar(page);
    // Proves that the scroll bar takes room here; otherwise the comparison further down would hold
    // without meaning anything.
    expect(end).toBeLessThan(1280);
    await button.focus();
    await page.keyboard.press('Enter');
    const dialog = page.getByRole('dialog', { name: /\w/ });
    await expect(dialog).toBeFocused();
    expect(await endOfBar(page)).toBe(end);
    // A search by role passes over what is hidden from the accessibility tree, so the heading
    // counts as gone while it can still be seen.
    await expect(pageHeading(page)).toHaveCount(0); // for screen readers

    // Layers stand outside the page's container. Six presses of Tab go round the dialog's
    // controls, and none may land on something in the page behind.
    for (let presses = 0; presses < 6; presses++) {
      await page.keyboard.press('Tab');
      expect(await page.evaluate(() => document.activeElement!.closest('#reactContainer'))).toBeNull();
    }
    await page.mouse.wheel(0, 500);
    await page.setViewportSize({ width: 1280, height: 740 }); // an address bar appears
    // The whole dialog has to fit into the changed window, not just a part of it.
    await expect(dialog).toBeInViewport({ ratio: 1 });
    expect(await placeOf(button)).toBe(place);

    await page.keyboard.press('Escape');
    await expect(dialog).toBeHidden();
    await expect(button).toBeFocused();
    await expect(pageHeading(page)).toHaveCount(1);
    expect(await placeOf(button)).toBe(place);
  });
}

test('Escape and presses outside close the top layer only', async ({ page }) => {
  await (await visit(page, 'Modal', 'Change the day')).click();
  // The sheet must still be found while the modal above hides it from the accessibility tree.
  const sheet = page.getByRole('dialog', { name: 'Another day?', includeHidden: true });
  const modal = page.getByRole('dialog', { name: 'Noor has your question' });
  const ask = page.getByRole('button', { name: 'Ask Noor' });
  await ask.click();
  // One press takes away one layer, and the focus goes back to the button in the sheet that opened
  // the modal.
  await page.keyboard.press('Escape');
  await expect(modal).toBeHidden();
  await expect(sheet).toBeVisible();
  await expect(ask).toBeFocused();

  await ask.click();
  // A press on the modal's own text is the counterpart: it must close nothing.
  await modal.getByText('You usually hear').click();
  await expect(modal).toBeVisible();
  // This corner lies outside both layers, so the same press first closes the modal and, repeated,
  // the sheet.
  await page.mouse.click(5, 5);
  await expect(modal).toBeHidden();
  await expect(sheet).toBeVisible();
  await page.mouse.click(5, 5);
  await expect(sheet).toBeHidden();
});

test('the page is held until the last layer goes, in whichever order they go', async ({ page }) => {
  const button = await visit(page, 'Modal', 'Change the day');
  const place = await placeOf(button);
  await button.click();
  await page.getByRole('button', { name: 'Ask Noor' }).click();
  // The lower layer goes first here. The modal that remains must keep holding the page, which a
  // release by the first layer to close would break.
  await page.getByRole('button', { name: 'Put the sheet away' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await page.mouse.wheel(0, 500);
  await expect(pageHeading(page)).toHaveCount(0);
  await page.getByRole('button', { name: 'close' }).click();
  await expect(pageHeading(page)).toHaveCount(1);
  // The modal was opened from the sheet, which is gone, so the focus has to return further back,
  // to the button in the page.
  await expect(button).toBeFocused();
  expect(await placeOf(button)).toBe(place);
});

test('a popover closes before the dialog around it, and by its own button', async ({ page }) => {
  await (await visit(page, 'Modal', 'Ask the host')).click();
  const modal = page.getByRole('dialog', { name: 'Ask Noor' });
  const popover = page.getByTestId('exampleTimes');
  const button = modal.getByRole('button', { name: 'Any time' });
  // The keys serve as messages of the checks below, so a failure names the way of closing that did
  // not work.
  const ways = {
    Escape: () => page.keyboard.press('Escape'),
    'its button': () => button.click(),
    'the dialog around it': () => modal.getByText('When would you like to go?').click(),
    'the shade': () => page.mouse.click(5, 5),
    'a choice': () => popover.getByRole('button', { name: 'At sunset' }).click(),
  };
  for (const [way, close] of Object.entries(ways)) {
    await button.click();
    await expect(popover, way).toHaveCount(1);
    await close();
    await expect(popover, way).toHaveCount(0);
    await expect(modal, way).toBeVisible();
  }
  await expect(button).toBeFocused();

  // Marking a text may end outside
  await modal.getByText('When would you like to go?').hover();
  // The button goes down inside the dialog and comes up outside, which must not count as a press
  // outside.
  await page.mouse.down();
  await page.mouse.move(5, 5);
  await page.mouse.up();
  await expect(modal).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(modal).toBeHidden();
});

test('a long title and two long buttons stay inside a dialog on a phone', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await (await visit(page, 'Modal', 'Verfügbarkeit')).click();
  const dialog = page.getByRole('dialog');
  const text = (await dialog.getByText('Your host writes').boundingBox())!;
  const title = (await dialog.getByRole('heading').boundingBox())!;
  // However many lines the title takes, its lower edge must stay above the text.
  expect(title.y + title.height).toBeLessThan(text.y);
  const buttons = await dialog.getByRole('button', { name: /zurück|speichern/ }).all();
  expect(buttons).toHaveLength(2);
  for (const button of buttons) {
    const { height, x, width } = (await button.boundingBox())!;
    // The window is 360 wide and 16 are kept free on either side, so a button must end before 344.
    expect([Math.round(height), x > 16, x + width < 344]).toEqual([48, true, true]); // their texts take one line
  }
});
