import { useResized } from './use-resized';

/** Whether the window is narrower than a width. */
export const useIsMobile = (breakpoint = 768) => useResized(() => window.innerWidth < breakpoint);
