import { useEffect, useRef, useState } from 'react';
import { isLoginNeeded, wasRefused } from 'core/http/api-client';
import { failureText } from 'core/i18n/failure-text';
import { browserHistory } from 'core/navigation/history';
import { logIns } from 'core/streams/is-logged-in';

export interface ChangeOptions<Values> {
  /** Does the work. What it rejects with becomes the error, in words. */
  send: (values: Values) => Promise<unknown>;
  /**
   * For work that must not be done twice: looks whether it was done although its answer got lost, or said no. Asked after such
   * an end, and again before the next try when it couldn't be answered then.
   */
  hasArrived?: (values: Values) => Promise<boolean>;
  /** What the change leads to: the next page, closing, going back. Only while the page on which it began still shows. */
  leadOn?: (values: Values) => void;
  /** What to say of a failure that has no words of its own. */
  failed?: string;
}

type Status = 'ready' | 'running' | 'done';

/** Something that people change by a press: one press is one change, however often it is repeated and whatever the line does. */
export function useChange<Values = void>({ send, hasArrived, leadOn, failed }: ChangeOptions<Values>) {
  const isRunning = useRef(false);
  /** An answer got lost, and nobody could tell whether the work had been done. */
  const isInDoubt = useRef(false);
  const [state, setState] = useState<{ status: Status; error?: string; awaitsLogin?: boolean }>({ status: 'ready' });
  /** Forgets how the last one ended. */
  const reset = () => setState((before) => (before.status === 'running' ? before : { status: 'ready' }));

  // Who was asked to log in, and has done so, needn't read it any longer.
  useEffect(() => {
    if (!state.awaitsLogin) return;
    const listening = logIns().subscribe(reset);
    return () => listening.unsubscribe();
  }, [state.awaitsLogin]);

  async function sendOnce(values: Values) {
    if (isInDoubt.current && (await hasArrived!(values))) {
      isInDoubt.current = false;
      return;
    }
    try {
      await send(values);
    } catch (failure) {
      if (!hasArrived || isLoginNeeded(failure)) throw failure;
      // A refusal may be that of work already done: requests are repeated after a lost line, by browsers too.
      isInDoubt.current ||= !wasRefused(failure);
      const isThere = await hasArrived(values).catch(() => undefined);
      if (isThere !== undefined) isInDoubt.current = false;
      if (!isThere) throw failure;
    }
    isInDoubt.current = false;
  }

  /** Tells whether it went well. A press while one is under way does nothing. */
  async function run(values: Values) {
    if (isRunning.current) return false;
    isRunning.current = true;
    const isStillHere = browserHistory.here();
    setState({ status: 'running' });
    try {
      await sendOnce(values);
      setState({ status: 'done' });
      if (isStillHere()) leadOn?.(values);
      return true;
    } catch (failure) {
      setState({ status: 'ready', error: failureText(failure, failed), awaitsLogin: isLoginNeeded(failure) });
      return false;
    } finally {
      isRunning.current = false;
    }
  }

  return {
    run,
    isRunning: state.status === 'running',
    /** Until `reset`. */
    isDone: state.status === 'done',
    error: state.error,
    reset,
  };
}
