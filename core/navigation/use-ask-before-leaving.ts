import { useEffect, useEffectEvent } from 'react';
import { browserHistory } from './history';

/** Has the browser's Back ask like the page's own way out, as long as something would be lost. */
export function useAskBeforeLeaving(wouldLose: boolean, ask: () => void) {
  const askNow = useEffectEvent(ask);
  useEffect(() => (wouldLose ? browserHistory.askBeforeLeaving(() => askNow()) : undefined), [wouldLose]);
}
