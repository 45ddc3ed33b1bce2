/*
 * Turns what a guest asked for into an offer by a host, and lets the host change or withdraw it.
 * An offer is stored as a trip with the status PROPOSAL, so creating and changing share one
 * function that checks the input and builds that trip. It gives back either the trip or a text
 * saying what is wrong, which becomes the answer to the client. Each successful step stores its
 * result first and then announces it to the other side.
 */
import { Hono, type Context } from 'hono';
import type { InboxMessage } from 'core/records/message';
import type { OfferedBooking } from 'core/records/booking';
import type { CustomTrip, CustomTripReply, FeeDryRun, OfferRequest, TripDetails } from 'core/records/offer';
import { badRequest, forbidden, notFound, notLoggedIn, refusal } from '../answers';
import { findMessage } from '../inbox/messages';
import { announce, nameOf } from '../inbox/news';
import { managedRecordOf } from '../market/managed';
import { findOffer } from '../market/market';
import { bodyOf, isCount, isText } from '../requests';
import { accountOf } from '../sessions';
import { withTrip } from '../trips/access';
import { usualFee } from '../trips/fees';
import { participant } from '../trips/people';
import { priceOf } from '../trips/price';
import { offeredBookingOf } from '../trips/records';
import { hasStarted, isOnline, setStatus, storeTrip, type StoredTrip } from '../trips/stored-trip';

/** The trip that an offer makes, or what is wrong with it. */
function tripFor(c: Context, hostId: string, offer: { [Name in keyof CustomTrip]?: unknown }): StoredTrip | string {
  const { guest_id, trip_date, experience_id, number_of_adults: adults, number_of_children: children = 0, price } = offer;
  // The guest must be somebody known, and hosts can't make offers to themselves.
  if (!isText(guest_id) || !participant(c, guest_id) || guest_id === hostId) return 'Nobody would get this offer';
  if (!isText(trip_date) || Number.isNaN(Date.parse(trip_date))) return 'An offer has a day and an hour';
  if (!isCount(adults, 1) || !isCount(children)) return 'For how many people?';
  // Written as a negation so that NaN, which is a number by type, is refused along with zero and
  // less.
  if (typeof price !== 'number' || !(price > 0)) return 'An offer has a price';
  // Missing details become an empty object, so the check below refuses them instead of this line
  // throwing.
  const { title, description, meeting_point } = (offer.trip_details ?? {}) as Partial<TripDetails>;
  if (!offer.address || ![title, description, meeting_point].every(isText)) return 'An offer says what happens, and where';
  // The first 16 characters keep the start to the minute: 2026-05-01T10:00:00 becomes
  // 2026-05-01T10:00. An experience that isn't on the market becomes null, as an offer can do
  // without one. host_id comes after the spread, so the client can't name another host.
  const trip: StoredTrip = {
    id: crypto.randomUUID(),
    status: 'PROPOSAL',
    experienceId: (isText(experience_id) && findOffer(experience_id)?.experience.id) || null,
    hostId,
    guestId: guest_id,
    start: trip_date.slice(0, 16),
    adults,
    children,
    coupons: [],
    offer: { ...(offer as unknown as CustomTrip), host_id: hostId },
    others: [],
    created: Date.now(),
    changed: Date.now(),
  };
  // hasStarted takes a trip, so this check has to wait until one is built. Nothing has been stored
  // by then.
  return hasStarted(trip) ? 'An offer lies in the future' : trip;
}

/** What a guest asked for, with what the host should know of the experience. */
function requestOf({ id, from, to, parameters, experience_id, trip_id }: InboxMessage): OfferRequest {
  // The parameters are taken for granted, so callers must make sure beforehand that the message is
  // a request for a custom trip.
  const { requestDate = '', requestPeople = 2, requestChildren = 0, message } = parameters!;
  const offer = findOffer(experience_id ?? '');
  // The number of people includes the children, while a price needs them apart: 4 people with 1
  // child make 3 adults and 1 child.
  const group = {
    experienceId: experience_id ?? null,
    adults: requestPeople - requestChildren,
    children: requestChildren,
    coupons: [],
  };
  // Everything drawn from the experience, price and duration included, is left out when the
  // request names none that can be found.
  return {
    id,
    from,
    to,
    parameters: { requestDate, requestPeople, requestChildren, message },
    experience_id: experience_id ?? null,
    ...(trip_id && { trip_id }),
    ...(offer && {
      experience: {
        title: offer.experience.title,
        description: offer.experience.description,
        isFamilyFriendly: offer.experience.is_family_friendly,
        lists: offer.experience.lists,
        address: managedRecordOf(offer).address,
      },
      exp_based_price: priceOf(group).total_price,
      duration: Number(offer.experience.attributes.duration),
      isFamilyFriendly: offer.experience.is_family_friendly,
    }),
  };
}

