import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Load } from 'core/store/load-entry';
import type { Question } from './question';

const { LOADED, LOADING } = LOADING_STATUS;

interface Options {
  /** For how many milliseconds an answer serves other views too. By default it is asked for anew by each view that appears. */
  staleTime?: number;
  /** False while the question isn't complete: nothing is asked, and the load counts as on its way. */
  enabled?: boolean;
  /**
   * For what is written over: only an answer that has come since the view appeared counts. Nobody then saves over what was
   * changed elsewhere, or couldn't be read.
   */
  fresh?: boolean;
}

/**
 * A page's own read: asks when the view appears or the question changes, and shares the answer with all views that ask the
 * same. Draw it with `Loaded`. What was there stays while it is asked for again, and when that fails.
 */
export function useLoad<Data>(
  question: Question<Data>,
  { staleTime = 0, enabled = true, fresh = false }: Options = {},
): Load<Data | undefined> {
  const [appearedAt] = useState(() => Date.now());
  const entry = useSyncExternalStore(question.subscribe, () => question.entry);
  const appear = useEffectEvent(() => {
    if (!question.isAnswered(staleTime)) void question.send();
  });
  useEffect(() => {
    if (enabled) appear();
  }, [question, enabled]);
  const retry = () => void question.send();
  if (!fresh || question.isAnsweredSince(appearedAt)) return { ...entry, retry };
  return { status: entry.status === LOADED ? LOADING : entry.status, data: undefined, retry };
}
