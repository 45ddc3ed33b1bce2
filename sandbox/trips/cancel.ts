import type { Context } from 'hono';
import { sendLink } from '../accounts/mail';
import { blockTimeOf } from '../agenda/booked-events';
import { publish } from '../inbox/channels';
import { announce, nameOf } from '../inbox/news';
import { findOffer } from '../market/market';
import { findByEmail } from '../sessions';
import type { Role } from './access';
import { priceOf } from './price';
import { participant } from './people';
import { isHostPaid, wasPaid } from './refund';
import { isFree } from './reserve';
import { setStatus, type StoredTrip } from './stored-trip';

/** A tour that several hosts lead goes on without the one who can't come. */
function standIn(c: Context, { experienceId, hostId, start }: StoredTrip) {
  const offer = findOffer(experienceId ?? '');
  return offer?.experience.hosts.find(({ id }) => id !== hostId && isFree(c, { offer, hostId: id, start }))?.id;
}

/** Tells the guest by mail that a booking is off, and how much of what was paid online comes back. */
function confirmCancellation(c: Context, trip: StoredTrip) {
  if (!trip.status.startsWith('CANCELLED')) return;
  const refund = wasPaid(trip) && !isHostPaid(trip) ? priceOf(trip).required_payment : 0;
  const says = `${nameOf(c, trip)} is cancelled. You get back €${refund.toFixed(2)}.`;
  sendLink(c, { accountId: trip.guestId, lets: 'log in', says });
}

/** Those who travel along. */
const friendsOf = (c: Context, { others }: StoredTrip) =>
  others.flatMap(({ account_id, email }) => account_id ?? findByEmail(c, email)?.account.id ?? []);

/** Calls a trip off for one of its people, and tells the other; another host takes it over where one can. */
export function cancel(c: Context, trip: StoredTrip, role: Role) {
  const isConfirmed = trip.status === 'CONFIRMED';
  const firstNameOf = (id: string) => participant(c, id)?.firstName;
  const absent = firstNameOf(role === 'guest' ? trip.guestId : trip.hostId);
  const other = role === 'host' && isConfirmed ? standIn(c, trip) : undefined;
  // Host and guest read of it in their conversation.
  const told = [...friendsOf(c, trip), ...(other ? [trip.hostId, other] : [])];
  if (role === 'host' && isConfirmed) blockTimeOf(c, trip);
  if (other) Object.assign(trip, { hostId: other, changed: Date.now() });
  else if (role === 'host') setStatus(trip, isConfirmed ? 'CANCELLEDBYHOST' : 'REJECTED');
  else setStatus(trip, role === 'admin' ? 'CANCELLEDBYADMIN' : 'CANCELLEDBYGUEST');
  for (const id of told) publish(c, `private-${id}`, 'TripUpdate', { trip_id: trip.id });
  confirmCancellation(c, trip);
  const tour = nameOf(c, trip);
  const news = other ? `${firstNameOf(other)} leads ${tour} in place of ${absent}` : `${absent} can’t make it to ${tour}`;
  announce(c, trip, role === 'guest' ? 'guest' : 'host', role === 'admin' ? `${tour} was called off` : news);
}
