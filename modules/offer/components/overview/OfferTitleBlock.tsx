/*
 * Shows the base of the offer with its picture, and below it the title, each with its own way to
 * change it. In wide windows the title has a small button beside it, on a phone a link underneath,
 * both leading to the same step.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { missingIn } from 'modules/offer/compose-offer';
import { useOfferForm } from 'modules/offer/offer-form';
import { Link } from 'modules/ui/components/buttons/Link';
import { SmallEditButton } from 'modules/ui/components/buttons/SmallEditButton';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import { BaseExperienceImage } from '../start/BaseExperienceImage';
import { EditLink } from './OfferSection';
import styles from './OfferTitleBlock.module.css';

/** What the offer is based on, and what it is called. */
export function OfferTitleBlock({ showError }: { showError: boolean }) {
  const { t } = useTranslation();
  const { offer, request, experience, isPersonalized, isMobile, toEdit } = useOfferForm();
  const { title } = offer.trip_details;
  // Used twice: as the heading whenever the title is empty, even before sending, and as the error
  // below it once sending has failed and missingIn reports the title.
  const missing = t('PersonalizedOfferForm.TitlePage.emptyError');
  const editText = t('PersonalizedOfferForm.OverviewPage.editTitle');
  // Undefined for a personalized offer, which leaves the picture without a photo. When the
  // experience itself isn't there, the title falls back to the one in the request.
  const base = isPersonalized ? undefined : experience?.details;
  return (
    <section className={styles.TitleBlock}>
      <div className={styles.Base}>
        <BaseExperienceImage photo={base?.photos[0]?.url} />
        <div className={styles.ChangeExperienceBlock}>
          <p>{t('PersonalizedOfferForm.RequestPage.basedOnTitle')}</p>
          <b>
            {isPersonalized
              ? t('PersonalizedOfferForm.RequestPage.fullyPersonalized')
              : (base?.title ?? request.experience?.title)}
          </b>
          <Link to={toEdit('experience')}>{t('PersonalizedOfferForm.RequestPage.changeExperience')}</Link>
        </div>
      </div>
      <div className={styles.TitleContainer}>
        <h2 data-test-id="po-title">{title || missing}</h2>
        {!isMobile && <SmallEditButton link={toEdit('title')} label={editText} />}
      </div>
      {showError && missingIn(offer).title && <FieldError>{missing}</FieldError>}
      {isMobile && <EditLink step="title">{editText}</EditLink>}
    </section>
  );
}
