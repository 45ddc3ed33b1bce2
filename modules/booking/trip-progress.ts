import { CONFIRMATION_STATUSES, FAILED_TRIP_STATUSES, type TripStatus } from 'core/constants/trip-status';

/** How a trip stands between reservation and payment. The backend's status alone decides. */
type Progress = 'payable' | 'paid' | 'lost';

export function progressOf(status: TripStatus): Progress {
  if ((CONFIRMATION_STATUSES as readonly string[]).includes(status)) return 'paid';
  return (FAILED_TRIP_STATUSES as readonly string[]).includes(status) ? 'lost' : 'payable';
}

/** The guest has paid, and the host has yet to say yes. */
export const isUnconfirmed = (status?: TripStatus) => status === 'UNCONFIRMED' || status === 'PAIDPROPOSAL';

export const isPayable = ({ status }: { status: TripStatus }) => progressOf(status) === 'payable';
