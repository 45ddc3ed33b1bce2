/*
 * Shows the host what a guest has asked for, and leads on into the offer form. Request, offer,
 * experience and the `to` function that builds each target all come from `useOfferForm`, so the
 * screen keeps no state of its own. The footer button runs `start`, which may write the experience
 * into the offer before it navigates. The link to another experience only tracks the click and
 * navigates, and leaves the offer as it is.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { TripDetailsRows } from 'modules/booking/components/trip/TripDetailsRows';
import { offerFlux } from 'modules/offer/offer-flux';
import { useOfferForm } from 'modules/offer/offer-form';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { OfferFooter, OfferScreen } from '../frame/OfferScreen';
import { GuestMessage } from '../overview/GuestMessage';
import { BaseExperienceImage } from './BaseExperienceImage';
import styles from './OfferRequestScreen.module.css';

/** On a phone, the host first reads what the guest has asked for. */
export function OfferRequestScreen() {
  const { t } = useTranslation();
  const { request, offer, experience, isPersonalized, guestName, to } = useOfferForm();
  // Undefined without an experience, and also when its list of photos is empty.
  const photo = experience?.details.photos[0]?.url;
  const { requestDate, requestPeople } = request.parameters;

  function start() {
    Analytics.track('Create offer', 'Continue', 'Start page');
    // Whoever comes back to this page keeps what was changed since.
    if (experience && experience.id !== offer.experience_id) offerFlux().actions.offerrequest.updateOfferExperience(experience);
    // Comes after the update above, so the next page opens on an offer that already has its
    // experience. With an experience the host goes straight to the overview; without one the form
    // begins at the title.
    browserHistory.push(to(experience ? 'overview' : 'title'));
  }

  return (
    <OfferScreen footer={<OfferFooter text={t('PersonalizedOfferForm.RequestPage.buttonText')} onClick={start} />}>
      <h1 className={styles.Title}>{t('PersonalizedOfferForm.RequestPage.title', { guestName })}</h1>
      <section className={styles.BasedOn}>
        <h2>{t('PersonalizedOfferForm.RequestPage.basedOnTitle')}</h2>
        {isPersonalized && !request.experience_id && <p>{t('PersonalizedOfferForm.RequestPage.fullyPersonalized')}</p>}
        <BaseExperienceImage photo={photo}>{!isPersonalized && experience?.details.title}</BaseExperienceImage>
        <LinkButton
          invertedBorder
          size="S"
          to={to('experience')}
          onClick={() => Analytics.track('Create offer', 'Change', 'Start page')}
        >
          {t('PersonalizedOfferForm.RequestPage.changeExperience')}
        </LinkButton>
      </section>
      <TripDetailsRows start={requestDate} numberOfPeople={requestPeople} />
      <GuestMessage />
    </OfferScreen>
  );
}
