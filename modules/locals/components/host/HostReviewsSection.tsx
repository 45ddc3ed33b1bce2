import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { PublicHostProfile } from 'core/records/host';
import { HostReviews } from 'modules/experience/components/reviews/HostReviews';
import { HostReviewsContainer } from 'modules/experience/components/reviews/HostReviewsContainer';
import { OWN_MOVES, reviewScrollBus } from 'modules/experience/review-scroll-bus';
import type { ReviewList } from 'modules/experience/use-reviews';
import styles from './HostReviewsSection.module.css';
import { HostSection } from './HostSection';

/** What guests say about the host. */
export const HostReviewsSection = ({ host }: { host: PublicHostProfile }) => (
  <HostReviewsContainer hostId={host.id}>
    {(list) => (list.reviews.length > 0 || list.hasFailed) && <Reviews {...list} reviewCount={host.extraInfo?.total_reviews} />}
  </HostReviewsContainer>
);

function Reviews(list: ReviewList & { reviewCount: number }) {
  const { t } = useTranslation();
  return (
    <div className={styles.Reviews} onLoad={useReviewsAtAddress()}>
      <HostSection title={t('ExperiencePage.Titles.reviews')}>
        <HostReviews {...list} />
      </HostSection>
    </div>
  );
}

/**
 * An address that ends in "?reviews" leads to the reviews. As what loads above them may still push them down, the page
 * follows with each picture that arrives, until the reader moves.
 */
function useReviewsAtAddress() {
  const hasMoved = useRef(false);
  const follow = () => {
    if (window.location.href.includes('?reviews') && !hasMoved.current) reviewScrollBus.next('SCROLL_REVIEWS_HOST');
  };
  const begin = useEffectEvent(follow);
  useEffect(() => {
    begin();
    const stop = () => void (hasMoved.current = true);
    for (const move of OWN_MOVES) window.addEventListener(move, stop, { passive: true });
    return () => {
      for (const move of OWN_MOVES) window.removeEventListener(move, stop);
    };
  }, []);
  return follow;
}
