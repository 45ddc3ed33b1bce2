/*
 * Sets the family icon beside its translated words; a caller's className is added to the label's
 * own class and does not replace it.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import { FamilyIcon } from 'modules/icons/components/FamilyIcon';
import styles from './FamilyFriendlyLabel.module.css';

export function FamilyFriendlyLabel({ className }: { className?: string }) {
  const { t } = useTranslation();
  return (
    <span className={clsx(styles.FamilyFriendlyLabel, className)}>
      <FamilyIcon />
      {t('ExperienceCard.Details.familyFriendly')}
    </span>
  );
}
