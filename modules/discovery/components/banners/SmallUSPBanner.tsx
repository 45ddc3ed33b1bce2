import { lazy, Suspense, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useTranslation } from 'core/i18n/use-translation';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import styles from './SmallUSPBanner.module.css';

/** Few people ask. */
const USPModal = lazy(() => importWithRetry(() => import('./USPModal')));

/** Says in one line why a private tour is safe; the reasons open over the page. */
export function SmallUSPBanner() {
  const { t } = useTranslation();
  /** Nothing until it is opened for the first time. */
  const [isOpen, setIsOpen] = useState<boolean>();
  const open = () => {
    Analytics.track(window.currentPageCategory, 'Covid banner', 'Learn more');
    setIsOpen(true);
  };
  return (
    <>
      <div className={styles.Banner}>
        <h3 className={styles.Title}>{t('SearchPage.SmallUSPBanner.title')}</h3>
        <p>{t('SearchPage.SmallUSPBanner.text')}</p>
        <button type="button" className={styles.Button} onClick={open}>
          {t('SearchPage.SmallUSPBanner.learnMore')} <ChevronIcon width={7} height={12} />
        </button>
      </div>
      {isOpen !== undefined && (
        <Suspense fallback={null}>
          <USPModal isOpen={isOpen} onClose={() => setIsOpen(false)} />
        </Suspense>
      )}
    </>
  );
}
