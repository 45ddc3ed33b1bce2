/*
 * Tells readers how to phone or mail the customer service, beside a picture. Number and address
 * come from the settings, and each serves both as the text and as the target of its link.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './SupportBlock.module.css';

/**
 * Used for the picture's place on the page and for the image that is requested, so that the two
 * have the same proportions.
 */
const SIZE = { width: 382, height: 131 };

/** How to reach the customer service. */
export function SupportBlock() {
  const { t, rich } = useTranslation();
  // The number is shown as written, but loses its spaces in the link: "020 123 45" becomes
  // "tel:02012345".
  const { customerPhone, supportEmail } = settings;
  const help = <span className={styles.Highlighted}>{t('TravelSafely.Support.help')}</span>;
  return (
    <PageContainer component="section" className={styles.Container}>
      <div>
        <h2 className={styles.Title}>{rich('TravelSafely.Support.title', { help })}</h2>
        <p>{t('TravelSafely.Support.text')}</p>
        <ul className={styles.Ways}>
          <li>
            {t('TravelSafely.Support.phone')} <a href={`tel:${customerPhone.replaceAll(' ', '')}`}>{customerPhone}</a>
          </li>
          <li>
            {t('TravelSafely.Support.email')} <a href={`mailto:${supportEmail}`}>{supportEmail}</a>
          </li>
        </ul>
      </div>
      <LazyImage
        {...SIZE}
        src={`${settings.pictures}website/travel-safely/customers-outdoors`}
        options={{ ...SIZE, crop: 'fill' }}
        alt="Illustration of Tavendi customers"
        className={styles.Picture}
      />
    </PageContainer>
  );
}
