import type { Context } from 'hono';
import type { CustomTrip } from 'core/records/offer';
import type { LocalDateTime, OtherGuest, Trip } from 'core/records/trip';
import { findHost, findOffer } from '../market/market';
import { localTime } from '../market/clock';
import { worldState } from '../world';
import { createTrips } from './seed';

export type TripStatus = Trip['status'];

/** What the backend keeps of a booking; everything that is read is worked out from it. */
export interface StoredTrip {
  readonly id: string;
  status: TripStatus;
  previousStatus?: TripStatus;
  /** Null for an offer made entirely to measure. */
  experienceId: string | null;
  hostId: string;
  readonly guestId: string;
  /** On the clocks of the place. */
  start: LocalDateTime;
  adults: number;
  children: number;
  coupons: string[];
  /** The host's offer, whose price holds. */
  offer?: CustomTrip;
  /** Euros that the host gets in cash on the day. */
  cash?: number;
  /** The language that the guest wants to be guided in. */
  language?: string;
  /** The people beside the one who booked, at the places that they have taken. */
  others: OtherGuest[];
  /** A partner's own reference. */
  externalId?: string;
  review?: { id: string; rating: number; title: string; comment: string };
  /** The guest has paid. The status may follow a little later. */
  isPaid?: boolean;
  readonly created: number;
  confirmed?: number;
  changed: number;
}

export const HOUR = 60 * 60 * 1000;
/** Whoever doesn't pay within half an hour has to start again. */
const PATIENCE = HOUR / 2;

export const placeOf = ({ experienceId, hostId }: StoredTrip) =>
  (experienceId ? findOffer(experienceId) : undefined)?.place ?? findHost(hostId)?.place;
export const timeZoneOf = (trip: StoredTrip) => placeOf(trip)?.timeZone ?? 'Europe/Amsterdam';

export const isOnline = ({ offer, experienceId }: StoredTrip) =>
  offer?.trip_details.attributes?.isOnline ?? findOffer(experienceId ?? '')?.experience.experienceType === 'online';

/** The time at the place of a trip. */
export function nowAt(trip: StoredTrip, later = 0): LocalDateTime {
  const { day, time } = localTime(timeZoneOf(trip), Date.now() + later);
  return `${day}T${time}`;
}

/** Not booked yet. */
export const isWaiting = ({ status }: StoredTrip) => status === 'RESERVATION' || status === 'PROPOSAL';
export const hasStarted = (trip: StoredTrip) => trip.start <= nowAt(trip);

export function setStatus(trip: StoredTrip, status: TripStatus) {
  if (trip.status === status) return;
  const now = Date.now();
  Object.assign(trip, { previousStatus: trip.status, status, changed: now }, status === 'CONFIRMED' && { confirmed: now });
}

/** What time alone does to a trip. */
function age(trip: StoredTrip) {
  if (trip.status === 'RESERVATION' && !trip.isPaid && Date.now() - trip.created > PATIENCE) setStatus(trip, 'TIMEDOUT');
  if (trip.status === 'CONFIRMED' && trip.start < nowAt(trip, -4 * HOUR)) setStatus(trip, 'COMPLETED');
  if (['PROPOSAL', 'PAIDPROPOSAL', 'UNCONFIRMED'].includes(trip.status) && hasStarted(trip)) setStatus(trip, 'EXPIRED');
  return trip;
}

const trips = worldState(() => new Map(createTrips().map((trip) => [trip.id, trip])));

export const allTrips = (c: Context) => [...trips(c).values()].map(age);
export const findTrip = (c: Context, id: string) => {
  const trip = trips(c).get(id);
  return trip && age(trip);
};
export const storeTrip = (c: Context, trip: StoredTrip) => void trips(c).set(trip.id, trip);
