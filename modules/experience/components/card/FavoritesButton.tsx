import clsx from 'clsx';
import { filter, firstValueFrom } from 'rxjs';
import { Analytics } from 'core/analytics/analytics';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { ModalLocationState } from 'core/navigation/location-state';
import { useFavorite } from 'modules/favorites/use-favorites';
import { HeartIcon } from 'modules/icons/components/HeartIcon';
import styles from './FavoritesButton.module.css';

interface Props {
  experienceId: string;
  /** Where the heart stands, for the report of a press. */
  analyticsCategory?: string;
  className?: string;
}

/** The session; at the very start, once it is known. */
const isLoggedIn = async () =>
  !!(await firstValueFrom(hub.authState$.pipe(filter(({ loading }) => !loading)))).authInfo?.accountId;

/** A visitor signs up or logs in over the page; that saves the experience and leads back here. */
function askToSignUp(favoriteExperience: string) {
  const { pathname, search } = browserHistory.location;
  const state: ModalLocationState = { modal: true, returnPath: pathname, returnQuery: search, favoriteExperience };
  browserHistory.push('/signup/', state);
}

/** The heart that saves an experience. */
export function FavoritesButton({ experienceId, analyticsCategory, className }: Props) {
  const { t } = useTranslation();
  const { isFavorite, setAsFavorite } = useFavorite(experienceId);
  const press = async () => {
    Analytics.track(analyticsCategory, isFavorite ? 'Remove from Favorites' : 'Add to Favorites', experienceId);
    if (await isLoggedIn()) setAsFavorite(!isFavorite);
    else askToSignUp(experienceId);
  };
  return (
    <button
      type="button"
      className={clsx(styles.FavoritesButton, isFavorite && styles.Filled, className)}
      aria-label={t(isFavorite ? 'Common.Labels.favoritesRemove' : 'Common.Labels.favoritesAdd')}
      onClick={press}
    >
      <HeartIcon width={22} height={20} className={styles.Heart} />
    </button>
  );
}
