import { format, isPast, parseISO } from 'date-fns';
import type { InvitationBooking } from 'core/records/invitation';
import { addTripDuration } from 'modules/booking/trip-end';

/** When a trip begins on the clock of whoever reads it; on that of the place where it isn't online. */
export const getInvitedTripStart = ({ tripDate, timeZoneOffset = '' }: Pick<InvitationBooking, 'tripDate' | 'timeZoneOffset'>) =>
  parseISO(tripDate + timeZoneOffset);

/** Whether a trip is over, wherever that may be: only online bookings tell their clock, and no place is further behind. */
export const isInvitedTripOver = ({
  tripDate,
  timeZoneOffset = '-12:00',
  duration,
}: Pick<InvitationBooking, 'tripDate' | 'timeZoneOffset' | 'duration'>) =>
  isPast(addTripDuration(parseISO(tripDate + timeZoneOffset), duration));

/** "10:00–12:00 (2 hours)"; of a trip over several days the beginning alone. */
export function formatTripTimeRange(
  start: Date,
  { duration, prettyDuration }: Pick<InvitationBooking, 'duration' | 'prettyDuration'>,
) {
  const write = (moment: Date) => format(moment, 'HH:mm');
  const range = duration.days > 0 ? write(start) : `${write(start)}–${write(addTripDuration(start, duration))}`;
  return `${range} (${prettyDuration})`;
}
