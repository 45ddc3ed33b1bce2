import { memo, useState } from 'react';
import { FOOD_SUBCATEGORIES } from 'core/constants/search';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import { useSearchReviews, type SearchReview } from 'modules/discovery/use-search-reviews';
import { findFilter, type SearchFilters } from 'modules/search/search-filters';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { CarouselDots } from 'modules/ui/components/pictures/CarouselDots';
import { Band } from '../Band';
import { BlockTitle } from '../text/BlockTitle';
import { SearchReviewCard } from './SearchReviewCard';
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
  const isFood = findFilter(filters.activeFilters, 'subcategory.items[]')?.subOptions.some(({ value }) =>
    FOOD_SUBCATEGORIES.some((food) => food === value),
  );
  const isFurtherPageForEngines = !!window.isPreRender && (filters.page ?? 1) > 1;
  if (isFurtherPageForEngines || (!loading && reviews.length < FEWEST)) return null;
  return (
    <Band hasMoreResultsBelow={hasMoreResultsBelow}>
      <SearchReviewsCarousel filteredOnFood={!!isFood} reviews={reviews.slice(0, MOST)} />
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
            <SearchReviewCard
              className={styles.Card}
              guestName={review.guest_name}
              guestPhoto={review.guest_picture}
              hostName={review.host_name}
              hostPhoto={review.host_picture}
              hostUrl={review.host_pretty_url}
              created={new Date(review.created)}
              rating={review.rating}
              scale={review.scale}
              title={review.title}
              comment={review.comment}
              experienceTitle={review.experience?.title || review.experience_title_translated || review.experience_title}
              experienceUrl={review.experience?.pretty_url}
            />
          </li>
        ))}
      </Carousel>
      <CarouselDots className={styles.Dots} length={reviews.length} activeIndex={activeIndex} onDotClick={setScrollTo} />
    </>
  );
}
