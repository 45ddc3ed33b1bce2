import { startTransition, useCallback, useState } from 'react';

export interface InViewOptions {
  /** Widens (or with minus signs narrows) the area that counts: "150px 0px" reaches 150 pixels above and below the window. */
  rootMargin?: string;
  /** The share of the element that has to be in the area. One visible pixel is enough by default. */
  threshold?: number;
  /** Once in view, the element counts as in view for good and is no longer watched. */
  triggerOnce?: boolean;
  /** What counts until the browser has looked. */
  assumed?: boolean;
}

/** Watches whether an element is in the visible area. Give the returned reference to the element. */
export function useInView({ rootMargin, threshold, triggerOnce = false, assumed = false }: InViewOptions = {}) {
  const [isInView, setIsInView] = useState(assumed);
  const watch = useCallback(
    (element: Element | null) => {
      if (!element) return undefined;
      const observer = new IntersectionObserver(
        (entries) => {
          const isIn = entries.at(-1)!.isIntersecting;
          // What comes into view is drawn in between, while the guest goes on scrolling.
          startTransition(() => setIsInView((was) => (triggerOnce && was) || isIn));
          if (triggerOnce && isIn) observer.disconnect();
        },
        { rootMargin, threshold },
      );
      observer.observe(element);
      return () => observer.disconnect();
    },
    [rootMargin, threshold, triggerOnce],
  );
  return [watch, isInView] as const;
}
