import { parseISO } from 'date-fns';
import { getBooking } from 'core/api/bookings';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { LocalDateTime, Trip, TripPreview } from 'core/records/trip';
import { getExperienceTimezoneOffset, getGuestOffset, shiftDateBetweenTimezones } from 'modules/experience/timezone-offsets';
import { isOnline, isStored } from './trip-values';

/** The clock of an online booking on its own day: clocks may change before it. Its trip lacks it, its record has it. */
const bookingOffset = question(async (id: string, _start: LocalDateTime) => (await getBooking(id)).data.zoneOffset);

/**
 * When a trip starts: on the clocks of its place, but for a video call on the guest's own. `clockOf` is the place whose clock
 * it is where the guest's can't be told.
 */
export function useTripStart(trip: Trip | TripPreview): { start: Date; clockOf?: string } {
  const { trip_date, experience_id, city } = trip;
  const isCall = isOnline(trip);
  const id = isStored(trip) ? trip.id : '';
  const { data: offset } = useLoad(bookingOffset(id, trip_date), { enabled: isCall && !!id, staleTime: Infinity });
  const start = parseISO(trip_date);
  if (!isCall) return { start };
  if (offset) return { start: parseISO(trip_date + offset) };
  const present = getExperienceTimezoneOffset(experience_id);
  return present ? { start: shiftDateBetweenTimezones(start, present, getGuestOffset()) } : { start, clockOf: city };
}
