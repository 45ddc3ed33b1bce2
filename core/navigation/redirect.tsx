import { useEffect } from 'react';
import { browserHistory, type Target } from './history';

/** Replaces the present history entry once, and draws nothing. */
export function Redirect({ to, state }: { to: Target; state?: object }) {
  useEffect(() => {
    browserHistory.replace(to, state);
    // The first target counts: the page that it leads to may lie over this one.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);
  return null;
}
