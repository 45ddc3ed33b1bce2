/*
 * Lists what an account has booked or leads, lets hosts approve, and finds the days and times to
 * which a trip can be moved. The lists all start from `tripsOf`, which sorts by start, and go out
 * through `listOf`, page by page. Routes about one trip pass through `withTrip`, which is told who
 * may use them. Upcoming and previous are two halves of the same list, divided by `isUpcoming`.
 */
import { Hono, type Context } from 'hono';
import type { Availability } from 'core/records/agenda';
import type { Booking, BookingList, BookingsOfContacts, ContactBookings } from 'core/records/booking';
import { notLoggedIn, refusal } from '../answers';
import { announce, nameOf } from '../inbox/news';
import { SEASON_AHEAD, startsOn } from '../market/agenda';
import { addDays } from '../market/clock';
import { findOffer } from '../market/market';
import { metaOf, pageOf } from '../paging';
import { queryOf } from '../requests';
import { accountOf } from '../sessions';
import { ANYBODY, withTrip } from '../trips/access';
import { bookingOf } from '../trips/records';
import { isFree } from '../trips/reserve';
import { allTrips, HOUR, nowAt, setStatus, type StoredTrip } from '../trips/stored-trip';

/**
 * A trip in any other status is never upcoming, even if its start lies ahead.
 */
const ACTIVE: readonly string[] = ['PROPOSAL', 'PAIDPROPOSAL', 'UNCONFIRMED', 'CONFIRMED'];
/** A tour that has just begun is still to come for its host's list. */
const isUpcoming = (trip: StoredTrip) => ACTIVE.includes(trip.status) && trip.start >= nowAt(trip, -4 * HOUR);

/** Whether a trip waits for this account to say yes. */
export const isActionable = ({ status, hostId, guestId }: StoredTrip, accountId: string) =>
  hostId === accountId ? status === 'UNCONFIRMED' || status === 'PAIDPROPOSAL' : guestId === accountId && status === 'PROPOSAL';

/** What an account has booked or leads, the next one first. A reservation is no booking until it is paid for. */
export const tripsOf = (c: Context, accountId: string, otherId?: string) =>
  allTrips(c)
    .filter(({ status }) => status !== 'RESERVATION' && status !== 'TIMEDOUT')
    .filter(({ hostId, guestId }) => [hostId, guestId].includes(accountId) && (!otherId || [hostId, guestId].includes(otherId)))
    .sort((a, b) => a.start.localeCompare(b.start));

/** The backend sends these numbers as text. */
function listOf(c: Context, trips: readonly StoredTrip[]) {
  // The page is cut before the trips are turned into bookings, so only those on the page are
  // converted, while `meta` still counts them all.
  const page = pageOf(queryOf(c), 10, 'per_page');
  return c.json<BookingList>({
    data: page.cut(trips).map((trip) => bookingOf(c, trip)),
    meta: metaOf(page, trips.length),
  });
}

/**
 * Sums up the trips shared with one contact. They come sorted by start, so `find` gives the
 * earliest that fits. Sorting by last change works on a copy, and without trips all three ids are
 * undefined.
 */
function contactBookings(c: Context, accountId: string, contact: string): ContactBookings {
  const trips = tripsOf(c, accountId, contact);
  return {
    contact,
    total: trips.length,
    firstActionable: trips.find((trip) => isActionable(trip, accountId))?.id,
    firstUpcoming: trips.find(isUpcoming)?.id,
    lastModified: trips.toSorted((a, b) => b.changed - a.changed)[0]?.id,
  };
}

/** Starting times of the same host on a day. */
const freeTimes = (c: Context, { id, experienceId, hostId }: StoredTrip, day: string) => {
  // A trip whose offer can't be found has no other times, and so no days either.
  const offer = findOffer(experienceId ?? '');
  if (!offer) return [];
  return startsOn(offer, day).filter((time) => isFree(c, { offer, hostId, start: `${day}T${time}`, but: id }));
};

/** What somebody has booked, as a guest and as a host. */
export const bookingRoutes = new Hono()
  .get('/api/v3/bookings/upcoming', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const upcoming = tripsOf(c, account.id).filter(isUpcoming);
    // Any text that isn't empty turns the filter on, even `false`.
    return listOf(c, c.req.query('only_confirmed') ? upcoming.filter(({ status }) => status === 'CONFIRMED') : upcoming);
  })
  .get('/api/v3/bookings/previous', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    // Holds everything that isn't upcoming, so also trips of the future that are no longer active.
    // A confirmed tour that began at 10:00 moves here once it is past 14:00. Turned round, the
    // latest start comes first.
    const previous = tripsOf(c, account.id).filter((trip) => !isUpcoming(trip));
    return listOf(c, previous.toReversed());
  })
  .get('/api/v3/bookings/:accountId/bookings', (c) => {
    const account = accountOf(c);
    return account ? listOf(c, tripsOf(c, account.id, c.req.param('accountId')).toReversed()) : notLoggedIn(c);
  })
  .get('/api/v3/bookings', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    // One summary for each `ids` in the query, in the order asked for; without any, both lists are
    // empty.
    const data = (c.req.queries('ids') ?? []).map((contact) => contactBookings(c, account.id, contact));
    // One trip can be the first actionable, the first upcoming and the last modified at once. The
    // set sends it only once among the relations, and an undefined entry matches no trip.
    const named = new Set(
      data.flatMap(({ firstActionable, firstUpcoming, lastModified }) => [firstActionable, firstUpcoming, lastModified]),
    );
    const relations = tripsOf(c, account.id)
      .filter(({ id }) => named.has(id))
      .map((trip) => ({ ...bookingOf(c, trip), _id: trip.id, _type: 'booking' as const }));
    return c.json<BookingsOfContacts>({ data, relations });
  })
  .get('/api/v3/booking/:id', (c) => withTrip(c, ANYBODY, (trip) => c.json<{ data: Booking }>({ data: bookingOf(c, trip) })))
  .post('/api/v1/bookings/approve/:id', (c) =>
    withTrip(c, ['host'], (trip, { firstName }) => {
      // Approving twice is answered like the first time, but without telling the guest again. This
      // has to come before the next check, which would refuse a confirmed trip.
      if (trip.status === 'CONFIRMED') return c.json({});
      // Lets through only `UNCONFIRMED` and `PAIDPROPOSAL`, so a proposal that the guest hasn't
      // answered can't be confirmed by its host.
      if (!isActionable(trip, trip.hostId)) return refusal(c, 'There is nothing to confirm');
      setStatus(trip, 'CONFIRMED');
      announce(c, trip, 'host', `${firstName} has confirmed ${nameOf(c, trip)}`);
      return c.json({});
    }),
  )
  .get('/api/v1/booking/reschedule/:id/availabledays', (c) =>
    withTrip(c, ['guest', 'host'], (trip) => {
      // Starts today by the trip's own clock. The extra one makes room for both ends: 2 days ahead
      // would give today, tomorrow and the day after.
      const days = Array.from({ length: SEASON_AHEAD + 1 }, (_, i) => addDays(nowAt(trip).slice(0, 10), i));
      return c.json<Availability>({ availability: days.filter((day) => freeTimes(c, trip, day).length > 0) });
    }),
  )
  .get('/api/v1/booking/reschedule/:id/availabletimes/:day', (c) =>
    withTrip(c, ['guest', 'host'], (trip) =>
      c.json<string[]>(freeTimes(c, trip, c.req.param('day')).map((time) => `${time}:00`)),
    ),
  );
