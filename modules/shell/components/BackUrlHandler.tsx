import { useEffect } from 'react';
import { browserHistory } from 'core/navigation/history';
import { ownPath } from 'core/navigation/paths';

/** Puts the page named by `backUrl` behind the one that was opened, so that going back leads there. */
export function BackUrlHandler() {
  useEffect(() => {
    const { pathname, search, hash, state } = browserHistory.location;
    const query = new URLSearchParams(search);
    const back = ownPath(query.get('backUrl'));
    if (!back) return;
    query.delete('backUrl');
    const timer = setTimeout(() => {
      browserHistory.replace(back);
      browserHistory.push({ pathname, search: `?${query}`, hash, state });
    });
    return () => clearTimeout(timer);
  }, []);
  return null;
}
