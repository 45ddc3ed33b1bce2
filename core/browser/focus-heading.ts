/**
 * Takes the keyboard, and what is read aloud, to the beginning of the page: its heading, or the one above that where the page
 * begins with something else. Tells whether the heading is there yet.
 */
export function focusHeading(page: ParentNode | null = document.querySelector('main')) {
  const heading = page?.querySelector('h1') && page.querySelector<HTMLElement>('h1, h2');
  if (!heading) return false;
  heading.tabIndex = -1;
  heading.focus({ preventScroll: true });
  return true;
}
