import { parseISO } from 'date-fns';
import { useTranslation } from 'core/i18n/use-translation';
import type { Review } from 'core/records/review';
import { BlockTitle } from 'modules/discovery/components/text/BlockTitle';
import { CompactReviewCard } from 'modules/experience/components/card/CompactReviewCard';
import styles from './LocalsReviewsBlock.module.css';

/** What guests say about some of the hosts. */
export function LocalsReviewsBlock({ reviews }: { reviews: readonly Review[] }) {
  const { t } = useTranslation();
  if (reviews.length === 0) return null;
  return (
    <section className={styles.ReviewsBlock}>
      <BlockTitle>{t('Common.Review.aboutOurLocals')}</BlockTitle>
      <div className={styles.Reviews}>
        {reviews.map(({ id, guest_name, guest_picture, host_name, host_picture, created, rating, scale, title, comment }) => (
          <CompactReviewCard
            key={id}
            guestName={guest_name}
            guestPhoto={guest_picture}
            hostName={host_name}
            hostPhoto={host_picture}
            created={parseISO(created)}
            rating={rating}
            scale={scale}
            title={title}
            comment={comment}
          />
        ))}
      </div>
    </section>
  );
}
