import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { usePricePerPerson, type Party } from 'modules/experience/use-price-per-person';
import styles from './ExperiencePrice.module.css';

/** What each guest of a party pays, to be seen from afar: "€44 per person". */
export function ExperiencePrice({ experience, ...party }: Party & { experience: Experience }) {
  const { rich } = useTranslation();
  const price = <b className={styles.Price}>{usePricePerPerson(experience, party)}</b>;
  return <p>{rich('ExperiencePage.BookBlock.perPerson', { price })}</p>;
}
