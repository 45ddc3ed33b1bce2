import { useEffect, useEffectEvent } from 'react';
import { browserHistory } from 'core/navigation/history';
import type { CloseSource } from '../close-source';

/** A press outside a panel applies it. One that opens another page comes too late for that: the panel is applied before. */
export function useLastApply(apply: (source: CloseSource) => void) {
  const leave = useEffectEvent(() => apply('outside click'));
  useEffect(() => browserHistory.beforeNextPage(() => leave()), []);
}
