/*
 * Hands out a callback to run after a login or signup. It first reports and saves the favorite
 * that the location state carries, if there is one, then leaves by the first way that applies: an
 * address, a path, one step back, or the root page.
 */
import { Analytics } from 'core/analytics/analytics';
import { usesNewAnalytics } from 'core/analytics/chosen-tracker';
import { NewAnalytics } from 'core/analytics/new-analytics';
import { browserHistory } from 'core/navigation/history';
import { useIsOverPage, useLocation } from 'core/navigation/router';
import { useFavorites } from 'modules/favorites/use-favorites';
import { returnTarget } from './return-target';

function reportFavorite(id: string, way: 'login' | 'signup') {
  // A signup is reported through `Analytics` whichever tracker is chosen, a login just where the
  // new one is in use.
  if (way === 'signup') Analytics.track(window.previousNonAuthPageCategory, 'Sign up from Favorites', id);
  else if (usesNewAnalytics()) {
    const value = { favoriteExperience: id, add: true, remove: false };
    NewAnalytics.event({ type: 'click', subject: 'favorites button', value, valueString: `add ${id}`, id: 'after login' });
  }
}

/** Leads back to where somebody was before logging in, with the experience saved whose heart they had pressed. */
export function useReturnAfterLogin(way: 'login' | 'signup') {
  const location = useLocation();
  const isOverPage = useIsOverPage();
  const { change } = useFavorites();

  return () => {
    const { favoriteExperience } = location.state ?? {};
    if (favoriteExperience) {
      reportFavorite(favoriteExperience, way);
      change(favoriteExperience, true);
    }
    const { address, path } = returnTarget(location);
    // `replace` drops the current history entry, so going back doesn't lead here again.
    if (address) window.location.replace(address);
    else if (path) browserHistory.returnTo(path);
    else if (isOverPage) browserHistory.goBack();
    else browserHistory.replace('/');
  };
}
