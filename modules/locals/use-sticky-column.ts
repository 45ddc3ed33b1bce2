import { useEffect, useRef } from 'react';

/** Where a column rests under the navbar. */
const TOP = 80;

/**
 * Keeps a column in sight that may be higher than the window: it goes along until its end is reached, and until its
 * beginning on the way back. Its style sheet makes it sticky.
 */
export function useStickyColumn<Column extends HTMLElement>() {
  const column = useRef<Column>(null);
  useEffect(() => {
    let top = TOP;
    let last = window.scrollY;
    const place = () => {
      const lowest = Math.min(TOP, window.innerHeight - column.current!.offsetHeight);
      top = Math.min(TOP, Math.max(lowest, top + last - window.scrollY));
      last = window.scrollY;
      column.current!.style.top = `${top}px`;
    };
    place();
    window.addEventListener('scroll', place, { passive: true });
    window.addEventListener('resize', place);
    return () => {
      window.removeEventListener('scroll', place);
      window.removeEventListener('resize', place);
    };
  }, []);
  return column;
}
