import type { Context } from 'hono';
import type { Account } from 'core/records/account';
import type { InvitationBooking } from 'core/records/invitation';
import type { OtherGuest } from 'core/records/trip';
import { sendLink } from '../accounts/mail';
import { addPerson, findByEmail } from '../sessions';
import { bookingOf } from './records';
import type { StoredTrip } from './stored-trip';

/** How many come along beside the guest who booked. A partner stays at home. */
const placesOf = ({ adults, children, externalId }: StoredTrip) => adults + children - (externalId ? 0 : 1);

function take(trip: StoredTrip, guest: OtherGuest) {
  const others = trip.others.filter(({ seqId }) => seqId !== guest.seqId);
  trip.others = [...others, guest].sort((a, b) => a.seqId - b.seqId);
  return guest;
}

/** Who has no account yet gets one that waits for its owner. */
function ownerOf(c: Context, email: string) {
  const known = findByEmail(c, email);
  if (known) return known;
  const person = addPerson(c, { email: email.toLowerCase(), firstName: '', lastName: '' });
  return Object.assign(person, { invited: true });
}

/** Gives a place to the owner of an address, who hears of it by mail. Nothing when there is no such place. */
export function invite(c: Context, trip: StoredTrip, seqId: number, email: string): OtherGuest | undefined {
  if (seqId >= placesOf(trip)) return undefined;
  const known = trip.others.find((other) => other.email === email);
  if (known) return known;
  const { account, invited } = ownerOf(c, email);
  sendLink(c, { accountId: account.id, lets: invited ? 'activate' : 'log in', tripId: trip.id });
  return take(trip, { seqId, email });
}

/** Lets somebody with the link join: at the place that was kept for them or for the address that was invited, else at the first free one. */
export function join(trip: StoredTrip, account: Account, invited?: string): OtherGuest | undefined {
  const { id, email, firstName, photo, phone, day_of_birth } = account;
  const own =
    trip.others.find((other) => other.account_id === id || other.email === email) ??
    trip.others.find((other) => !other.account_id && other.email === invited);
  const taken = new Set(trip.others.map(({ seqId }) => seqId));
  const seqId = own?.seqId ?? Array.from({ length: placesOf(trip) }, (_place, i) => i).find((i) => !taken.has(i));
  if (seqId === undefined) return undefined;
  const age = day_of_birth && new Date(Date.now() - Date.parse(day_of_birth)).getUTCFullYear() - 1970;
  return take(trip, { seqId, email, firstName, photo, phone, account_id: id, ...(age && { age }) });
}

export function invitationOf(c: Context, trip: StoredTrip): InvitationBooking {
  const { id, title, trip_date, zoneOffset, tripDuration, prettyDuration, host, guest, photo, ...booking } = bookingOf(c, trip);
  return {
    id,
    title,
    tripDate: trip_date,
    ...(booking.trip_details.attributes.isOnline && { timeZoneOffset: zoneOffset }),
    duration: tripDuration,
    prettyDuration,
    host: { firstname: host.firstName, photo: host.photo },
    mainGuest: { firstname: guest.firstName },
    ...(booking.experience_id && { experience: { shortId: booking.experience_id.slice(0, 8), image: photo } }),
  };
}
