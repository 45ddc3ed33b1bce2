/*
 * Promotes the online experiences with a text, a button and two pictures. The section itself is
 * watched, and its pictures are mounted only once it comes near the window. The width of the
 * window picks one set of sizes, which then serves the request for the picture, its attributes and
 * the box that holds its place.
 */
import { Analytics } from 'core/analytics/analytics';
import { useInView } from 'core/browser/use-in-view';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './OnlineExperienceBanner.module.css';

const report = () => Analytics.track(window.currentPageCategory, 'Click', 'Online experience banner');

/** Leads to the experiences that need no journey. */
export function OnlineExperienceBanner() {
  const { t } = useTranslation();
  // The margins read top, sides, bottom: the section counts as near while it is still up to 800
  // pixels below the window, but only 200 above it. That gives the pictures time to arrive before
  // a reader scrolling down gets there.
  const [watch, isNear] = useInView({ rootMargin: '200px 200px 800px', triggerOnce: true });
  const isNarrow = useIsMobile(992);
  // Both the request and the layout use these numbers. The box takes its aspect ratio from the
  // tablet picture, 609 / 405 when wide and 285 / 188 when narrow, so the text around it does not
  // jump when the pictures are mounted.
  const tablet = isNarrow ? { width: 285, height: 188 } : { width: 609, height: 405 };
  const herbs = isNarrow ? { width: 144, height: 107 } : { width: 192, height: 142 };
  return (
    <section ref={watch} className={styles.OnlineExperienceBanner}>
      <PageContainer className={styles.Columns}>
        <div>
          <p className={styles.Logo}>
            <LogoWordmark width={101} height={15} aria-label="Tavendi" /> <b className={styles.Live}>Live</b>
          </p>
          <h2 className={styles.Title}>{t('Homepage.OnlineExperienceBanner.title')}</h2>
          <p className={styles.Text}>{t('Homepage.OnlineExperienceBanner.text')}</p>
          <LinkButton inverted to="/online/" onClick={report}>
            {t('Homepage.OnlineExperienceBanner.link')}
          </LinkButton>
        </div>
        <div className={styles.Pictures} style={{ aspectRatio: `${tablet.width} / ${tablet.height}` }}>
          {isNear && (
            <>
              <Image
                animate
                className={styles.Tablet}
                src={`${settings.pictures}website/online/tablet-session`}
                alt="A tablet with hosts of a live online experience"
                options={{ ...tablet, crop: 'fill' }}
                {...tablet}
              />
              <Image
                animate
                className={styles.Herbs}
                src={`${settings.pictures}website/garlic-herbs-onion`}
                alt="Garlic, onion and herbs"
                options={{ ...herbs, crop: 'fill' }}
                {...herbs}
              />
            </>
          )}
        </div>
      </PageContainer>
    </section>
  );
}
