/*
 * Explains in three cards how a guest finds, books and enjoys an online experience, and ends with
 * a button to the list. The width of the window decides the dimensions of each picture, and the
 * mobile check whether the first card lies horizontally. The second and third card share a column
 * beside the first in the markup.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useWindowSize } from 'core/browser/use-window-size';
import { settings } from 'core/settings';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './HowItWorks.module.css';
import { StepCard } from './StepCard';

/**
 * The first card has three picture sizes, where the others have two. The bounds belong to the
 * smaller side: 769 gives 632 by 648, 768 gives 351 by 360, and 480 gives 270 by 277.
 */
function firstPictureSize(width: number) {
  if (width > 768) return { width: 632, height: 648 };
  return width > 480 ? { width: 351, height: 360 } : { width: 270, height: 277 };
}

/** Three steps to an online experience. */
export function HowItWorks() {
  // Read through a hook, so the sizes are picked anew when the component renders with another
  // width.
  const { width } = useWindowSize();
  const isMobile = useIsMobile();
  // A plain function that returns markup, not a component: defined in here as a component, it
  // would be a new type at each render and its images would mount again. The size goes in twice,
  // as the dimensions of the image and for its crop, so that both have the same proportions.
  const picture = (name: string, size: { width: number; height: number }) => (
    <LazyImage
      animate
      draggable={false}
      containerClass={styles.Photo}
      src={`${settings.pictures}website/${name}`}
      {...size}
      options={{ ...size, crop: 'fill' }}
    />
  );
  return (
    <PageContainer className={styles.HowItWorks}>
      <h1 className={styles.Title}>
        This is <span>how it works</span>
      </h1>
      <p className={styles.Caption}>
        Create your own one-of-a-kind interactive virtual experiences with one of our locals around the world.
      </p>
      <div className={styles.Columns}>
        <StepCard
          horizontal={!isMobile}
          ordinal={1}
          title="Find your experience"
          description="Browse and choose your favorite online experience. Your host can answer all your questions!"
        >
          {picture('online-streaming-local.jpg', firstPictureSize(width))}
        </StepCard>
        <div className={styles.Column}>
          <StepCard ordinal={2} title="Easily Book" description="Ready to book? Choose your preferred date and time.">
            {picture('app-screenshot-online.jpg', width < 768 ? { width: 300, height: 349 } : { width: 380, height: 443 })}
          </StepCard>
          <StepCard
            ordinal={3}
            title="Enjoy with friends online"
            description="Invite friends and family on your private experience! The link to your video call will work on any device."
          >
            {picture('online-video-call.jpg', width < 768 ? { width: 373, height: 240 } : { width: 580, height: 373 })}
          </StepCard>
        </div>
      </div>
      <LinkButton gradient size="L" className={styles.Button} to="/online/">
        Get started
      </LinkButton>
    </PageContainer>
  );
}
