import { useEffect, useEffectEvent } from 'react';

const AN_HOUR = 60 * 60 * 1000;

/** Answers when somebody comes back to a page that they have left open for an hour or for days: what it shows may be old. */
export function useComingBack(onComeBack: () => void) {
  const comeBack = useEffectEvent(onComeBack);
  useEffect(() => {
    let leftAt = Infinity;
    const look = () => {
      if (document.hidden) leftAt = Date.now();
      else if (Date.now() - leftAt >= AN_HOUR) comeBack();
    };
    document.addEventListener('visibilitychange', look);
    return () => document.removeEventListener('visibilitychange', look);
  }, []);
}
