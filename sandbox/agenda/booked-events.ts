import type { Context } from 'hono';
import type { AgendaItem } from 'core/records/agenda';
import { bookingOf } from '../trips/records';
import { isBooked } from '../trips/reserve';
import { allTrips, type StoredTrip } from '../trips/stored-trip';
import { momentOf } from './stored-events';
import { VEvent, timeOf } from './vevent';
import ICAL from 'ical.js';

/** A booking as it stands in its host's agenda. Experiences that are blocked have an experience id; bookings have none. */
function itemOf(c: Context, trip: StoredTrip): AgendaItem {
  const { title, meeting_point, guest, duration } = bookingOf(c, trip);
  const end = timeOf(trip.start);
  end.addDuration(ICAL.Duration.fromSeconds(duration * 60 * 60));
  const { ical } = VEvent.create({
    id: trip.id,
    begin: trip.start,
    end: end.toString(),
    summary: title,
    location: meeting_point,
    own: { 'x-tripid': trip.id, 'x-trippersons': String(trip.adults + trip.children), 'x-tripguest': guest.firstName },
  });
  const modified = trip.changed > trip.created ? momentOf(trip.changed) : null;
  return {
    id: trip.id,
    ical,
    experienceId: null,
    created_at: momentOf(trip.created),
    last_modified_at: modified,
    deleted_at: null,
  };
}

export const bookedEvents = (c: Context, hostId: string, isWanted: (trip: StoredTrip) => boolean) =>
  allTrips(c)
    .filter((trip) => trip.hostId === hostId && (isBooked(trip) || trip.status === 'COMPLETED') && isWanted(trip))
    .map((trip) => itemOf(c, trip));
