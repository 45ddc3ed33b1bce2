/*
 * Lets the guest invite the other adults before going on to the last step. `useOtherGuests`
 * supplies the places, `useInviteForm` works on them, and both are handed to `TravelCrewInvites`
 * for display. The form lives up here because the button of the step has to send an address that
 * was typed but not yet submitted.
 */
import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { Trip } from 'core/records/trip';
import { confirmationEvents } from 'modules/booking/confirmation-events';
import { stepPath } from 'modules/booking/confirmation-steps';
import { useInviteForm } from 'modules/booking/use-invite-form';
import { useOtherGuests } from 'modules/booking/use-other-guests';
import { TravelCrewInvites } from '../crew/TravelCrewInvites';
import styles from './CrewStep.module.css';
import { StepLayout } from './StepLayout';

/** Who comes along. The children stand first: what is left of the step before. */
export function CrewStep({ trip, children }: { trip: Trip; children?: ReactNode }) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // The one who booked is taken off: 3 adults leave 2 places to fill. Only adults count here.
  const others = trip.number_of_adults - 1;
  const crew = useOtherGuests(trip.id, others);
  const form = useInviteForm(crew);
  /** An address that the guest believes to be on its way. */
  const isTyped = form.isChanged && !!form.values.friendsemail;

  async function next() {
    // Taken before the wait, so that it can tell afterwards whether the guest has left this page
    // meanwhile. Without the check the push below would pull them away from where they went.
    const isStillHere = browserHistory.here();
    // If sending doesn't succeed, the guest stays on the step and can see the error.
    if (isTyped && !(await form.submit())) return;
    if (!isStillHere()) return;
    // `crew` is the one from the render in which the button was pressed, so an address sent just
    // now is added through `isTyped`. One earlier invitation and one typed address give 1 + 1 = 2.
    // Places that haven't loaded count as 0.
    const invited = crew.places?.filter(({ guest }) => guest.email).length ?? 0;
    confirmationEvents.leaveCrew(invited + Number(isTyped), trip.numberOfGuestsIncludingChildren);
    browserHistory.push(stepPath(trip.id, 'completed'));
  }
  function back() {
    confirmationEvents.backFromCrew();
    browserHistory.replace(stepPath(trip.id, 'language'));
  }
  const question =
    trip.experience_type === 'online'
      ? t('ConfirmationPage.AddGuestsForm.inviteFriends', { number: String(others) })
      : t('ConfirmationPage.AddGuestsForm.whoIsJoiningYou');
  return (
    <StepLayout
      trip={trip}
      question={question}
      onBack={isMobile ? back : undefined}
      onNext={() => void next()}
      isBusy={form.isSending}
    >
      <p className={styles.Explanation}>{t('ConfirmationPage.AddGuestsForm.startInviting')}</p>
      {children}
      <TravelCrewInvites tripId={trip.id} crew={crew} form={form} totalInvites={others} hostName={trip.host.firstName} />
    </StepLayout>
  );
}
