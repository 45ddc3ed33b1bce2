import { useSyncExternalStore } from 'react';

const isVisible = () => document.visibilityState === 'visible';

function watch(tell: () => void) {
  document.addEventListener('visibilitychange', tell);
  return () => document.removeEventListener('visibilitychange', tell);
}

/** Whether somebody can see the page: not in a tab behind others, nor on a phone that sleeps. */
export const useIsVisible = () => useSyncExternalStore(watch, isVisible);
