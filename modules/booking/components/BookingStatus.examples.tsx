/*
 * Lays out the badge for a list of statuses, each titled by its own name, and adds two cases that
 * a status alone doesn't bring about: a host's cancellation that reads as rejected, and a transfer
 * that hides the confirmed status.
 */
import type { TripStatus } from 'core/constants/trip-status';
import type { Examples } from 'modules/ui/examples';
import { BookingStatus } from './BookingStatus';

const STATUSES: TripStatus[] = [
  'CONFIRMED',
  'PROPOSAL',
  'PAIDPROPOSAL',
  'UNCONFIRMED',
  'DELETED',
  'REJECTED',
  'CANCELLEDBYGUEST',
  'EXPIRED',
];

const examples: Examples = {
  title: 'Booking status',
  cases: {
    ...Object.fromEntries(STATUSES.map((status) => [status, <BookingStatus key={status} booking={{ status }} />])),
    'Refused before it was confirmed': <BookingStatus booking={{ status: 'CANCELLEDBYHOST', previous_status: 'UNCONFIRMED' }} />,
    'With another host': <BookingStatus isTransferred booking={{ status: 'CONFIRMED' }} />,
  },
};
export default examples;
