import { useEffectEvent, useLayoutEffect } from 'react';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { typedForms } from './typed-forms';

/*
 * A way back asks before something typed is lost. A notification of the phone, or a link, leads on without a question: then what
 * was typed waits for the way back to the same entry of the history.
 */

/** What waits here under a name. */
export function findTyped<Values>(name: string | undefined) {
  const typed = name ? typedForms.read<Values>(name) : null;
  return typed?.entry === browserHistory.location.key ? typed.values : undefined;
}

/** Has what is typed wait, should something lead away from the page. */
export function useKeepForReturn(name: string | undefined, typed: object | undefined) {
  const { key } = useLocation();
  const leave = useEffectEvent(() => {
    const isLedAway = browserHistory.action === 'PUSH' && browserHistory.location.key !== key;
    if (name && typed && isLedAway) typedForms.keep(name, { values: typed, entry: key });
  });
  useLayoutEffect(() => {
    if (name) typedForms.drop(name);
    return () => leave();
  }, [name]);
}
