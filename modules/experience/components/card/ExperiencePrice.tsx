/*
 * Puts the price for a party into one translated sentence, with the same hook as the card's facts
 * line, so equal input gives equal prices.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { usePricePerPerson, type Party } from 'modules/experience/use-price-per-person';

/** "€44 per person" */
export function ExperiencePrice({ experience, ...party }: Party & { experience: Experience }) {
  const { t } = useTranslation();
  return t('ExperiencePage.BookBlock.perPerson', { price: usePricePerPerson(experience, party) });
}
