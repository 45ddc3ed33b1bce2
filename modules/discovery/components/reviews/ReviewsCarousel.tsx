import { useState, type ReactNode } from 'react';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { CarouselDots } from 'modules/ui/components/pictures/CarouselDots';
import styles from './ReviewsCarousel.module.css';

interface Props<Review> {
  reviews: readonly Review[];
  /** Draws one as a card, with a style class that fills its place. */
  children: (review: Review, className: string) => ReactNode;
}

/** What guests wrote, three at a time in wide windows, with a dot for each. */
export function ReviewsCarousel<Review extends { id: string }>({ reviews, children }: Props<Review>) {
  const [activeIndex, setActiveIndex] = useState(0);
  /** Forgotten once the carousel has come to rest, so that the same dot leads there again. */
  const [scrollTo, setScrollTo] = useState<number>();
  const rest = (index: number) => {
    setActiveIndex(index);
    setScrollTo(undefined);
  };
  const goTo = (index: number) => {
    setActiveIndex(index);
    setScrollTo(index);
  };
  return (
    <>
      <Carousel className={styles.Carousel} scrollTo={scrollTo} onSlide={rest}>
        {reviews.map((review) => (
          <li key={review.id} className={styles.CarouselItem}>
            {children(review, styles.Card!)}
          </li>
        ))}
      </Carousel>
      <CarouselDots className={styles.Dots} length={reviews.length} activeIndex={activeIndex} onDotClick={goTo} />
    </>
  );
}
