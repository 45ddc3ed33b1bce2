import { useEffect, useState } from 'react';

const MINUTE = 60_000;

/** The present time, anew with every minute: a page may stay open while trips begin and end, and over midnight. */
export function useNow() {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const timer = setTimeout(() => setNow(new Date()), MINUTE - (Date.now() % MINUTE));
    return () => clearTimeout(timer);
  }, [now]);
  return now;
}
