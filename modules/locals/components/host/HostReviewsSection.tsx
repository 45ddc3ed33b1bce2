import { useEffect, useRef } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { PublicHostProfile } from 'core/records/host';
import { HostReviews } from 'modules/experience/components/reviews/HostReviews';
import { HostReviewsContainer } from 'modules/experience/components/reviews/HostReviewsContainer';
import { reviewScrollBus } from 'modules/experience/review-scroll-bus';
import { HostSection } from './HostSection';

const OWN_MOVES = ['wheel', 'touchmove', 'keydown', 'pointerdown'];

/**
 * An address that ends in "?reviews" leads to the reviews. As pictures above them may still push them down, the page
 * follows with each one that arrives, until the reader moves.
 */
function useReviewsAtAddress() {
  const hasMoved = useRef(false);
  useEffect(() => {
    const stop = () => void (hasMoved.current = true);
    for (const move of OWN_MOVES) window.addEventListener(move, stop, { passive: true });
    return () => {
      for (const move of OWN_MOVES) window.removeEventListener(move, stop);
    };
  }, []);
  return () => {
    if (window.location.href.includes('?reviews') && !hasMoved.current) reviewScrollBus.next('SCROLL_REVIEWS_HOST');
  };
}

/** What guests say about the host. */
export function HostReviewsSection({ host }: { host: PublicHostProfile }) {
  const { t } = useTranslation();
  const follow = useReviewsAtAddress();
  return (
    <HostReviewsContainer hostId={host.id}>
      {(list) =>
        list.reviews.length > 0 && (
          <div onLoad={follow}>
            <HostSection title={t('ExperiencePage.Titles.reviews')}>
              <HostReviews {...list} reviewCount={host.extraInfo?.total_reviews} />
            </HostSection>
          </div>
        )
      }
    </HostReviewsContainer>
  );
}
