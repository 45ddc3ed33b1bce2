import { useSyncExternalStore } from 'react';
import { resize$ } from 'core/streams/resize';

const follow = (listener: () => void) => {
  const subscription = resize$().subscribe(listener);
  return () => subscription.unsubscribe();
};

/** Something that hangs on the window's size. The view is drawn again only when a resize changes the answer. */
export const useResized = <Value extends string | number | boolean>(read: () => Value) => useSyncExternalStore(follow, read);
