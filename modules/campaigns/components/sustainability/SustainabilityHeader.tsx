/*
 * Opens the sustainability page with a large photo that carries the title, a short pledge and a
 * link to the brand video. The breakpoint picks the photo's crop, and the photo is fetched with
 * high priority. Two chevrons at the end point down the page.
 */
import { settings } from 'core/settings';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { PlayIcon } from 'modules/icons/components/PlayIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import type { CloudinaryOptions } from 'modules/ui/components/pictures/cloudinary-url';
import { WordsOnPhoto } from 'modules/ui/components/pictures/WordsOnPhoto';
import { useBreakpoint } from 'modules/ui/responsive';
import type { SizeClass } from 'modules/ui/size-class';
import styles from './SustainabilityHeader.module.css';

/**
 * The shape follows the window: upright on xs, square on sm, 3:2 on md and 16:9 on lg and xl.
 * These entries hold sizes only; the crop mode is added where the photo is built.
 */
const SIZES: Record<SizeClass, CloudinaryOptions> = {
  xs: { width: 600, height: 900 },
  sm: { width: 1024, height: 1024 },
  md: { width: 1200, height: 800 },
  lg: { width: 1600, height: 900 },
  xl: { width: 1920, height: 1080 },
};

/** Fills the window. */
export function SustainabilityHeader() {
  // useBreakpoint is called while the photo's options are put together, which happens on every
  // render. Making the photo conditional would make the hook conditional too, which React doesn't
  // allow. The link carries modal: true in its location state and not in the address, so the same
  // address opened directly comes without it.
  return (
    <WordsOnPhoto
      className={styles.Header}
      photo={{
        src: `${settings.pictures}website/sustainability/kyoto-mountain`,
        options: { ...SIZES[useBreakpoint()], crop: 'fill' },
        fetchPriority: 'high',
      }}
    >
      <PageContainer className={styles.Container}>
        <div className={styles.ContentContainer}>
          <h1 className={styles.Title}>
            Our road.
            <br />
            To better travel.
          </h1>
          <p className={styles.Paragraph}>
            We love to travel, and we'd like to go on.
            <br />
            So let's look where we step.
            <br />
            We vow to let the world travel with care for people, the environment and purpose.
          </p>
          <Link to={{ pathname: '/brand-video/', state: { modal: true } }} className={styles.Link}>
            About Tavendi <PlayIcon />
          </Link>
        </div>
        <div className={styles.ScrollIcon}>
          <ChevronIcon direction="bottom" width={24} height={14} className={styles.ChevronIconTop} />
          <ChevronIcon direction="bottom" width={24} height={14} className={styles.ChevronIconBottom} />
        </div>
      </PageContainer>
    </WordsOnPhoto>
  );
}
