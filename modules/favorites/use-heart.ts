import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { ModalLocationState } from 'core/navigation/location-state';
import { isLoggedIn } from 'core/streams/is-logged-in';
import { useFavorite } from './use-favorites';

/** A visitor signs up or logs in over the page; that saves the experience and leads back here. */
function askToSignUp(favoriteExperience: string) {
  const { pathname, search } = browserHistory.location;
  const state: ModalLocationState = { modal: true, returnPath: pathname, returnQuery: search, favoriteExperience };
  browserHistory.push('/signup/', state);
}

/** What every heart does, however it looks. */
export function useHeart(experienceId: string) {
  const { t } = useTranslation();
  const { isFavorite, setAsFavorite } = useFavorite(experienceId);
  return {
    isFavorite,
    label: t(isFavorite ? 'Common.Labels.favoritesRemove' : 'Common.Labels.favoritesAdd'),
    /** Saves the experience or forgets it. The press is reported before the page may change. */
    async press(report: (isLoggedIn: boolean) => void) {
      const isKnown = await isLoggedIn();
      report(isKnown);
      if (isKnown) setAsFavorite(!isFavorite);
      else askToSignUp(experienceId);
    },
  };
}
