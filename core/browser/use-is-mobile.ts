import { useEffect, useState } from 'react';
import { distinctUntilChanged, map } from 'rxjs';
import { resize$ } from 'core/streams/resize';

/** Whether the window is narrower than a width. */
export function useIsMobile(breakpoint = 768) {
  const [width, setWidth] = useState(() => window.innerWidth);
  useEffect(() => {
    const widths = resize$().pipe(
      map(() => window.innerWidth),
      distinctUntilChanged(),
    );
    const subscription = widths.subscribe(setWidth);
    return () => subscription.unsubscribe();
  }, []);
  return width < breakpoint;
}
