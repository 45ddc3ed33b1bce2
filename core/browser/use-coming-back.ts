import { useEffect, useEffectEvent } from 'react';
import { watchReturns } from './watch-returns';

/** After an hour or days what a page shows may be old. */
export const AN_HOUR = 60 * 60 * 1000;

/** Answers when somebody is back after they were away for this long. */
export function useComingBack(onComeBack: () => void, awayFor = 0) {
  const comeBack = useEffectEvent(onComeBack);
  useEffect(() => {
    let leftAt = Date.now();
    const leave = ({ type }: Event) => {
      if (type === 'blur' || document.hidden) leftAt = Date.now();
    };
    const unwatch = watchReturns(() => {
      if (Date.now() - leftAt < awayFor) return;
      leftAt = Date.now(); // a line that returns has told of no leaving
      comeBack();
    });
    window.addEventListener('blur', leave);
    document.addEventListener('visibilitychange', leave);
    return () => {
      unwatch();
      window.removeEventListener('blur', leave);
      document.removeEventListener('visibilitychange', leave);
    };
  }, [awayFor]);
}
