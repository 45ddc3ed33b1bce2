import { useEffectEvent, useLayoutEffect, type RefObject } from 'react';
import { useClickOutside } from 'core/browser/use-click-outside';
import { isPressOutside, openLayer } from './layers';

type Answer<Cause> = (event: Cause) => void;

/**
 * Makes an element a layer beside the control that opened it: it takes the focus, and Escape closes it, as a press outside does,
 * or the keyboard that goes on.
 */
export function usePopoverLayer(box: RefObject<HTMLElement | null>, onEscape: Answer<Event>, onLeave: Answer<UIEvent>) {
  const escape = useEffectEvent((event: Event) => {
    onEscape(event);
    return true;
  });
  const leave = useEffectEvent(onLeave);
  useLayoutEffect(
    () =>
      openLayer(
        box.current!,
        'popover',
        (event) => escape(event),
        (event) => leave(event),
      ),
    [box],
  );
  useClickOutside(box, onLeave, isPressOutside);
}
