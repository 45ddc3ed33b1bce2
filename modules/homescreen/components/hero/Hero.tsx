/*
 * Stacks the background, the title and the search block. The notification bar has two possible
 * places, above the sheet on wide windows and inside it, just before the search, on phones; the
 * two conditions exclude each other, so it is mounted once.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { CovidNotificationBar } from '../blocks/CovidNotificationBar';
import styles from './Hero.module.css';
import { HeroBackground } from './HeroBackground';
import { SearchBlock } from './SearchBlock';

/** What this is, how it looks, and the search. */
export function Hero() {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  return (
    <div className={styles.Hero}>
      <HeroBackground />
      {!isMobile && <CovidNotificationBar />}
      <div className={styles.Sheet}>
        <h1 className={styles.Title}>{t('Homepage.Hero.MainTitle')}</h1>
        <p className={styles.SubText}>{t('Homepage.Hero.SubText')}</p>
        {isMobile && <CovidNotificationBar />}
        <SearchBlock />
      </div>
    </div>
  );
}
