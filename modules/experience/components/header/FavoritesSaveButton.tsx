/*
 * A button that saves an experience to the favorites or takes it out again, and reports each
 * press. useHeart holds the state and does the work; press is given report, which learns whether
 * the guest is logged in and words the event accordingly. It isn't rendered on the server.
 */
import clsx from 'clsx';
import { trackEvent } from 'core/analytics/track-event';
import { ExcludeOnPlatforms } from 'core/browser/platforms';
import { useTranslation } from 'core/i18n/use-translation';
import { useHeart } from 'modules/favorites/use-heart';
import { HeartIcon } from 'modules/icons/components/HeartIcon';
import styles from './FavoritesSaveButton.module.css';

interface Props {
  experienceId: string;
  className?: string;
}

/** The heart of an experience's own page, with its word. */
export const FavoritesSaveButton = ExcludeOnPlatforms(['server'])(({ experienceId, className }: Props) => {
  const { t } = useTranslation();
  const { isFavorite, label, press } = useHeart(experienceId);

  const report = (isLoggedIn: boolean) => {
    // isFavorite is the state from the render in which the button was pressed: a saved experience
    // gives add false and remove true. Exactly one of the two is true.
    const [add, remove] = [!isFavorite, isFavorite];
    const value = isLoggedIn ? { experienceId, add, remove } : { experienceId };
    // Without a login nothing is said about adding or removing, and the action below counts as
    // 'Add to Favorites'.
    const what = isLoggedIn ? (add ? 'add' : 'remove') : 'not logged in';
    trackEvent(
      { type: 'click', subject: 'favorites button', value, valueString: `${what} ${experienceId}` },
      {
        category: 'Experience page',
        action: isLoggedIn && remove ? 'Remove from Favorites' : 'Add to Favorites',
        label: experienceId,
      },
    );
  };
  return (
    <button
      type="button"
      className={clsx(styles.FavoritesSaveButton, isFavorite && styles.Saved, className)}
      aria-label={label}
      onClick={() => press(report)}
    >
      {t(isFavorite ? 'Common.Favorites.saved' : 'Common.Favorites.save')}
      <HeartIcon width={17} height={16} fill={isFavorite ? 'currentColor' : 'none'} stroke="currentColor" />
    </button>
  );
});
