import type { Context } from 'hono';
import type { AgendaItem } from 'core/records/agenda';
import { bookingOf } from '../trips/records';
import { isBooked } from '../trips/reserve';
import { allTrips, type StoredTrip } from '../trips/stored-trip';
import { momentOf, storeEvent } from './stored-events';
import { VEvent, timeOf } from './vevent';
import ICAL from 'ical.js';

function endOf(start: string, hours: number) {
  const end = timeOf(start);
  end.addDuration(ICAL.Duration.fromSeconds(hours * 60 * 60));
  return end.toString();
}

/** Blocks the time of a trip for its host, who can't come: no other tour can be led then either. */
export function blockTimeOf(c: Context, trip: StoredTrip) {
  const { title, duration } = bookingOf(c, trip);
  const event = VEvent.create({
    id: crypto.randomUUID(),
    begin: trip.start,
    end: endOf(trip.start, duration),
    summary: `Cancelled: ${title}`,
  });
  storeEvent(c, trip.hostId, event, null);
}

/** A booking as it stands in its host's agenda. Experiences that are blocked have an experience id; bookings have none. */
function itemOf(c: Context, trip: StoredTrip): AgendaItem {
  const { title, meeting_point, guest, duration } = bookingOf(c, trip);
  const { ical } = VEvent.create({
    id: trip.id,
    begin: trip.start,
    end: endOf(trip.start, duration),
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
