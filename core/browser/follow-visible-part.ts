/**
 * Keeps an element in the part of a phone's screen that the keyboard leaves: its style sheet reads `--visible-top` and
 * `--visible-height`. Returns what stops it.
 */
export function followVisiblePart(element: HTMLElement) {
  const view = window.visualViewport;
  if (!view) return undefined;
  const fit = () => {
    const isZoomed = view.scale > 1.01; // then the reader chooses what to see
    element.style.setProperty('--visible-top', isZoomed ? '' : `${view.offsetTop}px`);
    element.style.setProperty('--visible-height', isZoomed ? '' : `${view.height}px`);
  };
  const listening = new AbortController();
  for (const change of ['resize', 'scroll']) view.addEventListener(change, fit, { signal: listening.signal });
  fit();
  return () => listening.abort();
}
