import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import type { Load } from 'core/store/load-entry';
import type { Question } from './question';

interface Options {
  /** For how many milliseconds an answer serves other views too. By default it is asked for anew by each view that appears. */
  staleTime?: number;
  /** False while the question isn't complete: nothing is asked, and the load counts as on its way. */
  enabled?: boolean;
}

/**
 * A page's own read: asks when the view appears or the question changes, and shares the answer with all views that ask the
 * same. Draw it with `Loaded`. What was there stays while it is asked for again, and when that fails.
 */
export function useLoad<Data>(question: Question<Data>, { staleTime = 0, enabled = true }: Options = {}): Load<Data | undefined> {
  const entry = useSyncExternalStore(question.subscribe, () => question.entry);
  const appear = useEffectEvent(() => {
    if (!question.isAnswered(staleTime)) void question.send();
  });
  useEffect(() => {
    if (enabled) appear();
  }, [question, enabled]);
  return { ...entry, retry: () => void question.send() };
}
