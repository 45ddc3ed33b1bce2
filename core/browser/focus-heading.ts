/** Also with what is hidden while something else is on its way. */
export function isFocusLost() {
  const { activeElement, body } = document;
  return !activeElement || activeElement === body || !activeElement.getClientRects().length;
}

/** Gives the focus to what can't be reached by Tab, without scrolling there. Tells whether it is there. */
export function focusOn(element: HTMLElement | null | undefined) {
  if (!element) return false;
  element.tabIndex = -1;
  element.focus({ preventScroll: true });
  return true;
}

/**
 * Takes the keyboard, and what is read aloud, to the beginning of the page: its heading, or the one above that where the page
 * begins with something else, which filters beside it are not. Tells whether the heading is there yet.
 */
export function focusHeading(page: ParentNode | null = document.querySelector('main')) {
  return focusOn(page?.querySelector('h1') && page.querySelector<HTMLElement>('h1, h2:not(aside *, nav *)'));
}

/** All that stand before an element, within its dialog. */
const headingsBefore = (element: Element) =>
  [...(element.closest('dialog') ?? document).querySelectorAll<HTMLElement>('h1, h2, h3')].filter(
    (heading) => heading.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING,
  );

/** What an element stands under. The headings of cards beside it say nothing of it. */
export const headingAbove = (element: Element) =>
  headingsBefore(element).findLast((heading) => heading.closest('li')?.contains(element) ?? true);

/** Keeps the keyboard's place when what has the focus is about to go: at the end of a list, the last card has it. */
export const focusHeadingBefore = (element: Element) =>
  focusOn(headingsBefore(element).findLast((heading) => !heading.closest('aside, nav')));
