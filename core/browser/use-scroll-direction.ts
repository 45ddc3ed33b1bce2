import { useEffect, useState } from 'react';
import { fromEvent, map, share, throttleTime, asyncScheduler, type Observable } from 'rxjs';

type ScrollDirection = 'UP' | 'DOWN';

export interface Scroll {
  /** How far the page is scrolled, in pixels. */
  y: number;
  scrollDirection: ScrollDirection;
  previousScrollDirection: ScrollDirection;
}

/** Where the page was seen last, and which way it had gone. */
let seen: Pick<Scroll, 'y' | 'scrollDirection'> = { y: window.scrollY, scrollDirection: 'DOWN' };

function readScroll(): Scroll {
  const y = window.scrollY;
  return {
    y,
    scrollDirection: y > seen.y && y > 0 ? 'DOWN' : 'UP',
    previousScrollDirection: seen.scrollDirection,
  };
}

/** One reading for all views: a second one of the same scroll would find the page where it was seen last, and say "UP". */
const scroll$: Observable<Scroll> = fromEvent(window, 'scroll', { passive: true }).pipe(
  throttleTime(300, asyncScheduler, { leading: true, trailing: true }),
  map(() => {
    const scroll = readScroll();
    seen = scroll;
    return scroll;
  }),
  share(),
);

/** Where the page is scrolled to, and which way it went. */
export function useScrollDirection() {
  const [scroll, setScroll] = useState(readScroll);
  useEffect(() => {
    const subscription = scroll$.subscribe(setScroll);
    return () => subscription.unsubscribe();
  }, []);
  return scroll;
}
