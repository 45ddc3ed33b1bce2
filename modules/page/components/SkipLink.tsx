import type { MouseEvent } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import styles from './SkipLink.module.css';

function skip(event: MouseEvent) {
  event.preventDefault();
  const main = document.querySelector('main');
  if (main) main.tabIndex = -1;
  main?.focus();
}

/** Saves the keyboard the way through the bar at the top. */
export function SkipLink() {
  const { t } = useTranslation();
  return (
    <a href="#main" className={styles.SkipLink} onClick={skip}>
      {t('UserEnvironment.Common.skipToContent')}
    </a>
  );
}
