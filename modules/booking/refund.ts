import { format, parseISO } from 'date-fns';
import type { Booking } from 'core/records/booking';
import { shiftDateBetweenTimezones } from 'modules/experience/timezone-offsets';

type Refundable = Pick<Booking, 'status' | 'cancel_date' | 'latestRefundableCancellationDate' | 'latestRefundableDate'> &
  Partial<Pick<Booking, 'zoneOffset'>>;

/** A moment on the clocks of the place. It is told so as a rule, but may name a zone of its own: "2027-01-10T10:00:00Z". */
function readMoment(text = '', zoneOffset = '') {
  const moment = parseISO(text);
  const isElsewhere = !!zoneOffset && /T.*(Z|[+-]\d\d:?\d\d)$/.test(text);
  return isElsewhere ? shiftDateBetweenTimezones(moment, format(moment, 'xxxxx'), zoneOffset) : moment;
}

/** Until when a guest can cancel and gets the payment back. Nothing when the backend doesn't tell. */
export function getRefundDeadline(booking: Omit<Refundable, 'status'>) {
  const deadline = readMoment(booking.latestRefundableCancellationDate || booking.latestRefundableDate, booking.zoneOffset);
  return Number.isNaN(deadline.getTime()) ? undefined : deadline;
}

/** Whether the guest of a cancelled booking gets the payment back: always when it was the host who couldn't come. */
export function isRefunded(booking: Refundable) {
  if (booking.status === 'CANCELLEDBYHOST') return true;
  const deadline = getRefundDeadline(booking);
  return !!deadline && readMoment(booking.cancel_date, booking.zoneOffset) < deadline;
}
