/*
 * Lists what is included, what isn't, and the refund terms, each as a block made by Points under
 * one section heading. The included block is rendered in each case; the other two appear only if
 * something is missing or isCancelable accepts the experience.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { isCancelable } from 'modules/experience/page-subject';
import styles from './ExperienceGoodToKnow.module.css';
import { ExperienceSectionTitle } from './ExperienceSectionTitle';
import { Tick } from 'modules/ui/components/text/Tick';

interface PointsProps {
  title: string;
  points: readonly string[];
  areMissing?: boolean;
}

/**
 * Each text is its own key, so the texts within one list have to differ; React warns about
 * duplicate keys and may mix up such items.
 */
const Points = ({ title, points, areMissing }: PointsProps) => (
  <div className={styles.Points}>
    <h3 className={styles.Title}>{title}</h3>
    <ul className={styles.List}>
      {points.map((point) => (
        <Tick key={point} isMissing={areMissing}>
          {point}
        </Tick>
      ))}
    </ul>
  </div>
);

/** What the price covers, what it doesn't, and how to get it back. */
export function ExperienceGoodToKnow({ experience }: { experience: Experience }) {
  const { t } = useTranslation();
  const cancellation = [
    t('ExperiencePage.ExperienceDetails.refundBeforeWeek'),
    t('ExperiencePage.ExperienceDetails.refundWithinDay'),
  ];
  // Empty entries go before the length is checked, so a list holding nothing else doesn't leave a
  // title without points. Both null and undefined count as an empty list.
  const missing = (experience.not_included_translated ?? []).filter(Boolean);
  return (
    <section>
      <ExperienceSectionTitle>{t('ExperiencePage.Titles.goodToKnow')}</ExperienceSectionTitle>
      <div className={styles.GoodToKnow}>
        <Points title={t('UserEnvironment.PersonalizeOfferForm.whatIsIncluded')} points={experience.included_translated ?? []} />
        {missing.length > 0 && (
          <Points areMissing title={t('UserEnvironment.PersonalizeOfferForm.whatIsNotIncluded')} points={missing} />
        )}
        {isCancelable(experience) && <Points title={t('ExperiencePage.ExperienceDetails.cancellation')} points={cancellation} />}
      </div>
    </section>
  );
}
