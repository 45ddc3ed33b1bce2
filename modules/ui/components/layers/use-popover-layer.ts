import { useEffectEvent, useLayoutEffect, type RefObject } from 'react';
import { useClickOutside } from 'core/browser/use-click-outside';
import { isPressOutside, openLayer } from './layers';

type Answer<Cause> = (event: Cause) => void;

/** Makes an element a layer beside the control that opened it: it takes the focus, and Escape or a press outside close it. */
export function usePopoverLayer(box: RefObject<HTMLElement | null>, onEscape: Answer<Event>, onClickOutside: Answer<MouseEvent>) {
  const escape = useEffectEvent((event: Event) => {
    onEscape(event);
    return true;
  });
  useLayoutEffect(() => openLayer(box.current!, 'popover', (event) => escape(event)), [box]);
  useClickOutside(box, onClickOutside, isPressOutside);
}
