/*
 * Cycles through the slides and crossfades between them. Up to two images are mounted: the last
 * one shown, and the current one above it, which waits until it has loaded.
 */
import clsx from 'clsx';
import { useEffect, useState } from 'react';
import { prefersReducedMotion } from 'core/browser/prefers-reduced-motion';
import { useBreakpoint } from 'modules/ui/responsive';
import { HERO_SLIDES, heroPicture } from './hero-slides';
import styles from './HeroBackground.module.css';

const EACH = 10_000;

/** The scenes behind the search, one after the other. The next one fades in over the last, once it is there. */
export function HeroBackground() {
  const sizeClass = useBreakpoint();
  const [index, setIndex] = useState(0);
  useEffect(() => {
    // Guests who prefer reduced motion stay on the first slide, since no timer is started.
    if (prefersReducedMotion()) return undefined;
    const timer = setInterval(() => setIndex((now) => (now + 1) % HERO_SLIDES.length), EACH);
    return () => clearInterval(timer);
  }, []);

  const slide = HERO_SLIDES[index]!;
  const picture = heroPicture(slide, sizeClass);
  // Starts equal to the current picture, so the first one shows without a fade. Later it catches
  // up only when the fade ends, and the lower image is then removed.
  const [last, setLast] = useState(picture);
  const [loaded, setLoaded] = useState('');
  const isFirst = last.src === picture.src;
  return (
    <figure className={styles.HeroBackground} style={{ backgroundColor: slide.color }}>
      {!isFirst && <img key={last.src} {...last} alt="" className={styles.Picture} />}
      <img
        key={picture.src}
        {...picture}
        alt=""
        fetchPriority="high"
        className={clsx(styles.Picture, !isFirst && loaded !== picture.src && styles.Waiting)}
        onLoad={() => setLoaded(picture.src)}
        onError={({ currentTarget }) => currentTarget.setAttribute('hidden', '')}
        onTransitionEnd={() => setLast(picture)}
      />
    </figure>
  );
}
