import clsx from 'clsx';
import { useState } from 'react';
import { useWindowEvent } from 'core/browser/use-window-event';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { ShareIcon } from 'modules/icons/components/ShareIcon';
import { FavoritesButton } from '../card/FavoritesButton';
import styles from './HeaderBar.module.css';

/** So far the picture is what one sees behind the bar. */
const PICTURE = 150;

interface Props {
  title: string;
  experienceId: string;
  share: () => void;
  /** Places the bar while the picture is behind it; then it sticks to the top. */
  className?: string;
}

/** A page's own bar over its picture: back, share, save. */
export function HeaderBar({ title, experienceId, share, className }: Props) {
  const { t } = useTranslation();
  const [isScrolled, setIsScrolled] = useState(false);
  useWindowEvent('scroll', () => setIsScrolled(window.scrollY > PICTURE));
  return (
    <div className={clsx(styles.HeaderBar, isScrolled ? styles.Scrolled : className)}>
      <button
        type="button"
        className={styles.Button}
        aria-label={t('UserEnvironment.Common.back')}
        onClick={() => browserHistory.goBack()}
      >
        <ChevronIcon direction="left" width={9} height={15} />
      </button>
      <p className={styles.Title}>{title}</p>
      <button type="button" className={styles.Button} aria-label={t('Common.Labels.share')} onClick={share}>
        <ShareIcon width={30} height={30} />
      </button>
      <FavoritesButton className={styles.Button} experienceId={experienceId} analyticsCategory="Experience page" />
    </div>
  );
}
