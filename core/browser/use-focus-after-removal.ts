import { useEffect, useRef } from 'react';
import { focusHeading } from './focus-heading';

/** What somebody removes from a list takes the focus with it. It goes on from the page's heading. */
export function useFocusAfterRemoval(count: number) {
  const last = useRef(count);
  useEffect(() => {
    if (count < last.current && document.activeElement === document.body) focusHeading();
    last.current = count;
  }, [count]);
}
