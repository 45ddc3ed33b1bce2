/*
 * Makes the trips that a new world begins with, out of the planned lines in the data. createTrips
 * pairs each line with a guest and, for some lists, a fixed host, and toTrip turns it into a
 * stored trip with dates counted from today. A line with a price offered also gets a full offer
 * from offerOf. Each call builds new objects, so that worlds can change their trips without
 * touching one another's.
 */
import type { CustomTrip } from 'core/records/offer';
import { createPeople, HOST_IDS } from '../data/accounts';
import {
  CAMILLES,
  EMMA_AND_GIULIA,
  EMMA_ELSEWHERE,
  GIULIAS_PAST,
  GIULIAS_WEEK,
  PARTNER_AND_GIULIA,
  REQUESTS,
  type PlannedTrip,
} from '../data/trips';
import { addDays, localTime } from '../market/clock';
import { idOf } from '../market/ids';
import { findHost, market } from '../market/market';
import { TRAVELLERS } from './people';
import type { StoredTrip } from './stored-trip';

const DAY = 24 * 60 * 60 * 1000;

/**
 * Runs while the module loads, so an address without an account among the created people stops it
 * right there.
 */
const idByMail = (mail: string) => createPeople().find(({ account }) => account.email === mail)!.account.id;
export const EMMA = idByMail('guest@example.com');
export const GIULIA = HOST_IDS.giulia;
const PARTNER = idByMail('partner@example.com');
const CAMILLE = idByMail('french@example.com');

/** The first host's guests: those who wait for a yes, for an offer, who come this week, and who have been there. */
export const ASKING = TRAVELLERS.slice(0, 12);
/**
 * The four slices don't overlap, so no traveller is in two groups. createTrips takes guests by
 * their position in a list: there may be at most 12 requests, 4 trips this week and 48 past ones,
 * or the lookup of the id throws.
 */
export const WISHING = TRAVELLERS.slice(12, 24);
export const THIS_WEEK = TRAVELLERS.slice(24, 28);
export const RETURNED = TRAVELLERS.slice(28, 76);

/** An offer as its host has sent it. */
function offerOf({ adults, children = 0, offered, title }: PlannedTrip, base: Pick<StoredTrip, 'hostId' | 'guestId' | 'start'>) {
  // Offers are placed where the host is. Without a known place the texts stay empty and the
  // location is 0, 0.
  const place = findHost(base.hostId)?.place;
  const [date = '', time = ''] = base.start.split('T');
  const spot = 'The drinking fountain on Piazza San Cosimato';
  const offer: CustomTrip = {
    address: {
      city: place?.city ?? '',
      components: { country: place?.country ?? '', locality: place?.city ?? '', postal_code: '' },
      country: place?.country ?? '',
      formatted_address: spot,
      location: { lat: place?.lat ?? 0, lon: place?.lon ?? 0 },
      street: '',
    },
    date,
    time,
    trip_date: base.start,
    experience_id: null,
    guest_id: base.guestId,
    host_id: base.hostId,
    number_of_adults: adults,
    number_of_children: children,
    number_of_guest: adults + children,
    price: offered ?? 0,
    status: 'PROPOSAL',
    trip_details: {
      title: title ?? 'A market, a tram and a long lunch',
      description: 'We shop with my aunt’s list, ride tram 8 to the end, and cook what we found. Naps are allowed.',
      included: ['Everything you eat', 'The tram'],
      notIncluded: ['What you buy for at home'],
      meetOption: 'meeting-point',
      meeting_point: spot,
      public_meeting_point: spot,
      exactSpot: 'I wear a yellow scarf',
      tripDuration: { days: 0, hours: 5, minutes: 0 },
    },
    user_request_id: null,
  };
  return offer;
}

/** Texts change: then the host's first experience takes the place of the one that was meant. */
const findByTitle = (title: string, hostId?: string) =>
  market().offers.find(({ experience }) => experience.title === title) ??
  market().offers.find(({ experience }) => experience.hosts.some(({ id }) => id === hostId));

/** The trip that a line stands for, once the calendar has begun. */
function toTrip(plan: PlannedTrip, guestId: string, hostId?: string): StoredTrip[] {
  // A line without a title is made to measure and has no experience.
  const offer = plan.title ? findByTitle(plan.title, hostId) : undefined;
  // Lists without a fixed host get the first host of the experience that was found.
  const host = hostId ?? offer?.experience.hosts[0]?.id;
  // A line that finds no host, or names an experience that can't be found, gives no trip. The
  // empty list disappears in flatMap.
  if (!host || (plan.title && !offer)) return [];
  const timeZone = (offer?.place ?? findHost(host)?.place)?.timeZone ?? 'Europe/Rome';
  // Counts from today at the place of the trip, not on the server's clock, so that a line with 0
  // days is today there too.
  const start = `${addDays(localTime(timeZone).day, plan.days)}T${plan.time}`;
  // How many days ago the trip was booked. One that took place 10 days ago was booked 25 days ago,
  // and one still to come 15 days ago. A reservation starts at 0, because an unpaid one runs out
  // after half an hour and would be TIMEDOUT at the first reading.
  const { booked = plan.status === 'RESERVATION' ? 0 : Math.max(0, -plan.days) + 15 } = plan;
  const created = Date.now() - booked * DAY;
  const trip: StoredTrip = {
    id: idOf(`trip/${guestId}/${host}/${plan.status}/${plan.days}`),
    status: plan.status,
    experienceId: offer?.experience.id ?? null,
    hostId: host,
    guestId,
    start,
    adults: plan.adults,
    children: plan.children ?? 0,
    coupons: [...(plan.coupons ?? [])],
    cash: plan.cash,
    others: (plan.crew ?? []).map((guest, seqId) => ({ ...guest, seqId })),
    externalId: plan.externalId,
    created,
    changed: created + DAY,
    ...(plan.offered !== undefined && { offer: offerOf(plan, { hostId: host, guestId, start }) }),
    ...(plan.review && { review: { id: idOf(`review/${guestId}/${plan.days}`), ...plan.review } }),
  };
  return [trip];
}

/**
 * The last three lists give each line a guest of its own, by position. The others belong to a
 * single guest each.
 */
export function createTrips(): StoredTrip[] {
  return [
    ...EMMA_AND_GIULIA.flatMap((plan) => toTrip(plan, EMMA, GIULIA)),
    ...EMMA_ELSEWHERE.flatMap((plan) => toTrip(plan, EMMA)),
    ...CAMILLES.flatMap((plan) => toTrip(plan, CAMILLE)),
    ...PARTNER_AND_GIULIA.flatMap((plan) => toTrip(plan, PARTNER, GIULIA)),
    ...GIULIAS_WEEK.flatMap((plan, i) => toTrip(plan, THIS_WEEK[i]!.id, GIULIA)),
    ...GIULIAS_PAST.flatMap((plan, i) => toTrip(plan, RETURNED[i]!.id, GIULIA)),
    ...REQUESTS.flatMap((plan, i) => toTrip(plan, ASKING[i]!.id, GIULIA)),
  ];
}
