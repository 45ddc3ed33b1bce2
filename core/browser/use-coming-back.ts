import { useEffect, useEffectEvent } from 'react';

/** After an hour or days what a page shows may be old. */
export const AN_HOUR = 60 * 60 * 1000;

/** Answers when somebody comes back, from another window or on a phone to the app, after they were away for so long. */
export function useComingBack(onComeBack: () => void, awayFor = 0) {
  const comeBack = useEffectEvent(onComeBack);
  useEffect(() => {
    let leftAt = Date.now();
    const look = ({ type }: Event) => {
      if (type === 'blur' || document.hidden) leftAt = Date.now();
      else if (Date.now() - leftAt >= awayFor) comeBack();
    };
    const ends = [
      ...['blur', 'focus'].map((event) => [window, event] as const),
      ...['visibilitychange', 'resume'].map((event) => [document, event] as const),
    ];
    for (const [target, event] of ends) target.addEventListener(event, look);
    return () => {
      for (const [target, event] of ends) target.removeEventListener(event, look);
    };
  }, [awayFor]);
}
