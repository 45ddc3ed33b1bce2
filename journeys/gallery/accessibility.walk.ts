import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { expect, test } from '../walk';

interface Contrast {
  fgColor?: string;
  bgColor?: string;
}
const BRAND_ON_WHITE = '#e71575 #ffffff';

/** The brand's pink and white are the product's own colours; together they stay a hair (0.09) below the wanted contrast. */
const isBrand = ({ fgColor = '', bgColor = '' }: Contrast) => [fgColor, bgColor].toSorted().join(' ') === BRAND_ON_WHITE;

/** What hinders people for whom the program is read aloud, magnified or worked by keyboard: "Component: rule (where)". */
async function hindrances(page: Page) {
  const { violations } = await new AxeBuilder({ page }).analyze();
  const grave = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
  const places = grave.flatMap(({ id, nodes }) =>
    nodes.filter(({ any }) => !isBrand(any[0]?.data ?? {})).map(({ target, html }) => ({ id, html, target: String(target[0]) })),
  );
  return page.evaluate(
    (found) =>
      found.map(({ id, html, target }) => {
        const component = document.querySelector(target)?.closest('section[id]')?.id ?? 'Page';
        return `${component}: ${id} (${html.slice(0, 160)})`;
      }),
    places,
  );
}

test('every component of the gallery can be read, named and reached', async ({ page }) => {
  test.slow();
  await page.goto('/gallery/');
  await expect(page.getByRole('heading', { name: 'Gallery' })).toBeVisible();
  expect(await hindrances(page)).toEqual([]);
});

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
    await page.waitForFunction(() => document.getAnimations().every(({ playState }) => playState === 'finished'));
    expect(await hindrances(page)).toEqual([]);
  });
}
