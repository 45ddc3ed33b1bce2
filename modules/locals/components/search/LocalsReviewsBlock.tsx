import { useTranslation } from 'core/i18n/use-translation';
import type { Review } from 'core/records/review';
import { BlockTitle } from 'modules/discovery/components/text/BlockTitle';
import { CompactReviewCard } from 'modules/experience/components/card/CompactReviewCard';
import { toReviewCard } from 'modules/experience/components/card/to-review-card';
import styles from './LocalsReviewsBlock.module.css';

/** What guests say about some of the hosts. */
export function LocalsReviewsBlock({ reviews }: { reviews: readonly Review[] }) {
  const { t } = useTranslation();
  if (reviews.length === 0) return null;
  return (
    <section className={styles.ReviewsBlock}>
      <BlockTitle>{t('Common.Review.aboutOurLocals')}</BlockTitle>
      <div className={styles.Reviews}>
        {reviews.map((review) => (
          <CompactReviewCard key={review.id} {...toReviewCard(review)} />
        ))}
      </div>
    </section>
  );
}
