import { useResized } from './use-resized';

/** The inner width and height of the window in pixels. */
export const useWindowSize = () => ({
  width: useResized(() => window.innerWidth),
  height: useResized(() => window.innerHeight),
});
