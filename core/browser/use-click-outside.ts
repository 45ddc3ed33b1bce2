import { useEffect, useEffectEvent, type RefObject } from 'react';

/** The elements that the pointer last went down on. */
let pressed: EventTarget[] = [];
window.addEventListener('pointerdown', (event) => void (pressed = event.composedPath()), true);

/** Whether a click lies outside an element and didn't begin inside, as it does when a text is marked beyond the edge. */
export function isClickOutside(event: UIEvent, element: Element) {
  const began = event.detail ? pressed : []; // a key's click has no pointer
  return ![...began, ...event.composedPath()].includes(element);
}

/** Answers every click outside an element, for as long as the element is on the page. */
export function useClickOutside(
  element: RefObject<Element | null>,
  onClickOutside: (event: MouseEvent) => void,
  isOutside = isClickOutside,
) {
  const answer = useEffectEvent(onClickOutside);
  const judge = useEffectEvent(isOutside);
  useEffect(() => {
    let answering: ReturnType<typeof setTimeout>;
    /**
     * Judged before any view answers, as the click may be the one that opens the element or removes its own target;
     * answered after them, as a dialog keeps its clicks to itself and the element's own button closes it without our help.
     */
    const onClick = (event: MouseEvent) => {
      if (element.current && judge(event, element.current)) answering = setTimeout(() => answer(event));
    };
    window.addEventListener('click', onClick, true);
    return () => {
      window.removeEventListener('click', onClick, true);
      clearTimeout(answering);
    };
  }, [element]);
}
