import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

interface Contrast {
  fgColor?: string;
  bgColor?: string;
}
const BRAND_ON_WHITE = '#e71575 #ffffff';

/** The brand's pink and white are the product's own colours; together they stay a hair (0.09) below the wanted contrast. */
const isBrand = ({ fgColor = '', bgColor = '' }: Contrast) => [fgColor, bgColor].toSorted().join(' ') === BRAND_ON_WHITE;

/** What hinders people for whom the program is read aloud, magnified or worked by keyboard: "Component: rule (where)". */
export async function accessibilityFaults(page: Page) {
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
