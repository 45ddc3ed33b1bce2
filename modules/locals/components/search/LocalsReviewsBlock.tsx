/*
 * Loads reviews for the hosts it is given and shows them as compact cards under a title. The title
 * is part of the section that hasNothing can suppress, so it does not stand over an empty space.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { SearchHit } from 'core/records/hits';
import type { FoundHost } from 'core/records/host';
import { hasNothing } from 'core/store/load-entry';
import { BlockTitle } from 'modules/discovery/components/text/BlockTitle';
import { CompactReviewCard } from 'modules/experience/components/card/CompactReviewCard';
import { toReviewCard } from 'modules/experience/components/card/to-review-card';
import { useLocalsReviews } from 'modules/locals/use-locals-reviews';
import { Loaded } from 'modules/page/components/Loaded';
import styles from './LocalsReviewsBlock.module.css';

/** What guests say about some of the hosts. */
export function LocalsReviewsBlock({ hosts }: { hosts: readonly SearchHit<FoundHost>[] }) {
  const { t } = useTranslation();
  const load = useLocalsReviews(hosts);
  // Comes after both hooks, whose order must not change between renders. What is left, be it
  // loading, failed or filled, is for Loaded to sort out.
  if (hasNothing(load)) return null;
  return (
    <section className={styles.ReviewsBlock}>
      <BlockTitle>{t('Common.Review.aboutOurLocals')}</BlockTitle>
      <Loaded from={load}>
        {(reviews) => (
          <div className={styles.Reviews}>
            {reviews.map((review) => (
              <CompactReviewCard key={review.id} {...toReviewCard(review)} />
            ))}
          </div>
        )}
      </Loaded>
    </section>
  );
}
