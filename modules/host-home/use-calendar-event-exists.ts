import { useEffect, useState } from 'react';
import { fetchCalendarEventExists } from 'core/api/agenda';

const EVERY = 5000;

/**
 * Whether a host has put anything into the agenda; undefined until the first answer. It is asked again until there is
 * something, at once when the host comes back from another window. A failure counts as nothing.
 */
export function useCalendarEventExists() {
  const [exists, setExists] = useState<boolean>();
  const isWaiting = !exists;
  useEffect(() => {
    if (!isWaiting) return undefined;
    const ask = () =>
      void fetchCalendarEventExists()
        .catch(() => false)
        .then((answer) => setExists((was) => was || answer));
    ask();
    const timer = setInterval(ask, EVERY);
    window.addEventListener('focus', ask);
    document.addEventListener('resume', ask);
    return () => {
      clearInterval(timer);
      window.removeEventListener('focus', ask);
      document.removeEventListener('resume', ask);
    };
  }, [isWaiting]);
  return exists;
}
