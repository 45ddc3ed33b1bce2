/*
 * Draws the top of the travel safety home page, with title, subtitle, destination search and
 * picture. A single check for small screens decides both the picture's size and the place of the
 * search bar: among the words on wide screens, below the whole header on small ones.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { pageSettings } from 'core/settings/pages';
import { useHeadingId } from 'modules/page/components/PageBody';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Image } from 'modules/ui/components/pictures/Image';
import { DestinationSearchBar } from './DestinationSearchBar';
import styles from './TravelSafelyHeader.module.css';

export function TravelSafelyHeader() {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // These numbers are used twice, for the image element and for the crop, so box and picture keep
  // the same proportions: 767 by 432 on small screens.
  const size = isMobile ? { width: 767, height: 432 } : { width: 620, height: 440 };
  return (
    <div>
      <header className={styles.Header}>
        <PageContainer className={styles.Container}>
          <div className={styles.Words}>
            <h1 id={useHeadingId()} className={styles.Title}>
              {t('TravelSafely.Home.title')}
            </h1>
            <h2 className={styles.Subtitle}>{t('TravelSafely.Home.subtitle')}</h2>
            {!isMobile && <DestinationSearchBar />}
          </div>
          <Image
            {...size}
            src={pageSettings.travelSafelyHeader}
            options={{ ...size, crop: 'fill' }}
            fetchPriority="high"
            className={styles.Picture}
          />
        </PageContainer>
      </header>
      {isMobile && <DestinationSearchBar />}
    </div>
  );
}
