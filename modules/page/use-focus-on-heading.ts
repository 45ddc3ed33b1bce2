import { useEffect, type RefObject } from 'react';
import { useLocation } from 'core/navigation/router';

/** The first page has the focus where the browser puts it. */
let isFirst = true;

/**
 * With a page goes the focus that was in it. The heading of the next one takes it as soon as it is there, which is read aloud,
 * and from which the keyboard goes on; unless a field of the page has taken it, or it stayed on what both pages have.
 */
export function useFocusOnHeading(main: RefObject<HTMLElement | null>) {
  const { pathname } = useLocation();
  useEffect(() => {
    if (!main.current || isFirst) {
      isFirst = false;
      return;
    }
    const changes = new MutationObserver(() => look());
    const look = () => {
      const isLost = document.activeElement === document.body;
      const heading = isLost && main.current?.querySelector('h1');
      if (heading) {
        heading.tabIndex = -1;
        heading.focus({ preventScroll: true });
      }
      if (heading || !isLost) changes.disconnect();
    };
    changes.observe(main.current, { childList: true, subtree: true });
    look();
    return () => changes.disconnect();
  }, [main, pathname]);
}
