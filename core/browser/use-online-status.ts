import { useEffect, useState } from 'react';

const SIGNS = { online: true, 'Good Connection': true, offline: false, 'Bad Connection': false };

/** Whether the backend can be reached, by what the device says and by how the latest request ended. */
export function useOnlineStatus() {
  const [isOnline, setIsOnline] = useState(navigator.onLine);
  useEffect(() => {
    const listening = new AbortController();
    for (const [event, value] of Object.entries(SIGNS)) {
      window.addEventListener(event, () => setIsOnline(value), { signal: listening.signal });
    }
    return () => listening.abort();
  }, []);
  return isOnline;
}
