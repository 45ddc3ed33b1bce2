import { useEffect, useEffectEvent, useState } from 'react';
import type { Observable } from 'rxjs';

/**
 * The latest value of a stream. It is opened when the view appears and whenever the key changes; until it has told
 * something, what was there stays.
 */
export function useStream<Value>(open: () => Observable<Value>, initial: Value, key = '') {
  const [value, setValue] = useState(initial);
  const follow = useEffectEvent(() => open().subscribe(setValue));
  useEffect(() => {
    const subscription = follow();
    return () => subscription.unsubscribe();
  }, [key]);
  return value;
}
