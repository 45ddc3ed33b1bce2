/*
 * Loads reviews for the given experiences and shows them three at a time. The hook's result drives
 * the view: a skeleton while it waits, the list once the reviews are known, and nothing at all if
 * there are none. The only state is how many are shown, and the button raises it after reporting
 * the step.
 */
import { useState } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import { isFoodSearch } from 'modules/discovery/is-food-search';
import { useSearchReviews } from 'modules/discovery/use-search-reviews';
import { Loaded } from 'modules/page/components/Loaded';
import type { SearchFilters } from 'modules/search/search-filters';
import { Button } from 'modules/ui/components/buttons/Button';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { ResultReviewCard } from '../reviews/ResultReviewCard';
import { BlockTitle } from '../text/BlockTitle';
import styles from './LandingReviews.module.css';

const STEP = 3;
/**
 * Passed to the hook as the length of text wanted, large enough that reviews are hardly ever cut.
 */
const WHOLE_TEXT = 9999;

interface Props {
  experiences: readonly SearchHit<Experience>[];
  filters: SearchFilters;
}

/** What guests said about the first results, a few at a time. */
export function LandingReviews({ experiences, filters }: Props) {
  const { t } = useTranslation();
  const reviews = useSearchReviews(experiences, WHOLE_TEXT);
  // May exceed the number of reviews: with 5 of them it goes from 3 to 6, slice returns all 5, and
  // the button disappears because 5 > 6 is false.
  const [count, setCount] = useState(STEP);
  // A missing page counts as the first, so only prerendered pages from the second on leave the
  // reviews out.
  const isFurtherPageForEngines = !!window.isPreRender && (filters.page ?? 1) > 1;
  // Has to follow the hooks above. While loading, data is not an empty list, so the title and
  // skeleton are still shown.
  if (isFurtherPageForEngines || reviews.data?.length === 0) return null;

  const showMore = () => {
    // Both numbers come from the count of this render, so the first click reports 3 and 6, and the
    // same 6 is then set.
    const step = { oldCount: count, newCount: count + STEP, stepCount: STEP };
    trackEvent(
      {
        type: 'click',
        subject: 'show more',
        id: 'reviews',
        value: step,
        valueString: `oldCount: ${step.oldCount}, newCount: ${step.newCount}, stepCount: ${STEP}`,
      },
      { category: `Reviews ${window.currentPageCategory}`, action: 'Show more click', label: String(step.newCount) },
    );
    setCount(step.newCount);
  };
  return (
    <PageContainer component="section">
      <BlockTitle>{t(isFoodSearch(filters) ? 'Common.Review.aboutOurFoodies' : 'Common.Review.aboutOurLocals')}</BlockTitle>
      <Loaded from={reviews} skeleton={<div className={styles.Waiting} />}>
        {(known) => (
          <>
            <ul className={styles.List}>
              {known.slice(0, count).map((review) => (
                <li key={review.id} className={styles.Item}>
                  <ResultReviewCard review={review} />
                </li>
              ))}
            </ul>
            {known.length > count && (
              <p className={styles.More}>
                <Button invertedBorder onClick={showMore}>
                  {t('ExperiencePage.ReviewsPage.showMoreReviews')}
                </Button>
              </p>
            )}
          </>
        )}
      </Loaded>
    </PageContainer>
  );
}
