import { useCallback } from 'react';
import { filter, Subject } from 'rxjs';
import { focusOn } from 'core/browser/focus-heading';
import { smoothly } from 'core/browser/prefers-reduced-motion';

/** Asks the reviews of an experience, or those of a host, to scroll into view. */
export type ReviewScrollMessage = 'reviews' | 'SCROLL_REVIEWS_HOST';
export const reviewScrollBus = new Subject<ReviewScrollMessage>();

/** What readers do to go elsewhere by themselves. */
export const OWN_MOVES = ['wheel', 'touchmove', 'keydown', 'pointerdown', 'popstate'];

/** The reviews that were asked for before they were there. Whoever has gone on by then isn't called back. */
let awaited: ReviewScrollMessage | undefined;
reviewScrollBus.subscribe((message) => void (awaited = message));
for (const move of OWN_MOVES) window.addEventListener(move, () => void (awaited = undefined), { capture: true, passive: true });

/** The element with this reference scrolls into view when it is asked to, or comes later, and the keyboard goes on there. */
export function useReviewScroll(message: ReviewScrollMessage) {
  return useCallback(
    (section: HTMLElement | null) => {
      if (!section) return;
      const answer = () => {
        awaited = undefined;
        section.scrollIntoView({ behavior: smoothly(), block: 'start', inline: 'nearest' });
        focusOn(section.querySelector<HTMLElement>('h2, h3') ?? section);
      };
      if (awaited === message) answer();
      const calls = reviewScrollBus.pipe(filter((called) => called === message)).subscribe(answer);
      return () => calls.unsubscribe();
    },
    [message],
  );
}
