import { useResized } from 'core/browser/use-resized';

/** Whether the window has room for the host's card beside the text. The style sheets change at the same width. */
export const useCardLayout = () => useResized(() => window.innerWidth > 1050);
