/*
 * Advertises the live streams for companies with fixed English text, marked as English for screen
 * readers and browsers whatever the language of the page. The picture waits until its box comes
 * near the window; until then NoScriptImage stands there with the same props.
 */
import { useInView } from 'core/browser/use-in-view';
import { settings } from 'core/settings';
import { VideoCameraIcon } from 'modules/icons/components/VideoCameraIcon';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Image } from 'modules/ui/components/pictures/Image';
import { NoScriptImage } from 'modules/ui/components/pictures/NoScriptImage';
import styles from './LiveStreamBanner.module.css';

/**
 * Shared by both image components, so that they describe the same picture at the same size. The
 * constant assertion keeps 'fill' a literal type rather than a plain string.
 */
const PICTURE = {
  src: `${settings.pictures}streaming/assets/livestream-2-screens.png`,
  alt: 'Tavendi livestreams on tablets',
  options: { width: 746, height: 410, crop: 'fill' },
  width: 746,
  height: 410,
} as const;

/** What there is for companies. The offer is made in English only. */
export function LiveStreamBanner() {
  // Near means within 200 pixels of the window, and triggerOnce keeps the picture in place after
  // it has scrolled away again.
  const [watch, isNear] = useInView({ rootMargin: '200px', triggerOnce: true });
  return (
    <section lang="en" className={styles.LiveStreamBanner}>
      <PageContainer className={styles.Columns}>
        <div>
          <p className={styles.Intro}>Get a taste of Tavendi!</p>
          <h2 className={styles.Title}>
            <VideoCameraIcon className={styles.Icon} />
            Live streams that take you on a <span className={styles.Highlighted}>journey around the world</span>
          </h2>
          <p>
            Join our locals virtually as they share their passions at <a href={settings.teamsPage}>Tavendi For Teams</a>
          </p>
        </div>
        <div ref={watch} className={styles.Picture}>
          {isNear ? <Image animate {...PICTURE} /> : <NoScriptImage {...PICTURE} />}
        </div>
      </PageContainer>
    </section>
  );
}
