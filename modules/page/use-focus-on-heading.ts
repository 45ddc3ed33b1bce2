import { useEffect, type RefObject } from 'react';
import { focusHeading, isFocusLost } from 'core/browser/focus-heading';
import { useLocation } from 'core/navigation/router';

/** The first page has the focus where the browser puts it. */
let isFirst = true;

/** The heading takes the focus as soon as it is there, unless something else has taken it by then. */
export function awaitHeading(main: Element) {
  const changes = new MutationObserver(() => look());
  const look = () => {
    if (!isFocusLost() || focusHeading(main)) changes.disconnect();
  };
  changes.observe(main, { childList: true, subtree: true });
  look();
  return () => changes.disconnect();
}

/**
 * With a page goes the focus that was in it. The heading of the next one takes it as soon as it is there, which is read aloud,
 * and from which the keyboard goes on; unless a field of the page has taken it, or it stayed on what both pages have.
 */
export function useFocusOnHeading(main: RefObject<HTMLElement | null>) {
  const { pathname } = useLocation();
  useEffect(() => {
    const isNew = !isFirst;
    isFirst = false;
    return main.current && isNew ? awaitHeading(main.current) : undefined;
  }, [main, pathname]);
}
