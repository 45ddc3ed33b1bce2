/*
 * Takes a booking from its first preview through changes, coupons and cancellation to its review.
 * tripFor builds a trip from a request body, or returns a string that says why it can't; storeTrip
 * keeps the result. Later requests mostly reach the trip through withTrip, which settles login,
 * existence and role before the handler runs. Handlers change the trip they are given in place and
 * don't store it again, so every check has to come before the first assignment.
 */
import { Hono } from 'hono';
import type { NewReview } from 'core/records/review';
import type { CancelledTrip, GuestTrip, ReservationBody, Trip, TripGroup, TripPreview } from 'core/records/trip';
import { badRequest, forbidden, notFound, notLoggedIn, refusal } from '../answers';
import { COUPONS } from '../data/coupons';
import { closeDateRequests } from '../inbox/messages';
import { announce, nameOf } from '../inbox/news';
import { findOffer } from '../market/market';
import { bodyOf, isCount, isText } from '../requests';
import { accountOf } from '../sessions';
import { withTrip } from '../trips/access';
import { handToAnalyst } from '../trips/analyst';
import { cancel } from '../trips/cancel';
import { isPayable } from '../trips/pay';
import { guestTripOf, previewOf, tripOf } from '../trips/records';
import { isFree, sameReservation, tripFor } from '../trips/reserve';
import { findTrip, hasStarted, storeTrip } from '../trips/stored-trip';

const ENDED = 'This booking can’t be changed any more';

