import type { ComponentProps } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useReviewScroll } from 'modules/experience/review-scroll-bus';
import { ExperienceSectionTitle } from '../sections/ExperienceSectionTitle';
import { ReviewItems } from './ReviewItems';

/** What guests say, for the page of an experience. Presses on its stars lead here. */
export function ExperienceReviews(list: ComponentProps<typeof ReviewItems>) {
  const { t } = useTranslation();
  const section = useReviewScroll('reviews');
  if (!list.reviews.length && !list.hasFailed) return null;
  return (
    <section ref={section}>
      <ExperienceSectionTitle>{t('ExperiencePage.Titles.reviews')}</ExperienceSectionTitle>
      <ReviewItems {...list} />
    </section>
  );
}
