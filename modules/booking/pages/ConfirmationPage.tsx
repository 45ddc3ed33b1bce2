/*
 * Takes a booked trip from its success page to the completed one. Confirmation loads the trip and
 * sorts it by progress: lost goes to the error page, paid goes to the steps, and anything else
 * waits as a pending payment. Steps picks the view from the address and holds the chosen language
 * above the single views, so that the choice and a failed save outlive the step where they were
 * made.
 */
import { useEffect, useState } from 'react';
import { getTrip, setTripPreferredLanguage } from 'core/api/trips';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import { question } from 'core/queries/question';
import { useChange } from 'core/queries/use-change';
import { useLoad } from 'core/queries/use-load';
import type { Trip } from 'core/records/trip';
import { UnderAppTopBar } from 'modules/page/components/AppTopBar';
import { Loaded } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { nullIfClosed } from '../closed-trip';
import { CompletedStep } from '../components/confirmation/CompletedStep';
import { CrewStep } from '../components/confirmation/CrewStep';
import { LanguageNotSaved } from '../components/confirmation/LanguageNotSaved';
import { LanguageStep } from '../components/confirmation/LanguageStep';
import { PaymentPending } from '../components/confirmation/PaymentPending';
import { useStatusTitle } from '../components/confirmation/StepLayout';
import { SuccessStep } from '../components/confirmation/SuccessStep';
import { SummaryStep } from '../components/confirmation/SummaryStep';
import { ForGuest } from '../components/ForGuest';
import { confirmationEvents } from '../confirmation-events';
import { confirmationStep, stepPath } from '../confirmation-steps';
import { progressOf } from '../trip-progress';

/** Leads a guest who has paid through what is left to settle: the host's language, and who comes along. */
export default function ConfirmationPage() {
  // The route calls this parameter paymentId, but its value is used as the trip's id throughout.
  const { paymentId: tripId = '' } = useParams();
  return (
    <Page column="none">
      <ForGuest>
        <Confirmation key={tripId} tripId={tripId} />
      </ForGuest>
    </Page>
  );
}

/**
 * A failed request goes through nullIfClosed first. An empty result leads to the error page, just
 * as a lost trip does.
 */
const bookedTrip = question((id: string) => getTrip(id).catch(nullIfClosed));

function Confirmation({ tripId }: { tripId: string }) {
  const load = useLoad(bookedTrip(tripId));
  const toError = <Redirect to={`/booking/${tripId}/error/`} />;
  return (
    <Loaded frame={UnderAppTopBar} from={load} skeleton={<PageLoading />} empty={toError}>
      {(trip) => {
        // Pending is what remains when a trip is neither lost nor paid; its lookAgain repeats the
        // same load.
        const progress = progressOf(trip.status);
        if (progress === 'lost') return toError;
        // Only the backend says that something is paid.
        return progress === 'paid' ? <Steps trip={trip} /> : <PaymentPending tripId={tripId} lookAgain={load.retry} />;
      }}
    </Loaded>
  );
}

function Steps({ trip }: { trip: Trip }) {
  const isMobile = useIsMobile();
  const step = confirmationStep(useLocation().pathname);
  // The trip only gives the first value. If it is loaded again, the guest's own choice stays;
  // another trip id remounts everything through the key.
  const [language, setLanguage] = useState(trip.trip_details.preferredHostLanguage);
  // Kept here and not in LanguageStep, which is gone by the time a slow save fails. The add-guests
  // step then shows the error.
  const saving = useChange<string>({ send: (code) => setTripPreferredLanguage(trip.id, code) });
  const title = useStatusTitle(trip);
  // Reported again whenever the trip is a new object, not only on the first view.
  useEffect(() => confirmationEvents.paid(trip), [trip]);

  // Nobody waits for it on the way to the next step.
  function choose(code: string) {
    // Set before saving, so the choice holds at once and a retry can send the same code again.
    setLanguage(code);
    void saving.run(code);
  }

  const view = () => {
    switch (step) {
      case 'success':
        return <SuccessStep trip={trip} />;
      case 'details':
        // The summary is a step for mobile only; other screens go straight on to the language.
        return isMobile ? <SummaryStep trip={trip} /> : <Redirect to={stepPath(trip.id, 'language')} />;
      case 'language':
        return <LanguageStep trip={trip} preferred={language} isSaving={saving.isRunning} onChoose={choose} />;
      case 'add-guests':
        return (
          <CrewStep trip={trip}>
            {language && saving.error && <LanguageNotSaved trip={trip} retry={() => choose(language)} />}
          </CrewStep>
        );
      case 'completed':
        return <CompletedStep trip={trip} />;
      // An address without a known step gives undefined and lands here, so the way through starts
      // at success.
      default:
        return <Redirect to={stepPath(trip.id, 'success')} />;
    }
  };
  return (
    <Page column="none" title={title}>
      {view()}
    </Page>
  );
}
