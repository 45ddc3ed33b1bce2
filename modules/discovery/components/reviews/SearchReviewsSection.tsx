import { memo, useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import { isFoodSearch } from 'modules/discovery/is-food-search';
import { useSearchReviews, type SearchReview } from 'modules/discovery/use-search-reviews';
import type { SearchFilters } from 'modules/search/search-filters';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { CarouselDots } from 'modules/ui/components/pictures/CarouselDots';
import { Band } from '../Band';
import { BlockTitle } from '../text/BlockTitle';
import { ResultReviewCard } from './ResultReviewCard';
import styles from './SearchReviewsSection.module.css';

const FEWEST = 3;
const MOST = 10;

interface Props {
  experiences: readonly SearchHit<Experience>[];
  filters: SearchFilters;
  hasMoreResultsBelow: boolean;
}

/** What travellers wrote about the results, once there are enough voices. */
export const SearchReviewsSection = memo(function SearchReviewsSection({ experiences, filters, hasMoreResultsBelow }: Props) {
  const { loading, reviews } = useSearchReviews(experiences);
  const isFurtherPageForEngines = !!window.isPreRender && (filters.page ?? 1) > 1;
  if (isFurtherPageForEngines || (!loading && reviews.length < FEWEST)) return null;
  return (
    <Band hasMoreResultsBelow={hasMoreResultsBelow}>
      <SearchReviewsCarousel filteredOnFood={isFoodSearch(filters)} reviews={reviews.slice(0, MOST)} />
    </Band>
  );
});

function SearchReviewsCarousel({ filteredOnFood, reviews }: { filteredOnFood: boolean; reviews: readonly SearchReview[] }) {
  const { t } = useTranslation();
  const [activeIndex, setActiveIndex] = useState(0);
  /** Forgotten once the carousel has come to rest, so that the same dot leads there again. */
  const [scrollTo, setScrollTo] = useState<number>();
  const rest = (index: number) => {
    setActiveIndex(index);
    setScrollTo(undefined);
  };
  return (
    <>
      <BlockTitle>{t(filteredOnFood ? 'Common.Review.aboutOurFoodies' : 'Common.Review.aboutOurLocals')}</BlockTitle>
      <Carousel className={styles.Carousel} scrollTo={scrollTo} onSlide={rest}>
        {reviews.map((review) => (
          <li key={review.id} className={styles.CarouselItem}>
            <ResultReviewCard className={styles.Card} review={review} />
          </li>
        ))}
      </Carousel>
      <CarouselDots className={styles.Dots} length={reviews.length} activeIndex={activeIndex} onDotClick={setScrollTo} />
    </>
  );
}
