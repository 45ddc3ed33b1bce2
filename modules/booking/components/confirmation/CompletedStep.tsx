/*
 * Ends the steps after a payment with a way to the booking, the store badges and further
 * experiences. `StepLayout` draws the frame and its button, while this code supplies where back
 * and next lead. Going back replaces the history entry and going on adds one.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { Trip } from 'core/records/trip';
import { confirmationEvents } from 'modules/booking/confirmation-events';
import { stepPath } from 'modules/booking/confirmation-steps';
import { PushNotificationsBanner } from 'modules/device/components/PushNotificationsBanner';
import { AppStoreBadge, PlayStoreBadge } from 'modules/ui/components/app/StoreBadges';
import { platformTests } from 'platform/device';
import styles from './CompletedStep.module.css';
import { OtherExperiences } from './OtherExperiences';
import { StepLayout } from './StepLayout';

/** Nothing is left to settle: the booking waits among the guest's others. */
export function CompletedStep({ trip }: { trip: Trip }) {
  const { t } = useTranslation();
  // Asked with 992, whereas `StepLayout` asks with the default, so the two answers can differ and
  // the suggestions may move before the layout does.
  const isNarrow = useIsMobile(992);
  // One element for two possible places: inside the step in narrow windows, otherwise below the
  // whole layout. Only one of them is filled at a time.
  const others = <OtherExperiences trip={trip} />;
  return (
    <>
      <PushNotificationsBanner className={styles.Prompt} />
      <StepLayout
        trip={trip}
        nextText={t('ConfirmationPage.CompletedStep.goToBookingOverview')}
        onBack={() => browserHistory.replace(stepPath(trip.id, 'add-guests'))}
        onNext={() => {
          confirmationEvents.toBooking();
          browserHistory.push(`/schedule/${trip.id}/details/`);
        }}
      >
        <GetTheApp />
        {isNarrow && others}
      </StepLayout>
      {!isNarrow && <div className={styles.Below}>{others}</div>}
    </>
  );
}

/** In the app there is nothing to get. */
function GetTheApp() {
  const { t } = useTranslation();
  // It comes after the hook, as hooks must run in the same order on each render.
  if (platformTests.isAppBuild()) return null;
  return (
    <section className={styles.GetTheApp}>
      <h2>{t('ConfirmationPage.CompletedPage.downloadText')}</h2>
      <PlayStoreBadge onClick={() => confirmationEvents.openStore('playstore')} />
      <AppStoreBadge onClick={() => confirmationEvents.openStore('appstore')} />
    </section>
  );
}
