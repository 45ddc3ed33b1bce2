/*
 * Shows the photos of an experience as an endless slider that moves on by itself, with arrows and,
 * if asked for, dots. At first only the first photo is drawn; once it has loaded, and while the
 * slider may run, the others are drawn too and the slider is switched on. The slider hook gives
 * back the current index, which marks the dot, makes the other slides inert and starts the timer
 * afresh. An urgent slider fetches its first photo with high priority, over a preview and without
 * animation.
 */
import clsx from 'clsx';
import { useEffect, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { prefersReducedMotion } from 'core/browser/prefers-reduced-motion';
import type { Picture } from 'core/records/pictures';
import { previewBackground } from 'modules/experience/preview-background';
import { useIsPointedAt } from 'modules/experience/use-is-pointed-at';
import { CarouselDots } from 'modules/ui/components/pictures/CarouselDots';
import { Image } from 'modules/ui/components/pictures/Image';
import { useLoopSlider } from 'modules/ui/components/pictures/use-loop-slider';
import styles from './PhotoSlider.module.css';
import { SliderArrowButton } from './SliderArrowButton';

/**
 * Milliseconds that a photo stays before the timer moves on to the next.
 */
const REST = 6000;

interface Props {
  photos: readonly Picture[];
  /** What each photo is asked for in. */
  width: number;
  height: number;
  alt: (photo: Picture) => string;
  /** While false only the first photo is fetched, and nothing moves. */
  isRunning?: boolean;
  /** The page's main picture, which is wanted before all others. */
  isUrgent?: boolean;
  hasDots?: boolean;
  className?: string;
}

/** Photos that follow each other, round and round, until somebody takes a hand. */
export function PhotoSlider(props: Props) {
  const { photos, width, height, alt, isRunning = true, isUrgent, hasDots, className } = props;
  // A single photo has no arrows, dots or timer.
  const isSlider = photos.length > 1;
  // Set by the load of any photo, the first being the only one drawn until then. It never goes
  // back to false, so later loads change nothing.
  const [hasStarted, setHasStarted] = useState(false);
  const [isHeld, hold] = useIsPointedAt();
  /** What moves the photos comes after the first one, which is there to be looked at. */
  const moves = isSlider && isRunning && hasStarted;
  const { frame, slider, current } = useLoopSlider<HTMLDivElement>(moves);

  // Stops while somebody points at the photos, and never starts for readers who prefer reduced
  // motion; arrows and dots work for them all the same. As current is among the dependencies, a
  // photo chosen by hand four seconds into the interval still gets its full six.
  useEffect(() => {
    if (!slider || isHeld || prefersReducedMotion()) return undefined;
    const timer = setInterval(() => slider.scrollNext(), REST);
    return () => clearInterval(timer);
    // Each photo gets its full time, also one that was chosen by hand.
  }, [slider, isHeld, current]);

  // The arrows are on the page before the slider is ready. A click then is tracked but moves
  // nothing, hence the optional calls.
  const move = (direction: 'next' | 'previous') => {
    Analytics.track('Experience page', `Photo Slider click ${direction}`);
    if (direction === 'next') slider?.scrollNext();
    else slider?.scrollPrev();
  };
  return (
    <div className={className} {...hold}>
      <div className={styles.Media}>
        <div ref={frame} className={styles.Frame}>
          <ul className={styles.Photos}>
            {photos.map((photo, index) => (
              <li
                key={photo.url}
                className={styles.Slide}
                inert={index !== current}
                style={isUrgent && index === 0 ? previewBackground(photo.url) : undefined}
              >
                {(index === 0 || moves) && (
                  <Image
                    animate={!isUrgent || index > 0}
                    fetchPriority={isUrgent && index === 0 ? 'high' : undefined}
                    loading={isUrgent ? undefined : 'lazy'}
                    className={styles.Photo}
                    src={photo.url}
                    alt={alt(photo)}
                    width={width}
                    height={height}
                    options={{ width, height, crop: 'fill' }}
                    onLoad={() => setHasStarted(true)}
                  />
                )}
              </li>
            ))}
          </ul>
        </div>
        {isSlider && (
          <>
            <SliderArrowButton previous className={clsx(styles.Arrow, styles.Previous)} onClick={() => move('previous')} />
            <SliderArrowButton className={clsx(styles.Arrow, styles.Next)} onClick={() => move('next')} />
          </>
        )}
      </div>
      {isSlider && hasDots && (
        <CarouselDots
          className={styles.Dots}
          length={photos.length}
          activeIndex={current}
          onDotClick={(index) => slider?.scrollTo(index)}
        />
      )}
    </div>
  );
}
