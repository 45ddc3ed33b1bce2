import type { Context } from 'hono';
import type { ReservationBody } from 'core/records/trip';
import { blockedStarts } from '../agenda/blocked';
import { COUPONS } from '../data/coupons';
import { isDay } from '../market/clock';
import { findOffer, timesOf, type Offer } from '../market/market';
import { isCount, isText } from '../requests';
import { allTrips, isWaiting, setStatus, type StoredTrip } from './stored-trip';

const BOOKED: readonly string[] = ['UNCONFIRMED', 'PAIDPROPOSAL', 'CONFIRMED'];

/** Whether a trip takes its host's time. One that has just been paid does, though its status may follow later. */
export const isBooked = (trip: StoredTrip) => BOOKED.includes(trip.status) || (isWaiting(trip) && !!trip.isPaid);

/** When a host leads trips; all but one, where that one asks. */
export const takenStarts = (c: Context, hostId: string, but?: string) =>
  new Set(allTrips(c).flatMap((trip) => (trip.id !== but && trip.hostId === hostId && isBooked(trip) ? [trip.start] : [])));

const isTaken = (c: Context, { hostId, start, id }: Pick<StoredTrip, 'hostId' | 'start'> & { id?: string }) =>
  takenStarts(c, hostId, id).has(start);

/** Two guests can reserve the same time. Whoever pays first has it, and the other's trip ends. Tells whether this one has. */
export function endIfTaken(c: Context, trip: StoredTrip) {
  if (!isTaken(c, trip)) return false;
  setStatus(trip, 'EXPIRED');
  return true;
}

/** Whether the host can start then: by the agenda, by what the host has blocked, and by what others have booked. */
export function isFree(c: Context, { offer, hostId, start, but }: { offer: Offer; hostId: string; start: string; but?: string }) {
  const [day = '', time = ''] = start.split('T');
  const host = offer.experience.hosts.find(({ id }) => id === hostId);
  if (!host || !isDay(day)) return false;
  if (!timesOf(offer, host, day).includes(time) || blockedStarts(c, hostId, offer)(start)) return false;
  return !isTaken(c, { hostId, start, id: but });
}

/** The trip that a guest asks for, or what is wrong with it. */
export function tripFor(c: Context, guestId: string, body: { [Name in keyof ReservationBody]?: unknown }): StoredTrip | string {
  const { experience_id, host_id, dateTime, numberOfPeople, numberOfChildren = 0, coupon_codes, preferred_host_language } = body;
  const offer = isText(experience_id) ? findOffer(experience_id) : undefined;
  if (!offer) return 'This experience doesn’t exist';
  if (!isText(host_id) || !isText(dateTime)) return 'With whom, and when?';
  if (!isCount(numberOfPeople, 1) || !isCount(numberOfChildren)) return 'How many will you be?';
  const { is_family_friendly, maxPeople } = offer.experience;
  const adults = is_family_friendly ? numberOfPeople : numberOfPeople - numberOfChildren;
  if (adults < 1) return 'Somebody grown up has to come along';
  if (adults + numberOfChildren > maxPeople) return `There is room for ${maxPeople} at most`;
  if (!isFree(c, { offer, hostId: host_id, start: dateTime })) return 'This time is no longer free';
  const codes = Array.isArray(coupon_codes) ? coupon_codes.filter(isText).map((code) => code.toLowerCase()) : [];
  return {
    id: crypto.randomUUID(),
    status: 'RESERVATION',
    experienceId: offer.experience.id,
    hostId: host_id,
    guestId,
    start: dateTime,
    adults,
    children: numberOfChildren,
    coupons: codes.filter((code) => COUPONS.has(code)),
    ...(isText(preferred_host_language) && { language: preferred_host_language }),
    others: [],
    created: Date.now(),
    changed: Date.now(),
  };
}

/** The guest's own unpaid reservation of the same hour: asking twice doesn't make two. */
export const sameReservation = (c: Context, { guestId, experienceId, hostId, start }: StoredTrip) =>
  allTrips(c).find(
    (trip) =>
      trip.status === 'RESERVATION' &&
      trip.guestId === guestId &&
      trip.experienceId === experienceId &&
      trip.hostId === hostId &&
      trip.start === start,
  );
