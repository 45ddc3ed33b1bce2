/*
 * Lays the goal cards over a large desert picture. The cards come from the constant list of goals,
 * whose id is both the React key and the last part of the card's link. The picture picks its crop
 * by breakpoint, independently of the cards.
 */
import { settings } from 'core/settings';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import type { CloudinaryOptions } from 'modules/ui/components/pictures/cloudinary-url';
import { useBreakpoint } from 'modules/ui/responsive';
import type { SizeClass } from 'modules/ui/size-class';
import { SUSTAINABILITY_GOALS } from 'modules/campaigns/sustainability/goals';
import { GoalCard } from './GoalCard';
import styles from './GoalsSection.module.css';

/**
 * Gravity north holds on to the top edge, so what doesn't fit is cut from the bottom.
 */
const upper = (width: number, height: number): CloudinaryOptions => ({ width, height, gravity: 'north', crop: 'fill' });
/**
 * The reverse: the bottom edge is kept and the top is cut.
 */
const lower = (width: number, height: number): CloudinaryOptions => ({ width, height, gravity: 'south', crop: 'fill' });

/**
 * The two narrow classes get upright crops from the upper part of the picture, the three wider
 * ones landscape crops from the lower part. For example, xs asks for 600 by 768 and md for 1024 by
 * 800.
 */
const SIZES: Record<SizeClass, CloudinaryOptions> = {
  xs: upper(600, 768),
  sm: upper(768, 992),
  md: lower(1024, 800),
  lg: lower(1366, 1024),
  xl: lower(1920, 1080),
};

/**
 * A component of its own, so that a new breakpoint renders the picture again and not the cards.
 */
function DesertBackground() {
  // Width and height are taken from the same entry as the crop, so the element has the proportions
  // of the picture it receives.
  const options = SIZES[useBreakpoint()];
  return (
    <LazyImage
      forceInView
      src={`${settings.pictures}website/sustainability/dubai-adventure`}
      alt="Desert background"
      options={options}
      width={options.width}
      height={options.height}
      containerClass={styles.ImageContainer}
      className={styles.BackgroundImage}
    />
  );
}

/** What we do, goal by goal, before a picture that stays while the cards pass it. */
export const GoalsSection = () => (
  <section className={styles.Section}>
    <div className={styles.Behind}>
      <DesertBackground />
    </div>
    <PageContainer className={styles.Container}>
      <h2 className={styles.Title}>See how we turn words into action.</h2>
      <ul className={styles.Goals}>
        {SUSTAINABILITY_GOALS.map(({ id, title, intro, image, imageAlt }) => (
          <GoalCard key={id} title={title} paragraph={intro} image={image} alt={imageAlt} modalUrl={id} />
        ))}
      </ul>
    </PageContainer>
  </section>
);
