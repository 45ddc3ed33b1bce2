/*
 * Advertises experiences made to measure, with a picture and a button that opens more information.
 * The button is a link to the current page with a modal named in the query, so opening it is a
 * change of address and not of local state. The click is reported alongside.
 */
import { trackEvent } from 'core/analytics/track-event';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { pageSettings } from 'core/settings/pages';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './PersonalizeOfferBanner.module.css';

/**
 * Used for the drawn size and for the crop, so the picture arrives in the shape it is shown in.
 */
const SIZE = { width: 568, height: 380 };

const report = () =>
  trackEvent(
    {
      type: 'click',
      subject: 'open modal',
      value: { modalName: 'personalize offer information' },
      valueString: 'personalize offer information',
    },
    { category: 'Local Search', action: 'Read more', label: 'Personalize Offer Banner' },
  );

/** Tells that a local makes an experience to measure. */
export function PersonalizeOfferBanner() {
  const { t } = useTranslation();
  const { pathname, search } = useLocation();
  // Starts from the present query so that its other parameters survive: ?page=2 becomes
  // ?page=2&modal=personalize-offer. Using set replaces a modal that is already named, where
  // append would add a second one.
  const query = new URLSearchParams(search);
  query.set('modal', 'personalize-offer');
  return (
    <section className={styles.PersonalizeOfferBanner}>
      <div className={styles.BannerLeft}>
        <p className={styles.DidYouKnow}>{t('LocalSearch.PersonalizeBanner.didYouKnow')}</p>
        <h2 className={styles.Title}>{t('LocalSearch.PersonalizeBanner.title')}</h2>
        <p className={styles.Description}>{t('LocalSearch.PersonalizeBanner.description')}</p>
        <LinkButton invertedBorder size="S" className={styles.Button} to={{ pathname, search: `?${query}` }} onClick={report}>
          {t('LocalSearch.PersonalizeBanner.button')}
        </LinkButton>
      </div>
      <LazyImage
        animate
        containerClass={styles.BannerRight}
        className={styles.Image}
        src={pageSettings.personalizePicture}
        {...SIZE}
        options={{ ...SIZE, crop: 'fill' }}
      />
    </section>
  );
}
