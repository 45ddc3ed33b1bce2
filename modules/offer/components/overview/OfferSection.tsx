import type { ReactNode } from 'react';
import { PencilIcon } from 'modules/icons/components/PencilIcon';
import { useOfferForm, type OfferStepName } from 'modules/offer/offer-form';
import { Link } from 'modules/ui/components/buttons/Link';
import { SmallEditButton } from 'modules/ui/components/buttons/SmallEditButton';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import styles from './OfferSection.module.css';

interface Props {
  title: string;
  /** Where this part of the offer is changed. */
  step?: OfferStepName;
  /** Of the link that leads there; wide windows have a pencil in its place. */
  editText?: string;
  error?: string | false;
  children: ReactNode;
}

/** One subject of the offer, as the host checks it. Where there is room, its heading stands on the left. */
export function OfferSection({ title, step, editText, error, children }: Props) {
  const { isMobile, toEdit } = useOfferForm();
  return (
    <section className={styles.OfferSection}>
      <div className={styles.TitleContainer}>
        <h2>{title}</h2>
        {step && !isMobile && <SmallEditButton link={toEdit(step)} label={editText} />}
      </div>
      <div className={styles.Content}>
        {children}
        {error && <FieldError className={styles.Error}>{error}</FieldError>}
        {step && editText && isMobile && <EditLink step={step}>{editText}</EditLink>}
      </div>
    </section>
  );
}

export function EditLink({ step, children }: { step: OfferStepName; children: string }) {
  const { toEdit } = useOfferForm();
  return (
    <Link to={toEdit(step)} state={{ isEditing: true }} className={styles.EditLink}>
      <PencilIcon width={18} height={18} />
      {children}
    </Link>
  );
}
