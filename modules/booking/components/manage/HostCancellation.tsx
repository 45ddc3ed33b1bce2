/*
 * Takes a host through a cancellation in steps: a first warning with a button, then further
 * warnings with a ConfirmButton that has to be pressed twice before anything is sent. Whether the
 * second step shows is up to the parent, through isOpen and onOpen. When the parent closes it, the
 * confirmation unmounts and its button forgets that it was pressed.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import { useInbox } from 'modules/conversations/use-inbox';
import { Button } from 'modules/ui/components/buttons/Button';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { useBookingChange } from 'modules/booking/use-booking-change';
import { CancellationPolicyLink } from '../trip/CancellationPolicyLink';
import { ConfirmButton } from './ConfirmButton';
import { WarningLine } from './ManageAction';
import styles from './Manage.module.css';

interface Props {
  booking: Booking;
  isOpen: boolean;
  onOpen: () => void;
}

/** Lets a host call a booking off, after a warning or two. */
export function HostCancellation({ booking, isOpen, onOpen }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <WarningLine>{t('ManageBooking.Cancel.ranking')}</WarningLine>
      {isOpen ? (
        <HostCancelConfirmation booking={booking} />
      ) : (
        <Button invertedBorder data-test-id="CancelBookingButton" onClick={onOpen}>
          {t(booking.isReschedulable ? 'ManageBooking.Cancel.cannotReschedule' : 'UserEnvironment.ActionText.cancelBooking')}
        </Button>
      )}
      <CancellationPolicyLink reader="hosts" />
    </>
  );
}

/**
 * A component of its own, so that its change and the focus on its warnings start only when the
 * host opens the cancellation.
 */
function HostCancelConfirmation({ booking }: { booking: Booking }) {
  const { t } = useTranslation();
  const { cancelBooking } = useInbox().actions.bookings;
  const { run, isRunning, error } = useBookingChange(booking);
  // The host at the time of the press, with whom isMade compares the later booking. If another
  // host has taken over, the cancellation counts as made even while the status is still CONFIRMED.
  // A booking that is gone counts too, since undefined differs from host_id.
  const { id, host_id } = booking;
  const cancel = () =>
    run({
      send: () => cancelBooking({ id, isHosting: true }),
      // It may go on with another host.
      isMade: (now) => now?.host_id !== host_id || now.status.startsWith('CANCELLED'),
      outcome: 'Common.BookingStatuses.bookingCancelled',
    });
  return (
    <div ref={takeFocus} tabIndex={-1} className={styles.Appears}>
      <WarningLine>
        {t('ManageBooking.Cancel.avoid')}
        <br />
        {t('ManageBooking.Cancel.beAware')}
      </WarningLine>
      <ValidationError error={error} />
      <ConfirmButton
        data-test-id="CancelBookingButton"
        confirmLabel={t('ManageBooking.Cancel.confirm')}
        isLoading={isRunning}
        onConfirm={() => void cancel()}
      >
        {t('ManageBooking.Cancel.cancelAnyway')}
      </ConfirmButton>
    </div>
  );
}
