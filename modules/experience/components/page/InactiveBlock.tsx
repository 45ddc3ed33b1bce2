import { useTranslation } from 'core/i18n/use-translation';
import { NumberIcon } from 'modules/icons/components/NumberIcon';
import styles from './InactiveBlock.module.css';

/** In place of the booking box of an experience that can't be booked now. */
export function InactiveBlock() {
  const { t } = useTranslation();
  return (
    <div className={styles.InactiveBlock}>
      <NumberIcon number={1} width={32} height={32} className={styles.Hand} />
      <h2 className={styles.Title}>{t('ExperiencePage.Experience.unavailableLabel')}</h2>
    </div>
  );
}
