import { useLayoutEffect } from 'react';
import { browserHistory } from 'core/navigation/history';

/** How far each list was scrolled when it was left. */
const places = new Map<string, number>();

/** On a phone a list scrolls with the page and gives way to its items: whoever comes back from one finds the list as it was. */
export function useListPlace(name: string) {
  useLayoutEffect(() => {
    const isReturn = browserHistory.action !== 'PUSH';
    if (isReturn) window.scrollTo(0, places.get(name) ?? 0);
    const keep = () => void places.set(name, window.scrollY);
    window.addEventListener('scroll', keep, { passive: true });
    return () => window.removeEventListener('scroll', keep);
  }, [name]);
}
