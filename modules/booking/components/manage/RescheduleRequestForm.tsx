/*
 * Lets a host explain why another date is needed and sends that as a reschedule request for the
 * booking. useWordsForm runs the form and gets its particulars from here: how to send, how to
 * recognise the request among the messages, and where to go afterwards. The draft is kept under
 * the booking's id.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { Booking } from 'core/records/booking';
import { useInbox } from 'modules/conversations/use-inbox';
import { useWordsForm } from 'modules/conversations/use-message-form';
import { useBookingCheck } from 'modules/booking/use-booking-check';
import { Button } from 'modules/ui/components/buttons/Button';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import styles from './Manage.module.css';

/** Asks the guest for another date, and then leads to the conversation, where the request stands. */
export function RescheduleRequestForm({ booking }: { booking: Booking }) {
  const { t } = useTranslation();
  const { id, guest_id } = booking;
  const { requestReschedule } = useInbox().actions.messages;
  const check = useBookingCheck(booking);
  const form = useWordsForm(guest_id, {
    draftId: id,
    // The check comes first: if it rejects, no request is sent and the error passes on to the
    // form.
    async send(message) {
      await check();
      await requestReschedule({ message, bookingId: id });
    },
    // The text alone wouldn't do, because the explanation may be empty and so equal that of a
    // request for another booking. The message must also hold a change and belong to this trip.
    isIt: ({ change, trip_id, parameters }, message) => !!change && trip_id === id && parameters?.message === message,
    canBeEmpty: true,
    // Replaces the history entry, so that going back doesn't lead to a form that has been sent.
    leadOn: () => browserHistory.replace(`/messages/${guest_id}/`),
  });
  const label = t('ManageBooking.Reschedule.explain');
  return (
    <form {...form.props} className={styles.Form}>
      <p>{label}</p>
      <AutoGrowTextArea
        {...form.field('message')}
        name="rescheduleRequest"
        ref={takeFocus}
        aria-label={label}
        data-test-id="RescheduleBookingExplanation"
        placeholder={`${t('ManageBooking.Reschedule.forExample')} "${t('ManageBooking.Reschedule.example')}"`}
      />
      <ValidationError error={form.error} />
      <Button type="submit" data-test-id="RescheduleBookingButton" isLoading={form.isSending}>
        {t('ManageBooking.Reschedule.send')}
      </Button>
    </form>
  );
}
