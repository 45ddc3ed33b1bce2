/*
 * Fills the other places of a booking in two ways: the guest invites somebody by mail to a
 * numbered place, or a person with the link joins. The routes for those who belong to a trip go
 * through `withTrip` with the roles that may enter. The invitation routes use `findTrip` alone, as
 * their callers need not belong to the trip yet. `invite` and `join` do the seating and give a
 * falsy value if that fails.
 */
import { Hono } from 'hono';
import type { InvitationBooking } from 'core/records/invitation';
import type { OtherGuest } from 'core/records/trip';
import { badRequest, notFound, notLoggedIn, refusal } from '../answers';
import { bodyOf, isCount, isText } from '../requests';
import { accountOf } from '../sessions';
import { ANYBODY, withTrip } from '../trips/access';
import { invitationOf, invite, join } from '../trips/crew';
import { findTrip, hasStarted } from '../trips/stored-trip';

const NOBODY = 'This booking doesn’t exist';

/** Who comes along: guests invite their friends by mail, or hand them a link. */
export const invitationRoutes = new Hono()
  .get('/api/v3/trips/:id/otherguests', (c) => withTrip(c, ANYBODY, ({ others }) => c.json<OtherGuest[]>(others)))
  .put('/api/v3/trips/:id/otherguest/:seat', (c) =>
    withTrip(c, ['guest'], async (trip) => {
      // A seat that is no number becomes NaN, which equals no `seqId`, so it is left to `isCount`
      // further down.
      const seqId = Number(c.req.param('seat'));
      const { email: typed } = await bodyOf<OtherGuest>(c);
      if (!isText(typed) || !/^\S+@\S+\.\S+$/.test(typed)) return badRequest(c, 'This is no e-mail address');
      const email = typed.toLowerCase(); // as accounts have theirs
      // The same address for the same place isn't refused, so an invitation can be sent again.
      if (trip.others.some((other) => other.seqId === seqId && other.email !== email))
        return refusal(c, 'Somebody else has this place already');
      const guest = isCount(seqId) && invite(c, trip, seqId, email);
      return guest ? c.json<OtherGuest>(guest) : badRequest(c, 'Everybody has been invited');
    }),
  )
  // The address that link previews name.
  .get('/invite/:id/', (c) => c.redirect(`/join/${encodeURIComponent(c.req.param('id'))}/`))
  // The link is the invitation: whoever has it may read what it is about.
  .get('/api/v1/trip/:id/other-guest/invitation', (c) => {
    const trip = findTrip(c, c.req.param('id'));
    return trip ? c.json<InvitationBooking>(invitationOf(c, trip)) : notFound(c, NOBODY);
  })
  .post('/api/v3/trips/invitation/:id/otherguests', async (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const trip = findTrip(c, c.req.param('id'));
    if (!trip) return notFound(c, NOBODY);
    // Whoever booked belongs to the trip already, so opening one's own link succeeds without
    // taking a place.
    if (account.id === trip.guestId) return c.json({});
    if (account.id === trip.hostId) return refusal(c, 'You lead this tour', 400);
    // Stands after the checks for guest and host, who therefore get their own answers even once
    // the trip has started.
    if (hasStarted(trip) || !['UNCONFIRMED', 'PAIDPROPOSAL', 'CONFIRMED'].includes(trip.status))
      return refusal(c, 'This booking can’t be joined any more');
    const guests: unknown = await c.req.json().catch(() => null);
    // The body may be missing or no array, and then `join` is called without an address. Of a
    // list, only the first entry's address counts.
    const invited = Array.isArray(guests) ? (guests as Partial<OtherGuest>[])[0]?.email : undefined;
    return join(trip, account, invited) ? c.json({}) : refusal(c, 'Everybody has a place already');
  });
