/*
 * Shows a short note that children come for free if the experience is marked as family friendly,
 * and otherwise renders nothing.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import styles from './KidsForFree.module.css';

/** Beside the price, where it holds. */
export function KidsForFree({ experience }: { experience: Pick<Experience, 'is_family_friendly'> }) {
  const { t } = useTranslation();
  return experience.is_family_friendly && <p className={styles.KidsForFree}>{t('Common.kidsForFree')}</p>;
}
