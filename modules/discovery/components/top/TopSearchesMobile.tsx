import useEmblaCarousel from 'embla-carousel-react';
import { useEffect, useState } from 'react';
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { ExperienceLink } from 'modules/experience/components/card/ExperienceLink';
import { HostAvatarsPair } from 'modules/experience/components/card/HostAvatarsPair';
import { Separator } from 'modules/experience/components/card/Separator';
import { getExperienceDuration, getPhotoText, getSubCategoryText } from 'modules/experience/experience-texts';
import { usePricePerPerson, type Party } from 'modules/experience/use-price-per-person';
import { Image } from 'modules/ui/components/pictures/Image';
import { useBreakpoint } from 'modules/ui/responsive';
import { HERO_IMAGE_SIZES } from 'modules/discovery/hero-image-sizes';
import { SmallUSPBanner } from '../banners/SmallUSPBanner';
import { CarouselDots } from '../reviews/CarouselDots';
import { reportTopResult } from './report-top-result';
import styles from './TopSearchesMobile.module.css';

const PAUSE = 6000;

/** Turns the slides by itself until somebody takes over; not at all for people who want no motion. */
function useTurningSlides() {
  const [ref, carousel] = useEmblaCarousel({ loop: true, duration: 20 });
  const [current, setCurrent] = useState(0);
  useEffect(() => {
    if (!carousel) return undefined;
    const follow = () => setCurrent(carousel.selectedScrollSnap());
    carousel.on('select', follow);
    const isStill = window.matchMedia('(prefers-reduced-motion: reduce)').matches;
    const turning = isStill ? undefined : setInterval(() => carousel.scrollNext(), PAUSE);
    const stop = () => clearInterval(turning);
    const slides = carousel.rootNode();
    slides.addEventListener('focusin', stop);
    carousel.on('pointerDown', stop);
    return () => {
      stop();
      slides.removeEventListener('focusin', stop);
      carousel.off('select', follow).off('pointerDown', stop);
    };
  }, [carousel]);
  return { ref, current, goTo: (index: number) => carousel?.scrollTo(index) };
}

/** The top things to do on a phone: one picture fills the width, then the next. */
export default function TopSearchesMobile({ experiences, ...party }: Party & { experiences: readonly Experience[] }) {
  const { ref, current, goTo } = useTurningSlides();
  if (!experiences.length) return null;
  return (
    <>
      <section className={styles.TopSearchesMobile}>
        <div ref={ref} className={styles.Window}>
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
  const [watch, isVisible] = useInView({ rootMargin: '500px 500px 1500px', triggerOnce: true });
  const price = usePricePerPerson(experience, party);
  return (
    <div ref={watch} className={styles.ExperienceItem}>
      {isVisible && <Photo url={experience.mainPhoto} alt={getPhotoText(experience)} />}
      <div className={styles.ExperienceDetails}>
        <p className={styles.TopDetails}>
          {t('Common.Pricing.pp', { price })}
          <Separator />
          {getSubCategoryText(experience)}
          <Separator />
          {getExperienceDuration(experience)}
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

function Hosts({ experience: { id, hosts } }: { experience: Experience }) {
  const { t } = useTranslation();
  return (
    <>
      <HostAvatarsPair experienceId={id} hosts={hosts} />
      <p className={styles.HostText}>
        {t('OriginalsItem.Details.withHostOrOtherLocalHosts', { firstName: hosts[0]!.firstName, nrOfHosts: hosts.length })}
      </p>
    </>
  );
}

/** The sharp picture comes over a blurred one that is there at once. */
function Photo({ url, alt }: { url: string; alt: string }) {
  const size = HERO_IMAGE_SIZES[useBreakpoint()];
  const placeholder = { width: 10, height: 10, gravity: 'auto', quality: 'auto', dpr: 1, responsive: false } as const;
  return (
    <figure className={styles.Container}>
      <Image animate className={styles.BlurryImage} src={url} options={placeholder} />
      <Image animate className={styles.MainImage} src={url} alt={alt} {...size} options={{ ...size, crop: 'fill' }} />
    </figure>
  );
}
