import clsx from 'clsx';
import type { TripStatus } from 'core/constants/trip-status';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './BookingStatus.module.css';

interface Known {
  status: TripStatus;
  previous_status?: TripStatus;
}

const LOOKS: Partial<Record<TripStatus, readonly [label: string, look: string | undefined]>> = {
  CONFIRMED: ['Confirmed', styles.StatusConfirmed],
  COMPLETED: ['Confirmed', styles.StatusConfirmed],
  PROPOSAL: ['Received', styles.StatusReceived],
  PAIDPROPOSAL: ['Requested', styles.StatusPaidProposal],
  UNCONFIRMED: ['Unconfirmed', styles.StatusUnconfirmed],
  DELETED: ['Withdrawn', styles.StatusDeleted],
  REJECTED: ['Rejected', styles.StatusRejected],
  CANCELLEDBYHOST: ['Cancelled', styles.StatusCancelled],
  CANCELLEDBYGUEST: ['Cancelled', styles.StatusCancelled],
  CANCELLEDBYCOUPON: ['Cancelled', styles.StatusCancelled],
  CANCELLEDBYADMIN: ['Cancelled', styles.StatusCancelled],
  EXPIRED: ['Expired', styles.StatusExpired],
};

function lookOf({ status, previous_status }: Known) {
  // A host who never confirmed has refused.
  const isRefused = status === 'CANCELLEDBYHOST' && previous_status === 'UNCONFIRMED';
  return LOOKS[isRefused ? 'REJECTED' : status];
}

/** How a booking stands. Nothing for a reservation that is being made. */
export function BookingStatus({ booking, isTransferred }: { booking: Known; isTransferred?: boolean }) {
  const [label, look] = isTransferred ? ['Transferred', styles.StatusReceived] : (lookOf(booking) ?? []);
  return (
    label && (
      <Strong weight="semi-bold" data-test-id="BookingStatus" className={clsx(styles.Status, look)}>
        {label}
      </Strong>
    )
  );
}
