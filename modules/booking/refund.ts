import { parseISO } from 'date-fns';
import type { Booking } from 'core/records/booking';

type Refundable = Pick<Booking, 'status' | 'cancel_date' | 'latestRefundableCancellationDate' | 'latestRefundableDate'>;

/** Until when a guest can cancel and gets the payment back. Nothing when the backend doesn't tell. */
export function getRefundDeadline(booking: Omit<Refundable, 'status'>) {
  const deadline = parseISO(booking.latestRefundableCancellationDate || booking.latestRefundableDate || '');
  return Number.isNaN(deadline.getTime()) ? undefined : deadline;
}

/** Whether the guest of a cancelled booking gets the payment back: always when it was the host who couldn't come. */
export function isRefunded(booking: Refundable) {
  if (booking.status === 'CANCELLEDBYHOST') return true;
  const deadline = getRefundDeadline(booking);
  return !!deadline && parseISO(booking.cancel_date ?? '') < deadline;
}
