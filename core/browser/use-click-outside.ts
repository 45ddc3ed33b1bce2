import { useEffect, useEffectEvent, type RefObject } from 'react';

/** Answers every click outside an element, for as long as the element is on the page. */
export function useClickOutside(element: RefObject<Element | null>, onClickOutside: (event: MouseEvent) => void) {
  const answer = useEffectEvent(onClickOutside);
  useEffect(() => {
    let beganInside = false;
    let isOutside = false;
    const isInside = (event: Event) => !!element.current && event.composedPath().includes(element.current);
    /** Marking a text may end outside of the element that it began in. */
    const begin = (event: Event) => {
      beganInside = isInside(event);
    };
    /** Judged before any view answers: the click may be the one that opens the element, or removes its own target. */
    const judge = (event: Event) => {
      isOutside = !!element.current && !beganInside && !isInside(event);
      beganInside = false;
    };
    const finish = (event: MouseEvent) => {
      if (isOutside) answer(event);
    };
    document.addEventListener('pointerdown', begin, true);
    document.addEventListener('click', judge, true);
    document.addEventListener('click', finish);
    return () => {
      document.removeEventListener('pointerdown', begin, true);
      document.removeEventListener('click', judge, true);
      document.removeEventListener('click', finish);
    };
  }, [element]);
}
