import { useEffect, useEffectEvent } from 'react';

/** Answers whenever somebody comes back from another window or, on a phone, to the app. */
export function useWhenBack(handler: () => void) {
  const answer = useEffectEvent(handler);
  useEffect(() => {
    const listener = () => answer();
    window.addEventListener('focus', listener);
    document.addEventListener('resume', listener);
    return () => {
      window.removeEventListener('focus', listener);
      document.removeEventListener('resume', listener);
    };
  }, []);
}
