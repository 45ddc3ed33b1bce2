/*
 * Shows the top experiences on phones as a full-width slideshow that turns by itself. A hook owns
 * the slider: it loads the library after mounting, builds the slider on the frame, keeps the
 * current index for the dots, and runs a timer while the section is in view. A touch or focus
 * inside the frame stops the timer for as long as the component stays mounted. Slides mount their
 * photos when they come near, a blurred one together with the sharp one.
 */
import type { EmblaCarouselType } from 'embla-carousel';
import { useEffect, useRef, useState } from 'react';
import { prefersReducedMotion } from 'core/browser/prefers-reduced-motion';
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { ExperienceLink } from 'modules/experience/components/card/ExperienceLink';
import { FactLine } from 'modules/experience/components/card/FactLine';
import { HostAvatarsPair } from 'modules/experience/components/card/HostAvatarsPair';
import { useHostsText } from 'modules/experience/components/card/use-hosts-text';
import { getExperienceDuration, getPhotoText, getSubCategoryText } from 'modules/experience/experience-texts';
import { usePricePerPerson, type Party } from 'modules/experience/use-price-per-person';
import { CarouselDots } from 'modules/ui/components/pictures/CarouselDots';
import { Image } from 'modules/ui/components/pictures/Image';
import { useBreakpoint } from 'modules/ui/responsive';
import { HERO_IMAGE_SIZES } from 'modules/discovery/hero-image-sizes';
import { SmallUSPBanner } from '../banners/SmallUSPBanner';
import { reportTopResult } from './report-top-result';
import styles from './TopSearchesMobile.module.css';

/**
 * Milliseconds between two turns.
 */
const PAUSE = 6000;

/**
 * Turns the slides by itself while they are on screen, round and round, until somebody takes over; not at all for people who
 * want no motion. What moves them comes after the first one, which is there to be looked at.
 */
function useTurningSlides() {
  // Filled by React when the markup is mounted and null again after it is gone, which the import
  // below relies on.
  const frame = useRef<HTMLDivElement>(null);
  const [slider, setSlider] = useState<EmblaCarouselType>();
  const [current, setCurrent] = useState(0);
  const [watch, isInView] = useInView();
  const [isTakenOver, setIsTakenOver] = useState(false);

  useEffect(() => {
    // The library is fetched apart from the rest, so the slides are there before it arrives. A
    // failed load ends in undefined: the slides then stay without a slider, and the cleanup has no
    // rejection to deal with.
    const made = import('embla-carousel').then(
      ({ default: createSlider }) => {
        // The component may be gone by the time the library has loaded; then there is no element,
        // and no slider is made. Looping lets the timer go on from the last slide to the first.
        const created = frame.current ? createSlider(frame.current, { loop: true, duration: 20 }) : undefined;
        // Swipes, dots and the timer all move the slider itself, so the active dot follows this
        // event and is not set by any of them.
        created?.on('select', () => setCurrent(created.selectedScrollSnap()));
        created?.on('pointerDown', () => setIsTakenOver(true));
        setSlider(created);
        return created;
      },
      () => undefined,
    );
    // Goes through the promise because the slider may not exist yet when the cleanup runs.
    return () => void made.then((created) => created?.destroy());
  }, []);

  useEffect(() => {
    // The motion setting is read when the effect runs, so a change to it counts from the next run
    // on.
    const isStill = isTakenOver || !isInView || prefersReducedMotion();
    if (!slider || isStill) return undefined;
    const turning = setInterval(() => slider.scrollNext(), PAUSE);
    // Clears the old timer before another starts, so two never turn the slides side by side.
    // Coming back into view therefore begins with a full pause.
    return () => clearInterval(turning);
  }, [slider, isInView, isTakenOver]);
  // Until the slider is there, going to a slide does nothing.
  return { frame, watch, current, takeOver: () => setIsTakenOver(true), goTo: (index: number) => slider?.scrollTo(index) };
}

/** The top things to do on a phone: one picture fills the width, then the next. */
export function TopSearchesMobile({ experiences, ...party }: Party & { experiences: readonly Experience[] }) {
  const { frame, watch, current, takeOver, goTo } = useTurningSlides();
  if (!experiences.length) return null;
  return (
    <>
      <section ref={watch} className={styles.TopSearchesMobile}>
        <div ref={frame} className={styles.Window} onFocus={takeOver}>
          <ul className={styles.Slides}>
            {experiences.map((experience, index) => (
              <li key={experience.id} className={styles.MobileTopSearchesListItem}>
                <Slide experience={experience} listPosition={index + 1} {...party} />
              </li>
            ))}
          </ul>
        </div>
        <CarouselDots className={styles.Dots} length={experiences.length} activeIndex={current} onDotClick={goTo} />
      </section>
      <SmallUSPBanner />
    </>
  );
}

function Slide({ experience, listPosition, ...party }: Party & { experience: Experience; listPosition: number }) {
  const { t } = useTranslation();
  // A photo is mounted once its slide is within 500px above or beside the window or 1500px below
  // it, and then stays. The first slide alone is passed as assumed.
  const [watch, isVisible] = useInView({ rootMargin: '500px 500px 1500px', triggerOnce: true, assumed: listPosition === 1 });
  const price = usePricePerPerson(experience, party);
  return (
    <div ref={watch} className={styles.ExperienceItem}>
      {isVisible && <Photo url={experience.mainPhoto} alt={getPhotoText(experience)} />}
      <div className={styles.ExperienceDetails}>
        <p className={styles.TopDetails}>
          <FactLine
            facts={[t('Common.Pricing.pp', { price }), getSubCategoryText(experience), getExperienceDuration(experience)]}
          />
        </p>
        <h2 className={styles.Title}>
          <ExperienceLink experience={experience} className={styles.Link} onClick={() => reportTopResult(experience)}>
            {listPosition} | {experience.title}
          </ExperienceLink>
        </h2>
        <div className={styles.BottomDetails}>
          {experience.is_originals && experience.hosts.length > 1 && <Hosts experience={experience} />}
          <span className={styles.Button}>{t('UserEnvironment.Navigation.showMore')}</span>
        </div>
      </div>
    </div>
  );
}

/**
 * A component of its own, so that the hook for the text runs just for slides that show hosts:
 * originals with more than one.
 */
function Hosts({ experience }: { experience: Experience }) {
  return (
    <>
      <HostAvatarsPair experienceId={experience.id} hosts={experience.hosts} />
      <p className={styles.HostText}>{useHostsText(experience, 'OriginalsItem.Details.withHostOrOtherLocalHosts')}</p>
    </>
  );
}

/** The sharp picture comes over a blurred one that is there at once. */
function Photo({ url, alt }: { url: string; alt: string }) {
  // The size for this breakpoint is given both as props of the picture and as options for the
  // file, so the two agree. A change of breakpoint asks for another size.
  const size = HERO_IMAGE_SIZES[useBreakpoint()];
  // Asks for a picture of 10 by 10 pixels, so that little has to load before something can be
  // seen.
  const placeholder = { width: 10, height: 10, gravity: 'auto', quality: 'auto', dpr: 1, responsive: false } as const;
  return (
    <figure className={styles.Container}>
      <Image animate className={styles.BlurryImage} src={url} options={placeholder} />
      <Image animate className={styles.MainImage} src={url} alt={alt} {...size} options={{ ...size, crop: 'fill' }} />
    </figure>
  );
}
