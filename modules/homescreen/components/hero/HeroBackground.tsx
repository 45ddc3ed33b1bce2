import clsx from 'clsx';
import { useEffect, useState } from 'react';
import { wantsStillness } from 'core/browser/wants-stillness';
import { settings } from 'core/settings';
import { createCloudinaryUrl } from 'modules/ui/components/pictures/cloudinary-url';
import { useBreakpoint, type SizeClass } from 'modules/ui/responsive';
import { HERO_SIZES, HERO_SLIDES, type HeroSlide } from './hero-slides';
import styles from './HeroBackground.module.css';

const EACH = 10_000;

/** The same part of a scene in the pixels that the screen has. */
function sourcesOf({ pictures, gravity }: HeroSlide, sizeClass: SizeClass) {
  const { width, height } = HERO_SIZES[sizeClass];
  const picture = settings.pictures + pictures[sizeClass];
  const source = (dpr?: number) => createCloudinaryUrl(picture, { width, height, crop: 'fill', gravity, dpr });
  return { src: source(), srcSet: [`${source()} ${width}w`, ...[2, 3].map((dpr) => `${source(dpr)} ${width * dpr}w`)].join() };
}

/** The scenes behind the search, one after the other. The next one fades in over the last, once it is there. */
export function HeroBackground() {
  const sizeClass = useBreakpoint();
  const [index, setIndex] = useState(0);
  useEffect(() => {
    if (wantsStillness()) return undefined;
    const timer = setInterval(() => setIndex((now) => (now + 1) % HERO_SLIDES.length), EACH);
    return () => clearInterval(timer);
  }, []);

  const slide = HERO_SLIDES[index]!;
  const picture = sourcesOf(slide, sizeClass);
  const [last, setLast] = useState(picture);
  const [loaded, setLoaded] = useState('');
  const isFirst = last.src === picture.src;
  return (
    <figure className={styles.HeroBackground} style={{ backgroundColor: slide.color }}>
      {!isFirst && <img key={last.src} sizes="100vw" {...last} alt="" className={styles.Picture} />}
      <img
        key={picture.src}
        sizes="100vw"
        {...picture}
        alt=""
        fetchPriority="high"
        className={clsx(styles.Picture, !isFirst && loaded !== picture.src && styles.Waiting)}
        onLoad={() => setLoaded(picture.src)}
        onTransitionEnd={() => setLast(picture)}
      />
    </figure>
  );
}
