/*
 * Loads reviews for the given results and shows up to ten of them in a carousel. Until there is
 * data, the band and its title already stand; should fewer than three reviews arrive, the whole
 * section disappears.
 */
import { memo } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import { isFoodSearch } from 'modules/discovery/is-food-search';
import { useSearchReviews, type SearchReview } from 'modules/discovery/use-search-reviews';
import { Loaded } from 'modules/page/components/Loaded';
import type { SearchFilters } from 'modules/search/search-filters';
import { Band } from '../Band';
import { BlockTitle } from '../text/BlockTitle';
import { ResultReviewCard } from './ResultReviewCard';
import { ReviewsCarousel } from './ReviewsCarousel';

const FEWEST = 3;
const MOST = 10;

interface Props {
  experiences: readonly SearchHit<Experience>[];
  filters: SearchFilters;
  hasMoreResultsBelow: boolean;
}

/** What travellers wrote about the results, once there are enough voices. */
export const SearchReviewsSection = memo(function SearchReviewsSection({ experiences, filters, hasMoreResultsBelow }: Props) {
  const { t } = useTranslation();
  const reviews = useSearchReviews(experiences);
  // Prerendered pages after the first go without reviews. The check stands after the hooks, which
  // have to run on each render.
  const isFurtherPageForEngines = !!window.isPreRender && (filters.page ?? 1) > 1;
  // The number counts only once data is there: 2 reviews remove the section, 3 keep it, and 14 are
  // cut to 10 below.
  if (isFurtherPageForEngines || (reviews.data && reviews.data.length < FEWEST)) return null;
  return (
    <Band hasMoreResultsBelow={hasMoreResultsBelow}>
      <BlockTitle>{t(isFoodSearch(filters) ? 'Common.Review.aboutOurFoodies' : 'Common.Review.aboutOurLocals')}</BlockTitle>
      <Loaded from={reviews} skeleton={<Reviews reviews={[]} />}>
        {(known) => <Reviews reviews={known.slice(0, MOST)} />}
      </Loaded>
    </Band>
  );
});

/**
 * Serves as its own skeleton when given an empty list.
 */
const Reviews = ({ reviews }: { reviews: readonly SearchReview[] }) => (
  <ReviewsCarousel reviews={reviews}>
    {(review, className) => <ResultReviewCard className={className} review={review} />}
  </ReviewsCarousel>
);
