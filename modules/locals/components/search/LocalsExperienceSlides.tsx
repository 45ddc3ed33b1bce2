/*
 * Draws experiences as a looping slider with arrows and dots. All movement goes through the slider
 * that useLoopSlider returns, and current comes back from it to decide which slide is open.
 * Arrows, dots and the hook itself thus share one position, and none is kept here. Titles, reviews
 * and links are in the page from the start, while pictures and host lines wait for isNear.
 */
import clsx from 'clsx';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { SliderArrowButton } from 'modules/experience/components/sections/SliderArrowButton';
import { getPhotoText, getReviewsText } from 'modules/experience/experience-texts';
import { experiencePath } from 'modules/experience/route-id';
import { Link } from 'modules/ui/components/buttons/Link';
import { CarouselDots } from 'modules/ui/components/pictures/CarouselDots';
import { Image } from 'modules/ui/components/pictures/Image';
import { useLoopSlider } from 'modules/ui/components/pictures/use-loop-slider';
import { Rating } from 'modules/ui/components/text/Rating';
import { ExperienceHostLine } from './ExperienceHostLine';
import styles from './LocalsExperienceSlides.module.css';

interface Props {
  experiences: readonly Experience[];
  /** False leaves pictures and movement for later. */
  isNear: boolean;
}

/** Experiences that follow each other round and round. Only the one in the middle tells about itself. */
export function LocalsExperienceSlides({ experiences, isNear }: Props) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // Both sizes are close to four to three. The same numbers set the drawn size and the crop asked
  // of the image, so the two agree.
  const size = isMobile ? { width: 220, height: 165 } : { width: 546, height: 410 };
  // The slider can be missing, which is why each call below uses ?. and a click then does nothing.
  // Centre alignment is what makes the current slide the middle one.
  const { frame, slider, current } = useLoopSlider<HTMLDivElement>(isNear, { align: 'center' });
  // Every slide but the current one is inert, so neither a click nor the Tab key reaches a link in
  // details that are not shown. The index in the list, the current slide and the dots all count
  // from 0: with five experiences, the last dot calls scrollTo(4). Phones get no arrow buttons and
  // keep the dots.
  return (
    <div>
      <div className={styles.Slider}>
        <div ref={frame} className={styles.Frame}>
          <ul className={styles.Slides}>
            {experiences.map((experience, index) => (
              <li key={experience.id} className={styles.SliderItem} inert={index !== current}>
                <div className={styles.Picture}>
                  {isNear && (
                    <Image
                      animate
                      src={experience.mainPhoto}
                      alt={getPhotoText(experience)}
                      {...size}
                      options={{ ...size, crop: 'fill' }}
                    />
                  )}
                </div>
                <div className={clsx(styles.ExperienceDetails, index === current && styles.ShowDetails)}>
                  {isNear && <ExperienceHostLine {...experience} />}
                  <p className={styles.ExperienceTitle}>{experience.title}</p>
                  <p className={styles.Reviews}>
                    <Rating usePartials rating={experience.aggregates.experience_rating} /> (
                    {getReviewsText(experience.aggregates.reviews_count)})
                  </p>
                  <Link className={styles.Button} to={experiencePath(experience)}>
                    {t('LocalSearch.ExperienceSlider.checkExperience')} &gt;
                  </Link>
                </div>
              </li>
            ))}
          </ul>
        </div>
        {!isMobile && (
          <>
            <SliderArrowButton previous className={clsx(styles.Arrow, styles.Previous)} onClick={() => slider?.scrollPrev()} />
            <SliderArrowButton className={clsx(styles.Arrow, styles.Next)} onClick={() => slider?.scrollNext()} />
          </>
        )}
      </div>
      <CarouselDots
        className={styles.Dots}
        length={experiences.length}
        activeIndex={current}
        onDotClick={(index) => slider?.scrollTo(index)}
      />
    </div>
  );
}
