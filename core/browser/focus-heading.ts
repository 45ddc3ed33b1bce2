/**
 * Takes the keyboard, and what is read aloud, to the beginning of the page: its heading, or the one above that where the page
 * begins with something else. Tells whether the heading is there yet.
 */
export function focusHeading(page: ParentNode | null = document.querySelector('main')) {
  const heading = page?.querySelector('h1') && page.querySelector<HTMLElement>('h1, h2');
  return focusOn(heading);
}

function focusOn(heading: HTMLElement | null | undefined) {
  if (!heading) return false;
  heading.tabIndex = -1;
  heading.focus({ preventScroll: true });
  return true;
}

/** What an element stands under, within its dialog. The headings of cards beside it say nothing of it. */
export function headingAbove(element: Element) {
  const headings = (element.closest('dialog') ?? document).querySelectorAll<HTMLElement>('h1, h2, h3');
  return [...headings].findLast((heading) => {
    const isBefore = heading.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING;
    return isBefore && (heading.closest('li')?.contains(element) ?? true);
  });
}

/** Keeps the keyboard's place on the page when what has the focus is about to go. */
export const focusHeadingAbove = (element: Element) => focusOn(headingAbove(element)) || focusHeading();
