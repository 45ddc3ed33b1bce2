/*
 * Renders a fixed notice in one paragraph: an info icon, a bold lead and the message, both texts
 * coming from the translations. It takes no props, so whether it appears is up to its parent.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { InfoIcon } from 'modules/icons/components/InfoIcon';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './CovidNotification.module.css';

export function CovidNotification() {
  const { t } = useTranslation();
  return (
    <p className={styles.CovidNotification}>
      <InfoIcon width={16} height={16} className={styles.Icon} />
      <span>
        <Strong weight="semi-bold">{t('Experience.CovidNotification.strongText')}</Strong>&nbsp;
        {t('Experience.CovidNotification.message')}
      </span>
    </p>
  );
}
