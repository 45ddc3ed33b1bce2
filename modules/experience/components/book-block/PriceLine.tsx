/*
 * Writes the price per guest as a sentence and, for family friendly experiences, a note that
 * children are free.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { usePricePerPerson, type Party } from 'modules/experience/use-price-per-person';
import styles from './PriceLine.module.css';

/** What each guest of a group pays, to be seen from afar. */
export function PriceLine({ experience, ...party }: Party & { experience: Experience }) {
  const { rich } = useTranslation();
  // An element rather than a string: rich places it inside the translated sentence, so each
  // language can decide where the bold price stands.
  const price = <b className={styles.Price}>{usePricePerPerson(experience, party)}</b>;
  return <p>{rich('ExperiencePage.BookBlock.perPerson', { price })}</p>;
}

export function KidsForFree({ experience }: { experience: Pick<Experience, 'is_family_friendly'> }) {
  const { t } = useTranslation();
  return experience.is_family_friendly && <p className={styles.KidsForFree}>{t('Common.kidsForFree')}</p>;
}
