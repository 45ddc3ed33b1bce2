import { useEffect, useEffectEvent } from 'react';

/** Answers an event of the window, or of another target, for as long as the view is there. */
export function useWindowEvent<Name extends keyof WindowEventMap>(
  name: Name,
  handler: (event: WindowEventMap[Name]) => void,
  target: EventTarget | null = window,
) {
  const answer = useEffectEvent(handler);
  useEffect(() => {
    const listener = (event: Event) => answer(event as WindowEventMap[Name]);
    target?.addEventListener(name, listener);
    return () => target?.removeEventListener(name, listener);
  }, [name, target]);
}
