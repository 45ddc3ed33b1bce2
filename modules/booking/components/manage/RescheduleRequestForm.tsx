import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import type { Booking } from 'core/records/booking';
import { isNewest } from 'modules/conversations/is-newest';
import { useInbox } from 'modules/conversations/use-inbox';
import { Button } from 'modules/ui/components/buttons/Button';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import styles from './Manage.module.css';

/** Asks the guest for another date, and then leads to the conversation, where the request stands. */
export function RescheduleRequestForm({ booking: { id, guest_id } }: { booking: Booking }) {
  const { t } = useTranslation();
  const { requestReschedule } = useInbox().actions.messages;
  const form = useForm({
    start: { rescheduleRequest: '' },
    send: ({ rescheduleRequest: message }) => requestReschedule({ message, bookingId: id }),
    hasArrived: ({ rescheduleRequest: message }) =>
      isNewest(guest_id, ({ change, trip_id, parameters }) => !!change && trip_id === id && parameters?.message === message),
    leadOn: () => browserHistory.replace(`/messages/${guest_id}/`),
  });
  useUnloadQuestion(form.isChanged);
  const label = t('ManageBooking.Reschedule.explain');
  return (
    <form {...form.props} className={styles.Form}>
      <p>{label}</p>
      <AutoGrowTextArea
        {...form.field('rescheduleRequest')}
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