/** Booking an experience, and what can be done with a booking. */
export const tripRoutes = new Hono()
  .post('/api/v1/trips/dryrun', async (c) => {
    // A preview needs no login: without an account the guest id is empty, and nothing is stored.
    const trip = tripFor(c, accountOf(c)?.id ?? '', await bodyOf<ReservationBody>(c));
    return typeof trip === 'string' ? refusal(c, trip, 400) : c.json<TripPreview>(previewOf(c, trip));
  })
  .post('/api/v1/trips/reservation', async (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const trip = tripFor(c, account.id, await bodyOf<ReservationBody>(c));
    if (typeof trip === 'string') return refusal(c, trip, 400);
    // The host is known only once tripFor has built the trip, so this check can't come earlier.
    if (trip.hostId === account.id) return refusal(c, 'You can’t book yourself', 400);
    const held = sameReservation(c, trip);
    // Booking the same thing again keeps the held id and joins the coupons, while the other fields
    // come from the new request. Held coupons a and b with new ones b and c give a, b, c.
    const stored = held ? { ...trip, id: held.id, coupons: [...new Set([...held.coupons, ...trip.coupons])] } : trip;
    storeTrip(c, stored);
    return c.json<Trip>(tripOf(c, stored));
  })
  .get('/api/v1/trips/:id', (c) => withTrip(c, ['guest', 'admin'], (trip) => c.json<Trip>(tripOf(c, trip))))
  .get('/api/v1/guest/trip/:id', (c) => withTrip(c, ['guest'], (trip) => c.json<GuestTrip>(guestTripOf(c, trip))))
  .put('/api/v1/trips/reservation/:id', (c) =>
    withTrip(c, ['guest'], async (trip) => {
      const { number_of_adults: adults, number_of_children: children = 0 } = await bodyOf<TripGroup>(c);
      // A trip without a known offer, or an offer without a limit, has room for 20. With a limit
      // of 8, 6 adults and 3 children make 9 and are refused.
      const room = findOffer(trip.experienceId ?? '')?.experience.maxPeople ?? 20;
      if (!isCount(adults, 1) || !isCount(children) || adults + children > room)
        return refusal(c, `We have room for ${room}`, 400);
      // A trip that carries an offer keeps its group even while it is still unpaid.
      if (trip.offer || !isPayable(trip)) return refusal(c, ENDED);
      Object.assign(trip, { adults, children, changed: Date.now() });
      return c.json<Trip>(tripOf(c, trip));
    }),
  )
  .put('/api/v1/trips/:id', (c) =>
    withTrip(c, ['guest'], async (trip, { firstName }) => {
      const { trip_date: start } = await bodyOf<{ trip_date: string }>(c);
      const offer = findOffer(trip.experienceId ?? '');
      // The trip's own id goes along because it already takes up time in this host's agenda.
      if (!isText(start) || !offer || !isFree(c, { offer, hostId: trip.hostId, start, but: trip.id }))
        return badRequest(c, 'This time isn’t free');
      // Narrower than for cancelling: reservations and proposals can be called off below, but not
      // moved here.
      if (!['CONFIRMED', 'UNCONFIRMED'].includes(trip.status) || hasStarted(trip)) return refusal(c, ENDED);
      Object.assign(trip, { start, changed: Date.now() });
      closeDateRequests(c, trip.id, 'ACCEPTED');
      // The start names no time zone. Reading and printing it as UTC keeps its own day wherever
      // the server runs, so 23:30 never slips into the next one; the slice takes hours and minutes
      // from the same text.
      const day = new Date(`${start}Z`).toLocaleDateString('en-GB', { day: 'numeric', month: 'long', timeZone: 'UTC' });
      announce(c, trip, 'guest', `${firstName} moved ${nameOf(c, trip)} to ${day}, ${start.slice(11, 16)}`);
      return c.json({});
    }),
  )
  .delete('/api/v2/trip/:id', (c) =>
    withTrip(c, ['guest', 'host', 'admin'], (trip, _, role) => {
      if (!['RESERVATION', 'PROPOSAL', 'PAIDPROPOSAL', 'UNCONFIRMED', 'CONFIRMED'].includes(trip.status) || hasStarted(trip))
        return refusal(c, ENDED);
      // This may hand a confirmed trip to another host instead of ending it. The reply therefore
      // reads status and host afterwards: it can say CONFIRMED with a new host_id.
      cancel(c, trip, role);
      closeDateRequests(c, trip.id, 'CANCELLED');
      return c.json<CancelledTrip>({ status: trip.status, host_id: trip.hostId });
    }),
  )
  .post('/api/v1/trips/:id/coupon/:code', (c) =>
    withTrip(c, ['guest'], (trip) => {
      const code = c.req.param('code').toLowerCase();
      if (!COUPONS.has(code) || !isPayable(trip)) return notFound(c, 'This coupon isn’t valid');
      // The set keeps a coupon that is entered twice from being listed twice.
      trip.coupons = [...new Set([...trip.coupons, code])];
      return c.json<Trip>(tripOf(c, trip));
    }),
  )
  .delete('/api/v1/trips/:id/coupon/:code', (c) =>
    withTrip(c, ['guest'], (trip) => {
      if (!isPayable(trip)) return refusal(c, ENDED);
      // Codes are stored in lower case, so the one in the path is lowered before comparing.
      // Removing a coupon that isn't there changes nothing and still returns the trip.
      trip.coupons = trip.coupons.filter((code) => code !== c.req.param('code').toLowerCase());
      return c.json<Trip>(tripOf(c, trip));
    }),
  )
  .post('/api/v1/trips/:id/preferred-language/:code', (c) =>
    withTrip(c, ['guest'], (trip) => {
      trip.language = c.req.param('code');
      return c.json({});
    }),
  )
  .post('/api/v2/review', async (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const { title, comment, trip_id, rating } = await bodyOf<NewReview>(c);
    // The trip's id comes in the body, not in the path where withTrip looks, so login, existence
    // and guest are checked by hand here.
    const trip = isText(trip_id) ? findTrip(c, trip_id) : undefined;
    if (!trip) return notFound(c, 'This booking doesn’t exist');
    if (trip.guestId !== account.id) return forbidden(c);
    // A trip takes one review, and only once it is completed.
    if (trip.status !== 'COMPLETED' || trip.review) return refusal(c, 'This tour can’t be reviewed');
    // Title and comment may be empty strings, but must be there.
    if (typeof title !== 'string' || typeof comment !== 'string' || !isCount(rating, 1) || rating > 10)
      return badRequest(c, 'A review has words and up to ten hearts');
    const review = { id: crypto.randomUUID(), rating, title, comment };
    Object.assign(trip, { review, changed: Date.now() });
    // isHappy later looks the comment up by the review's id alone, without the trip.
    handToAnalyst(review);
    announce(c, trip, 'guest', `${account.firstName} wrote a review: “${title}”`, { review_id: review.id });
    return c.json({ id: review.id, rating, comment });
  });
