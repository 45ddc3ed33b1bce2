import { useEffect, useRef } from 'react';
import { filter, Subject } from 'rxjs';
import { focusOn } from 'core/browser/focus-heading';
import { smoothly } from 'core/browser/prefers-reduced-motion';

/** Asks the reviews of an experience, or those of a host, to scroll into view. */
export type ReviewScrollMessage = 'reviews' | 'SCROLL_REVIEWS_HOST';
export const reviewScrollBus = new Subject<ReviewScrollMessage>();

/** The element with this reference scrolls into view when it is asked to, and the keyboard goes on there. */
export function useReviewScroll<Target extends HTMLElement>(message: ReviewScrollMessage) {
  const target = useRef<Target>(null);
  useEffect(() => {
    const calls = reviewScrollBus.pipe(filter((called) => called === message));
    const subscription = calls.subscribe(() => {
      const section = target.current;
      if (!section) return;
      section.scrollIntoView({ behavior: smoothly(), block: 'start', inline: 'nearest' });
      focusOn(section.querySelector<HTMLElement>('h2, h3') ?? section);
    });
    return () => subscription.unsubscribe();
  }, [message]);
  return target;
}
