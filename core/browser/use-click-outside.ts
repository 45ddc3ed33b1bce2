import { useEffect, useEffectEvent, type RefObject } from 'react';

/** Answers every click outside an element, for as long as the element is on the page. */
export function useClickOutside(element: RefObject<Element | null>, onClickOutside: (event: MouseEvent) => void) {
  const answer = useEffectEvent(onClickOutside);
  useEffect(() => {
    let beganInside = false;
    let answering: ReturnType<typeof setTimeout>;
    const isInside = (event: Event) => !!element.current && event.composedPath().includes(element.current);
    /** Marking a text may end outside of the element that it began in. */
    const begin = (event: Event) => {
      beganInside = isInside(event);
    };
    /**
     * Judged before any view answers, as the click may be the one that opens the element or removes its own target;
     * answered after them, as a dialog keeps its clicks to itself.
     */
    const judge = (event: MouseEvent) => {
      if (element.current && !beganInside && !isInside(event)) answering = setTimeout(() => answer(event));
      beganInside = false;
    };
    window.addEventListener('pointerdown', begin, true);
    window.addEventListener('click', judge, true);
    return () => {
      window.removeEventListener('pointerdown', begin, true);
      window.removeEventListener('click', judge, true);
      clearTimeout(answering);
    };
  }, [element]);
}
