import { smoothly } from './prefers-reduced-motion';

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

/** A length that the browser has worked out; most are "auto" until somebody needs room. */
const pixels = (length: string) => parseFloat(length) || 0;

/** Keeps the focused field above the phone's keyboard, and the bars that stand on it, when that opens. Returns what stops it. */
export function keyboardScroll() {
  const MARGIN = 30;
  const reveal = () => {
    const field = document.activeElement;
    if (!field) return;
    const offset = parseInt(field.getAttribute('data-scrolloffset') ?? '0', 10) || 0;
    const { top, bottom } = field.getBoundingClientRect();
    const { scrollPaddingTop, scrollPaddingBottom } = getComputedStyle(document.documentElement);
    const bars = pixels(scrollPaddingBottom) + pixels(getComputedStyle(field).scrollMarginBottom);
    const hidden = bottom - window.innerHeight + offset + bars;
    // Of a field that is higher than what is left of the window, the beginning stays.
    const room = top - pixels(scrollPaddingTop);
    if (hidden >= 0 && room > 0) {
      getScrollParent(field)?.scrollBy({ top: Math.min(hidden + MARGIN, room), behavior: smoothly() });
    }
  };
  window.addEventListener('keyboardDidShow', reveal);
  return () => window.removeEventListener('keyboardDidShow', reveal);
}
