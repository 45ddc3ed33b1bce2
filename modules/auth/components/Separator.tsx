import { useTranslation } from 'core/i18n/use-translation';
import styles from './Separator.module.css';

/** Stands between two ways to do the same. */
export function Separator({ text }: { text?: string }) {
  const { t } = useTranslation();
  return (
    <div className={styles.Separator}>
      <i className={styles.Line} />
      <span>{text ?? t('Forms.Separator.or')}</span>
      <i className={styles.Line} />
    </div>
  );
}