/** What hosts offer to single guests. */
export const offerRoutes = new Hono()
  .get('/api/v2/messages/offer/:id', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const message = findMessage(c, c.req.param('id'));
    // The prefix covers both kinds of request, with and without an experience, and turns away
    // ordinary messages, which may have no type at all.
    if (!message?.type?.startsWith('NewCustomTripRequest')) return notFound(c, 'There is no such request');
    // The guest who asked may open the request as well as the host who received it.
    return [message.from, message.to].includes(account.id) ? c.json<OfferRequest>(requestOf(message)) : forbidden(c);
  })
  .get('/api/v2/bookings/:id', (c) =>
    withTrip(c, ['host'], (trip) =>
      trip.offer
        ? c.json<OfferedBooking>(offeredBookingOf(trip, trip.offer, usualFee(isOnline(trip))))
        : notFound(c, 'There is no such offer'),
    ),
  )
  .post('/api/v1/customtrips/dryrun', async (c) => {
    if (!accountOf(c)) return notLoggedIn(c);
    return c.json<FeeDryRun>({ feePercentage: usualFee((await bodyOf<{ isOnline: boolean }>(c)).isOnline) });
  })
  .post('/api/v1/customtrips', async (c) => {
    const host = accountOf(c);
    if (!host) return notLoggedIn(c);
    if (!host.is_host) return forbidden(c, 'Only hosts make offers');
    const body = await bodyOf<CustomTrip>(c);
    const trip = tripFor(c, host.id, body);
    // A text is the reason for refusal. Past this line the trip is complete.
    if (typeof trip === 'string') return badRequest(c, trip);
    storeTrip(c, trip);
    const request = isText(body.user_request_id) ? findMessage(c, body.user_request_id) : undefined;
    // A request counts as accepted only if it was sent to this host. With any other id the offer
    // is still made, and that request stays untouched. The trip's id is noted so that the request
    // leads to its offer.
    if (request?.to === host.id) Object.assign(request, { requestStatus: 'ACCEPTED', trip_id: trip.id });
    announce(c, trip, 'host', `${host.firstName} has made an offer: ${nameOf(c, trip)}`, { type: 'CustomTripNotification' });
    return c.json<CustomTripReply>({});
  })
  .put('/api/v1/customtrips/:id', (c) =>
    withTrip(c, ['host'], async (trip, host) => {
      // Once the guest has paid, or the trip is no longer a proposal, its terms are fixed.
      if (trip.status !== 'PROPOSAL' || trip.isPaid) return refusal(c, 'This offer can’t be changed any more');
      // The guest comes from the stored trip and stands after the body, so a change can't hand the
      // offer to somebody else.
      const next = tripFor(c, host.id, { ...(await bodyOf<CustomTrip>(c)), guest_id: trip.guestId });
      if (typeof next === 'string') return badRequest(c, next);
      // tripFor gives each trip a new id and time of creation. Both are put back so that this
      // stays the same offer, while changed keeps the new time.
      storeTrip(c, { ...next, id: trip.id, created: trip.created });
      announce(c, { ...next, id: trip.id }, 'host', `${host.firstName} has changed the offer ${nameOf(c, next)}`, {
        type: 'CustomTripNotification',
      });
      return c.json<CustomTripReply>({});
    }),
  )
  .delete('/api/v1/customtrips/:id', (c) =>
    withTrip(c, ['host'], (trip, host) => {
      if (trip.status !== 'PROPOSAL' || trip.isPaid) return refusal(c, 'This offer can’t be withdrawn any more');
      // The trip is marked as deleted rather than removed, and the announcement below still needs
      // it for the name.
      setStatus(trip, 'DELETED');
      announce(c, trip, 'host', `${host.firstName} has withdrawn the offer ${nameOf(c, trip)}`, {
        type: 'CustomTripNotification',
      });
      return c.json({});
    }),
  );
