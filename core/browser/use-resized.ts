import { useState, useSyncExternalStore } from 'react';
import type { Subscription } from 'rxjs';
import { resize$ } from 'core/streams/resize';

/** Grows whenever the window may have another size; before any view is told. */
let changes = 0;
const count = () => void changes++;
let laterChanges: Subscription | undefined;

/** At once, together with the style sheets; and again later, as a phone that is turned may know its size only then. */
function follow(listener: () => void) {
  if (!laterChanges) {
    window.addEventListener('resize', count, { capture: true });
    laterChanges = resize$().subscribe(count);
  }
  window.addEventListener('resize', listener);
  const later = resize$().subscribe(listener);
  return () => {
    window.removeEventListener('resize', listener);
    later.unsubscribe();
  };
}

/** Reading the window's size makes the browser lay the whole page out at once, so that one read serves until it changes. */
function readOnce<Value>(read: () => Value) {
  let known: { at: number; value: Value } | undefined;
  return () => {
    if (known?.at !== changes) known = { at: changes, value: read() };
    return known.value;
  };
}

/**
 * Something that hangs on the window's size alone. The view is drawn again only when a resize changes the answer. The
 * question of the first drawing stays.
 */
export function useResized<Value extends string | number | boolean>(read: () => Value) {
  const [snapshot] = useState(() => readOnce(read));
  return useSyncExternalStore(follow, snapshot);
}
