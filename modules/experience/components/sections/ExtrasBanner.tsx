/*
 * Advertises one extra of a tour with an intro, up to three photos, and a text on its duration and
 * price. The breakpoint decides between a narrow and a wide layout, and ExtraPhotos picks the
 * photo sizes by that and by their number. The photos are rendered, and the view is tracked, only
 * once their box comes near the viewport.
 */
import clsx from 'clsx';
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useInView } from 'core/browser/use-in-view';
import { formatDuration } from 'core/i18n/duration-text';
import type { Experience, ExperienceExtra } from 'core/records/experience';
import { NumberIcon } from 'modules/icons/components/NumberIcon';
import { Image } from 'modules/ui/components/pictures/Image';
import { Strong } from 'modules/ui/components/text/Strong';
import { useBreakpoint } from 'modules/ui/responsive';
import styles from './ExtrasBanner.module.css';

/**
 * Width comes first, as ExtraPhotos reads the pair by position. In the tables below, the row at
 * index n - 1 holds exactly n sizes, one for each photo; a new row has to keep to this.
 */
type Size = readonly [width: number, height: number];

/** By the number of photos, from one to three. */
const NARROW: readonly (readonly Size[])[] = [
  [[382, 216]],
  [[216, 216], [162, 216]],
  [[216, 216], [162, 106], [162, 106]],
]; // prettier-ignore
const WIDE: readonly (readonly Size[])[] = [
  [[320, 428]],
  [[320, 212], [320, 212]],
  [[320, 320], [158, 104], [158, 104]],
]; // prettier-ignore

/** Advertises what guests may add to the tour: its first extra. */
export default function ExtrasBanner({ experience, extra }: { experience: Experience; extra: ExperienceExtra }) {
  // Not a single width limit: xs and md are narrow, while sm, which lies between them, gets the
  // wide layout.
  const isNarrow = ['xs', 'md'].includes(useBreakpoint());
  // The duration is divided by 60 before it is formatted, so 90 is passed on as 1.5.
  const { title, description, duration, pricing } = extra;
  // Without pricing, or without an origin price in it, this is undefined and the sentence on the
  // price is left out. Comparing with undefined instead of testing for truth keeps a price of 0 on
  // show.
  const price = pricing?.advertised_price_origin?.amount.value;
  return (
    <section className={clsx(styles.ExtrasBanner, isNarrow && styles.Narrow)}>
      <div className={styles.Intro}>
        <Strong weight="semi-bold" color="razzmatazz">
          Customers added this to their booking
        </Strong>
        <p>
          <Strong>Extend your tour</Strong>&nbsp;{description}
        </p>
      </div>
      <ExtraPhotos extra={extra} isNarrow={isNarrow} />
      <div>
        <p>
          <Strong weight="semi-bold">
            {formatDuration(duration / 60)} extra. {title}.
          </Strong>
          &nbsp;Try it out with your local guide right after your {experience.title}
        </p>
        {price !== undefined && (
          <p className={styles.Price}>
            <NumberIcon number={1} className={styles.Hand} />
            You can add this to your booking during checkout for €{price} per person
          </p>
        )}
      </div>
    </section>
  );
}

/**
 * The box itself is rendered from the start, since useInView needs an element to watch; the photos
 * join it later.
 */
function ExtraPhotos({ extra, isNarrow }: { extra: ExperienceExtra; isNarrow: boolean }) {
  // The margins are 200px at the top and sides and 500px at the bottom, so photos further down
  // begin to load well before they are scrolled to. triggerOnce keeps them in place afterwards.
  const [watch, isNear] = useInView({ rootMargin: '200px 200px 500px', triggerOnce: true });
  const photos = extra.items.slice(0, 3);
  // Three photos in the narrow layout give NARROW[2], whose second size is 162 by 106. Without
  // photos the index is -1 and sizes is undefined, but then the map below has nothing to go
  // through and doesn't read it.
  const sizes = (isNarrow ? NARROW : WIDE)[photos.length - 1];
  useEffect(() => {
    if (isNear) Analytics.track(window.currentPageCategory, 'View', 'Extras banner');
  }, [isNear]);
  return (
    <div ref={watch} className={clsx(styles.Photos, photos.length === 1 && styles.Single)}>
      {isNear &&
        photos.map(({ photo }, index) => {
          // Both assertions rest on the slice to three photos and on each row having as many sizes
          // as there are photos.
          const [width, height] = sizes![index]!;
          // Used for the element and for the picture's options alike, so the two sizes stay equal.
          const size = { width, height };
          return (
            <Image
              key={photo.url}
              animate
              src={photo.url}
              alt={`upsell image ${index}`}
              {...size}
              options={{ ...size, crop: 'fill' }}
            />
          );
        })}
    </div>
  );
}
