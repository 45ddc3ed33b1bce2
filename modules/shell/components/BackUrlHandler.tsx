import { useEffect } from 'react';
import { browserHistory } from 'core/navigation/history';
import { ownPath, withoutQueryValue } from 'core/navigation/paths';

/** Puts the page named by `backUrl` behind the one that was opened, so that going back leads there. */
export function BackUrlHandler() {
  useEffect(() => {
    const { pathname, search, hash, state } = browserHistory.location;
    const back = ownPath(new URLSearchParams(search).get('backUrl'));
    if (!back) return;
    const timer = setTimeout(() => {
      browserHistory.replace(back);
      browserHistory.push({ pathname, search: withoutQueryValue(search, 'backUrl'), hash, state });
    });
    return () => clearTimeout(timer);
  }, []);
  return null;
}
