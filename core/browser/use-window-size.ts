import { useSyncExternalStore } from 'react';

const follow = (listener: () => void) => {
  window.addEventListener('resize', listener);
  return () => window.removeEventListener('resize', listener);
};

/** The inner width and height of the window in pixels. */
export const useWindowSize = () => ({
  width: useSyncExternalStore(follow, () => window.innerWidth),
  height: useSyncExternalStore(follow, () => window.innerHeight),
});
