import type { Location } from 'core/navigation/history';
import { ownPath, wordsOf } from 'core/navigation/paths';
import { settings } from 'core/settings';
import { platformTests } from 'platform/device';

interface ReturnTarget {
  /** A page of this program. */
  path?: string;
  /** A page that has to be loaded anew: the link that led here came from outside. */
  address?: string;
}

export const isAuthPage = (path: string) => ['login', 'signup'].includes(wordsOf(path.split(/[?#]/)[0]!)[0] ?? '');

/** Links in mails carry targets that were encoded twice, some with their slashes. A stray "%" stays as it is. */
function decoded(target: string) {
  try {
    return target.includes('/') ? decodeURI(target) : decodeURIComponent(target);
  } catch {
    return target;
  }
}

/** Where somebody who has logged in was going. It is followed only within our own origins, and never to another login. */
export function returnTarget({ search, state }: Pick<Location, 'search' | 'state'>): ReturnTarget {
  const prev = new URLSearchParams(search).get('prev');
  if (prev) {
    const address = ownPath(decoded(prev));
    if (address) return { address };
    const { origin } = new URL(settings.productOrigin);
    const path = ownPath(decoded(prev), [origin]);
    // The app shows the web site's pages by itself, and has no way back from another place.
    if (path) return platformTests.isAppBuild() ? { path } : { address: origin + path };
  }
  const path = ownPath(state?.returnPath && state.returnPath + (state.returnQuery ?? ''));
  return path && !isAuthPage(path) ? { path } : {};
}
