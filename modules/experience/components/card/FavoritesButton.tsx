import clsx from 'clsx';
import { Analytics } from 'core/analytics/analytics';
import { withColon } from 'core/i18n/with-colon';
import { useHeart } from 'modules/favorites/use-heart';
import { HeartIcon } from 'modules/icons/components/HeartIcon';
import styles from './FavoritesButton.module.css';

interface Props {
  experienceId: string;
  /** The experience's title, where one heart stands beside others. */
  title?: string;
  /** Where the heart stands, for the report of a press. */
  analyticsCategory?: string;
  className?: string;
}

/** The heart that saves an experience. */
export function FavoritesButton({ experienceId, title, analyticsCategory, className }: Props) {
  const { isFavorite, label, press } = useHeart(experienceId);
  const report = () =>
    Analytics.track(analyticsCategory, isFavorite ? 'Remove from Favorites' : 'Add to Favorites', experienceId);
  return (
    <button
      type="button"
      className={clsx(styles.FavoritesButton, isFavorite && styles.Filled, className)}
      aria-label={title ? `${withColon(label)} ${title}` : label}
      onClick={() => press(report)}
    >
      <HeartIcon width={22} height={20} className={styles.Heart} />
    </button>
  );
}
