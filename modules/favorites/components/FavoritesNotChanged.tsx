import { useEffect, useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import styles from './FavoritesNotChanged.module.css';

const LONG_ENOUGH_TO_READ = 6000;

/** Says for a while why a heart has gone back to what it was. */
export function FavoritesNotChanged() {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(true);
  useEffect(() => {
    const end = setTimeout(() => setIsShown(false), LONG_ENOUGH_TO_READ);
    return () => clearTimeout(end);
  }, []);
  return (
    isShown && (
      <p role="alert" className={styles.FavoritesNotChanged}>
        {t('Common.Favorites.notChanged')}
      </p>
    )
  );
}
