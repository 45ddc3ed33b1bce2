import { useEffect, useState } from 'react';

const MINUTE = 60_000;

/** The present time, anew with every minute: an agenda stays open over midnight. */
export function useNow() {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const timer = setTimeout(() => setNow(new Date()), MINUTE - (Date.now() % MINUTE));
    return () => clearTimeout(timer);
  }, [now]);
  return now;
}
