import { useTranslation } from 'core/i18n/use-translation';
import { PencilIcon } from 'modules/icons/components/PencilIcon';
import { Link } from './Link';
import styles from './SmallEditButton.module.css';

/** Leads from an overview to one step of a form, which then saves and comes back. */
export function SmallEditButton({ link, label }: { link: string; label?: string }) {
  const { t } = useTranslation();
  return (
    <Link
      to={link}
      state={{ isEditing: true }}
      className={styles.SmallEditButton}
      aria-label={label ?? t('BookingFooter.Button.change')}
      data-test-id="SmallEditButton"
    >
      <PencilIcon className={styles.Pencil} width={19} height={19} />
    </Link>
  );
}
