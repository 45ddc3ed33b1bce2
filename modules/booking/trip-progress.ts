import { CONFIRMATION_STATUSES, FAILED_TRIP_STATUSES, type TripStatus } from 'core/constants/trip-status';

/** How a trip stands between reservation and payment. The backend's status alone decides. */
type Progress = 'payable' | 'paid' | 'lost';

export function progressOf(status: TripStatus): Progress {
  if ((CONFIRMATION_STATUSES as readonly string[]).includes(status)) return 'paid';
  return (FAILED_TRIP_STATUSES as readonly string[]).includes(status) ? 'lost' : 'payable';
}

export const isPayable = ({ status }: { status: TripStatus }) => progressOf(status) === 'payable';
