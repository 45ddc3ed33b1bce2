/*
 * Shows a notice that can be closed, with a link to the travel safety pages. Whether it is open is
 * decided once, from storageCache, when the component mounts. Closing changes the local state as
 * well as the stored mark: the first hides the bar at once, the second is what a later mount
 * reads.
 */
import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { storageCache } from 'core/browser/storage-cache';
import { useTranslation } from 'core/i18n/use-translation';
import { CloseIcon } from 'modules/icons/components/CloseIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './CovidNotificationBar.module.css';

const CLOSED = 'covid-top-bar';

/** Where to read what holds at present, until somebody closes it. */
export function CovidNotificationBar() {
  const { t, rich } = useTranslation();
  // The function form limits the storage read to the first render. Any truthy value under the key
  // starts the bar closed.
  const [isOpen, setIsOpen] = useState(() => !storageCache.get(CLOSED));
  if (!isOpen) return null;

  const close = () => {
    setIsOpen(false);
    storageCache.set(CLOSED, true);
    Analytics.track(window.currentPageCategory, 'Close', 'Covid-19 top bar');
  };
  return (
    <div className={styles.CovidNotificationBar}>
      <p>
        <Strong>{t('Common.CovidNotificationBar.strongText')}</Strong>{' '}
        {rich('Common.CovidNotificationBar.text', {
          here: <Link to="/travel-safely/">{t('Common.CovidNotificationBar.link')}</Link>,
        })}
      </p>
      <button type="button" className={styles.Close} aria-label={t('Forms.Buttons.close')} onClick={close}>
        <CloseIcon width={12} height={12} />
      </button>
    </div>
  );
}
