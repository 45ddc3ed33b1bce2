import type { Context } from 'hono';
import { publish } from '../inbox/channels';
import { findOffer } from '../market/market';
import type { Role } from './access';
import { isFree } from './reserve';
import { setStatus, type StoredTrip } from './stored-trip';

/** A tour that several hosts lead goes on without the one who can't come. */
function standIn(c: Context, { experienceId, hostId, start }: StoredTrip) {
  const offer = findOffer(experienceId ?? '');
  return offer?.experience.hosts.find(({ id }) => id !== hostId && isFree(c, { offer, hostId: id, start }))?.id;
}

/** Calls a trip off for one of its people; another host takes it over where one can. */
export function cancel(c: Context, trip: StoredTrip, role: Role) {
  const isConfirmed = trip.status === 'CONFIRMED';
  const other = role === 'host' && isConfirmed ? standIn(c, trip) : undefined;
  if (other) {
    Object.assign(trip, { hostId: other, changed: Date.now() });
    publish(c, `private-${other}`, 'TripUpdate', { trip_id: trip.id });
  } else if (role === 'host') setStatus(trip, isConfirmed ? 'CANCELLEDBYHOST' : 'REJECTED');
  else setStatus(trip, role === 'admin' ? 'CANCELLEDBYADMIN' : 'CANCELLEDBYGUEST');
}
