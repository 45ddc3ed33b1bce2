/*
 * Invites the reader to the list of online experiences with a short text, a button and a picture.
 * The button reports the click to analytics and leads to the list, while the window's width picks
 * the size of the picture.
 */
import { Analytics } from 'core/analytics/analytics';
import { useWindowSize } from 'core/browser/use-window-size';
import { settings } from 'core/settings';
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './OnlineTeaserBlock.module.css';

/**
 * Both bounds belong to the larger side: 767 gives 373 by 240, 768 gives 498 by 320, and 1199
 * gives 708 by 455. The proportions stay nearly the same, so the crop shows about the same part of
 * the picture.
 */
function screenSize(width: number) {
  if (width < 768) return { width: 373, height: 240 };
  return width < 1199 ? { width: 498, height: 320 } : { width: 708, height: 455 };
}

/** Leads from the information to the experiences themselves. */
export function OnlineTeaserBlock() {
  // The image and its crop both take this one size, so they can't drift apart.
  const size = screenSize(useWindowSize().width);
  return (
    <section className={styles.Container}>
      <PageContainer className={styles.Content}>
        <div>
          <LogoWordmark width={117} height={18} className={styles.Logo} aria-label="Tavendi" />
          <h2 className={styles.Title}>
            Experience the world <span>from your home</span>
          </h2>
          <p className={styles.Text}>
            Join an online experience with friends and family. From cooking classes to yoga sessions with local hosts around the
            world.
          </p>
          <LinkButton inverted size="L" to="/online/" onClick={() => Analytics.track('Tavendi live stream', 'Go to experiences')}>
            See all online experiences
          </LinkButton>
        </div>
        <LazyImage
          animate
          draggable={false}
          containerClass={styles.Picture}
          src={`${settings.pictures}website/ipad-general-optimized`}
          {...size}
          options={{ ...size, crop: 'fill' }}
        />
      </PageContainer>
    </section>
  );
}
