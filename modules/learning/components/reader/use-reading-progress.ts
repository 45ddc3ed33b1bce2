import { useEffect, useState, type RefObject } from 'react';

const STEP = 2.5;
/** The end of the page is no text any more. */
const END = 144;

/** How much of a text has been on screen, from 0 to 100 in steps of 2.5. It only grows. */
export function useReadingProgress(text: RefObject<HTMLElement | null>, isWatched: boolean) {
  const [progress, setProgress] = useState(0);
  useEffect(() => {
    if (!isWatched) return undefined;
    const measure = () => {
      const { top, height } = text.current!.getBoundingClientRect();
      const beyondFirstScreen = height - END - window.innerHeight;
      const share = beyondFirstScreen > 0 ? -top / beyondFirstScreen : 1;
      const reached = Math.floor((Math.min(Math.max(share, 0), 1) * 100) / STEP) * STEP;
      setProgress((before) => Math.max(before, reached));
    };
    measure();
    window.addEventListener('scroll', measure, { passive: true });
    window.addEventListener('resize', measure);
    return () => {
      window.removeEventListener('scroll', measure);
      window.removeEventListener('resize', measure);
    };
  }, [text, isWatched]);
  return progress;
}
