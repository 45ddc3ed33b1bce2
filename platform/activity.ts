/*
 * Turns events of the window and the document into one stream of activity. Each subscription has
 * its own timer and listeners, which last until it is unsubscribed.
 */
import { Observable } from 'rxjs';

export type Activity = 'blur' | 'idle' | 'focus' | 'wakeup';

const SIGNS_OF_LIFE = ['pointerdown', 'pointermove', 'keydown', 'wheel', 'touchstart'] as const;

/** Tells when the page loses or regains the focus, and when its user falls idle and comes back. */
export const watchActivity = (idleAfter = 30_000) =>
  new Observable<Activity>((subscriber) => {
    let idle = false;
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      // One timer at a time: with the default of 30 seconds, a key pressed at second 29 moves
      // "idle" to second 59.
      clearTimeout(timer);
      timer = setTimeout(() => {
        idle = true;
        subscriber.next('idle');
      }, idleAfter);
    };
    const live = () => {
      // Only the first sign after "idle" is a wakeup; later ones just restart the timer.
      if (idle) subscriber.next('wakeup');
      idle = false;
      wait();
    };
    const focus = () => subscriber.next('focus');
    const blur = () => subscriber.next('blur');
    // Hiding a tab can also blur the window, so the same value may come twice in a row.
    const visibility = () => (document.hidden ? blur() : focus());

    // Starts the count at once, so that a user who never touches the page falls idle too.
    wait();
    for (const sign of SIGNS_OF_LIFE) window.addEventListener(sign, live, { passive: true });
    window.addEventListener('focus', focus);
    window.addEventListener('blur', blur);
    document.addEventListener('visibilitychange', visibility);
    return () => {
      clearTimeout(timer);
      for (const sign of SIGNS_OF_LIFE) window.removeEventListener(sign, live);
      window.removeEventListener('focus', focus);
      window.removeEventListener('blur', blur);
      document.removeEventListener('visibilitychange', visibility);
    };
  });
