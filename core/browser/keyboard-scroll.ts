import { smoothly } from './wants-stillness';

const scrolls = (element: Element) => {
  const { overflowY } = getComputedStyle(element);
  return element.scrollHeight > element.clientHeight && overflowY !== 'visible' && overflowY !== 'hidden';
};

/** The nearest element around (or at) the given one that can scroll, else the window. */
export function getScrollParent(element: Element | null | undefined): Element | Window | undefined {
  if (!element) return undefined;
  for (let at: Element | null = element; at; at = at.parentElement) if (scrolls(at)) return at;
  return window;
}

/** Keeps the focused field above the phone's keyboard when that opens. Returns what stops it. */
export function keyboardScroll() {
  const MARGIN = 30;
  const reveal = () => {
    const field = document.activeElement;
    if (!field) return;
    const offset = parseInt(field.getAttribute('data-scrolloffset') ?? '0', 10) || 0;
    const hidden = field.getBoundingClientRect().bottom - window.innerHeight + offset;
    if (hidden >= 0) getScrollParent(field)?.scrollBy({ top: hidden + MARGIN, behavior: smoothly() });
  };
  window.addEventListener('keyboardDidShow', reveal);
  return () => window.removeEventListener('keyboardDidShow', reveal);
}
