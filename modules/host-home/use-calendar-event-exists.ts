import { useComingBack } from 'core/browser/use-coming-back';
import { useEffect, useEffectEvent, useState } from 'react';
import { fetchCalendarEventExists } from 'core/api/agenda';

const EVERY = 5000;

/**
 * Whether a host has put anything into the agenda; undefined until the first answer. It is asked again until there is
 * something, at once when the host comes back from another window. A failure counts as nothing.
 */
export function useCalendarEventExists() {
  const [exists, setExists] = useState<boolean>();
  const isWaiting = !exists;
  const ask = () =>
    void fetchCalendarEventExists()
      .catch(() => false)
      .then((answer) => setExists((was) => was || answer));
  const askAgain = useEffectEvent(ask);
  useEffect(() => {
    if (!isWaiting) return undefined;
    askAgain();
    const timer = setInterval(() => askAgain(), EVERY);
    return () => clearInterval(timer);
  }, [isWaiting]);
  useComingBack(() => {
    if (isWaiting) ask();
  });
  return exists;
}
