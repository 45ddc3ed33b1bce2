import { useSyncExternalStore } from 'react';
import { resize$ } from 'core/streams/resize';

/** At once, together with the style sheets; and again later, as a phone that is turned may know its size only then. */
function follow(listener: () => void) {
  window.addEventListener('resize', listener);
  const later = resize$().subscribe(listener);
  return () => {
    window.removeEventListener('resize', listener);
    later.unsubscribe();
  };
}

/** Something that hangs on the window's size. The view is drawn again only when a resize changes the answer. */
export const useResized = <Value extends string | number | boolean>(read: () => Value) => useSyncExternalStore(follow, read);
