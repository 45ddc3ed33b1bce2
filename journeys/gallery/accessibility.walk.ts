/*
 * Runs the accessibility check over the whole gallery, then over single layers, each opened by
 * pressing buttons on a gallery reduced to one component.
 */
import { accessibilityFaults } from '../accessibility-faults';
import { expect, test } from '../walk';

test('every component of the gallery can be read, named and reached', async ({ page }) => {
  test.slow();
  await page.goto('/gallery/');
  await expect(page.getByRole('heading', { name: 'Gallery' })).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
});

// A row holds the component, then the buttons in the order of pressing: "Change the day" and "Ask
// Noor" are both pressed before the one check.
for (const [title, ...presses] of [
  ['Modal', 'Good to know'],
  ['Modal', 'Ask the host', 'Any time'],
  ['Modal', 'Change the day', 'Ask Noor'],
  ['BottomSheet', 'Another host'],
  ['Popover', 'Travellers of this booking'],
  ['Date and people', 'When?'],
  ['Date and people', 'Who comes along?'],
  ['Date and people', 'Book Noor'],
] as const) {
  test(`so can the layer behind "${presses.join('", "')}"`, async ({ page }) => {
    await page.goto(`/gallery/?only=${title}`);
    for (const name of presses) await page.getByRole('button', { name }).click();
    // The layer is judged at rest; without animations the list is empty and this passes at once.
    await page.waitForFunction(() => document.getAnimations().every(({ playState }) => playState === 'finished'));
    expect(await accessibilityFaults(page)).toEqual([]);
  });
}
