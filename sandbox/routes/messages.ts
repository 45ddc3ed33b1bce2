/*
 * Lets accounts read their conversations, write to people they may know, and send or reject
 * requests. Reading gathers messages and bookings per contact into threads, filters and pages
 * them, and adds the people and bookings they refer to. Writing checks the recipient first and the
 * content second, then delivers the message. What goes back to the client is mostly passed through
 * a view for the account that reads it. Rejecting a request to move a booking can also cancel the
 * trip.
 */
import { Hono, type Context } from 'hono';
import type { Account } from 'core/records/account';
import type { ChatPage, InboxMessage, MessageThread, OfferRequestDraft, ThreadPage } from 'core/records/message';
import { badRequest, forbidden, notFound, notLoggedIn, refusal } from '../answers';
import { admit } from '../inbox/channels';
import { asSeenBy, contactsOf, conversation, deliver, findMessage, isOpenRequest, markAsRead, tell } from '../inbox/messages';
import { findOffer } from '../market/market';
import { metaOf, pageOf } from '../paging';
import { bodyOf, isCount, isText, queryOf, textsOf } from '../requests';
import { accountOf } from '../sessions';
import { cancel } from '../trips/cancel';
import { participant, type Participant } from '../trips/people';
import { bookingOf } from '../trips/records';
import { allReviews } from '../trips/reviews';
import { findTrip, hasStarted } from '../trips/stored-trip';
import { isActionable, tripsOf } from './bookings';

/**
 * Sums up one conversation from the side of accountId. The booking is returned beside the thread,
 * which holds just its id, so that threadPage can send the full record along.
 */
function threadOf(c: Context, accountId: string, id: string) {
  const messages = conversation(c, accountId, id);
  const booking = tripsOf(c, accountId, id).find((trip) => isActionable(trip, accountId));
  // The first message is taken as the last one written, so this relies on conversation() giving
  // the newest first. Without messages, as with a host not yet written to, the thread simply has
  // no last.
  const thread: MessageThread = {
    id,
    unread: messages.filter((message) => message.to === accountId && message.status === 'UNREAD').length,
    ...(messages[0] && { last: asSeenBy(accountId, messages[0]) }),
    ...(booking && { firstActionableBooking: { id: booking.id } }),
  };
  // A thread waits for this account when a booking needs its action or when an open request was
  // sent to it. Requests that it sent itself don't count.
  const waits = !!booking || messages.some((message) => message.to === accountId && isOpenRequest(message));
  return { thread, booking, waits };
}

/** Everybody can find a host. A guest is met by writing to each other, on a trip, or through a review. */
function hasMet(c: Context, accountId: string, { id, is_host }: Participant) {
  // Kept as a function so that the reviews are searched only when the cheaper reasons fail. It
  // covers a guest who has reviewed this account as host.
  const hasReviewed = () => allReviews(c).some(({ guest_id, host_id }) => guest_id === id && host_id === accountId);
  return is_host || conversation(c, accountId, id).length > 0 || tripsOf(c, accountId, id).length > 0 || hasReviewed();
}

/** Somebody to whom an account may write. */
function contactOf(c: Context, accountId: string, id: unknown) {
  // The id may come straight from a posted body, so it is checked to be text. An account's own id
  // is turned down, as nobody writes to themselves.
  const person = isText(id) && id !== accountId ? participant(c, id) : undefined;
  // Somebody unknown and somebody not met both give undefined, so callers answer the same for
  // either.
  return person && hasMet(c, accountId, person) ? person : undefined;
}

/** A page of conversations, with the people and the bookings that they name. */
function threadPage(
  c: Context,
  account: Account,
  { onlyWaiting = false, contact }: { onlyWaiting?: boolean; contact?: string } = {},
) {
  // A given contact yields one thread even if nothing has been written yet. Callers have to check
  // the contact with contactOf beforehand.
  const ids = contact ? [contact] : contactsOf(c, account.id);
  // Filtering comes before paging, so the total in meta counts the threads that pass the filter,
  // not every contact.
  const threads = ids.map((id) => threadOf(c, account.id, id)).filter(({ waits }) => waits || !onlyWaiting);
  const page = pageOf(queryOf(c), 10, 'per_page');
  const shown = page.cut(threads);
  // A contact who can't be found adds nothing here, though the thread itself stays on the page.
  const people = shown.flatMap(({ thread }) => participant(c, thread.id) ?? []);
  const bookings = shown.flatMap(({ booking }) => (booking ? [bookingOf(c, booking)] : []));
  // Phone and full name are taken out of each person, and the day of birth is put back only when
  // the reader is a host. _id and _type let the client tell people and bookings apart in the one
  // list.
  return c.json<ThreadPage>({
    data: shown.map(({ thread }) => thread),
    relations: [
      ...people.map(({ phone: _phone, fullName: _fullName, day_of_birth, ...person }) => ({
        ...person,
        ...(account.is_host && { day_of_birth }),
        _id: person.id,
        _type: 'contact' as const,
      })),
      ...bookings.map((booking) => ({ ...booking, _id: booking.id, _type: 'booking' as const })),
    ],
    meta: metaOf(page, threads.length),
  });
}

/**
 * The shape a client is expected to post. contentOf treats each field as unknown and checks those
 * it uses.
 */
interface Posted extends Omit<OfferRequestDraft, 'requestType'> {
  requestType: OfferRequestDraft['requestType'] | 'SharedProfile' | 'SharedExperience' | 'SharedLocation';
  account_id: string;
  location: { lat: number; lng: number };
}

/** What a posted message is, apart from who writes to whom; nothing when it makes no sense. */
function contentOf(posted: { [Name in keyof Posted]?: unknown }): Partial<InboxMessage> | undefined {
  const { requestType, account_id, experience_id, location, body } = posted;
  const offer = isText(experience_id) ? findOffer(experience_id) : undefined;
  // The id and title come from the offer that was found, not from the client. An unknown
  // experience leaves this undefined.
  const about = offer && { experience_id: offer.experience.id, experience: { title: offer.experience.title } };
  if (requestType === 'SharedProfile') return isText(account_id) ? { type: requestType, profile_id: account_id } : undefined;
  if (requestType === 'SharedExperience') return about && { type: requestType, ...about };
  if (requestType === 'SharedLocation') {
    // The fallback keeps a missing or null location from throwing here. Both coordinates are then
    // undefined and the message is refused, whereas 0 is a number and passes.
    const { lat, lng } = (location ?? {}) as Partial<Posted['location']>;
    return typeof lat === 'number' && typeof lng === 'number' ? { type: requestType, location: { lat, lng } } : undefined;
  }
  // Shared things were dealt with above. From here on a message needs text.
  if (!isText(body)) return undefined;
  // Any other request type that comes with text is treated as a plain message.
  if (requestType !== 'NEWCUSTOMTRIP') return { body, isCensored: false };
  const { date, number_of_people: people, number_of_children: children = 0, budget_per_person: budget } = posted;
  if (!isText(date) || !isCount(people, 1) || !isCount(children)) return undefined;
  // Both types start with NewCustomTripRequest, which the offer route looks for when it opens a
  // request. A budget that is no number becomes null instead of spoiling the request.
  return {
    type: about ? 'NewCustomTripRequestFromExperience' : 'NewCustomTripRequestClean',
    requestStatus: 'UNREAD',
    ...about,
    parameters: {
      requestDate: date,
      requestPeople: people,
      requestChildren: children,
      requestBudget: typeof budget === 'number' ? budget : null,
      message: body,
    },
  };
}

/** What people write to each other. */
export const messageRoutes = new Hono()
  .get('/api/v3/messages', (c) => {
    const account = accountOf(c);
    return account ? threadPage(c, account) : notLoggedIn(c);
  })
  .get('/api/v3/messages/actionable', (c) => {
    const account = accountOf(c);
    return account ? threadPage(c, account, { onlyWaiting: true }) : notLoggedIn(c);
  })
  .get('/api/v3/messages/:id', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const contact = contactOf(c, account.id, c.req.param('id'));
    return contact ? threadPage(c, account, { contact: contact.id }) : notFound(c, 'Nobody goes by this id');
  })
  .get('/api/v2/chat/:id/:from/:size', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const [from, size] = [Number(c.req.param('from')), Number(c.req.param('size'))];
    if (!isCount(from) || !isCount(size, 1)) return badRequest(c, 'From where, and how many?');
    const messages = conversation(c, account.id, c.req.param('id'));
    // From 20 with size 10 gives the messages 20 to 29. Past the end the list is empty, while the
    // total still counts the whole conversation.
    const hits = messages.slice(from, from + size).map((message) => asSeenBy(account.id, message));
    return c.json<ChatPage>({ hits, total: messages.length });
  })
  .post('/api/v3/messages/readall/:id', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    markAsRead(c, account.id, c.req.param('id'));
    return c.json({});
  })
  .post('/api/v1/messages', async (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const posted = await bodyOf<Posted>(c);
    const to = contactOf(c, account.id, posted.to)?.id;
    if (!to) return badRequest(c, 'Nobody would get this message');
    const content = contentOf(posted);
    if (!content) return badRequest(c, 'There is nothing in this message');
    // The empty body is a default for shared things, which have none; text in the content replaces
    // it. contentOf returns neither from nor to, so the spread can't change who writes to whom.
    return c.json<InboxMessage>(asSeenBy(account.id, deliver(c, { from: account.id, to, body: '', ...content })));
  })
  .post('/api/v2/pusher/authenticate', async (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const { channel_name, socket_id } = await textsOf(c);
    if (!socket_id) return badRequest(c, 'Which connection?');
    // An account may listen to the one channel that carries its own id, so the name has to match
    // exactly.
    if (channel_name !== `private-${account.id}`) return forbidden(c);
    return c.json(admit(c, socket_id, channel_name));
  })
  .post('/api/v1/userrequest/', async (c) => {
    const host = accountOf(c);
    if (!host) return notLoggedIn(c);
    const { trip_id, message, change } = await bodyOf<{ trip_id: string; message: string; change: string }>(c);
    // An id that is no text ends in the same 404 as an unknown booking.
    const trip = isText(trip_id) ? findTrip(c, trip_id) : undefined;
    if (!trip) return notFound(c, 'This booking doesn’t exist');
    if (trip.hostId !== host.id) return forbidden(c);
    if (change !== 'CHANGEDATETIMEREQUEST' || typeof message !== 'string') return badRequest(c, 'What should change?');
    if (!['CONFIRMED', 'UNCONFIRMED'].includes(trip.status) || hasStarted(trip)) {
      return refusal(c, 'This booking can’t be moved any more');
    }
    // The host's words go into the parameters and the body stays empty. The trip's id is stored
    // along, because rejecting the request has to find the booking again.
    const request = deliver(c, {
      from: host.id,
      to: trip.guestId,
      body: '',
      change,
      requestStatus: 'UNREAD',
      trip_id: trip.id,
      guest_id: trip.guestId,
      parameters: { message },
    });
    return c.json<InboxMessage>(asSeenBy(host.id, request));
  })
  .delete('/api/v1/userrequest/:id', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const request = findMessage(c, c.req.param('id'));
    // Ordinary messages have no request status, so they count as not found here.
    if (!request?.requestStatus) return notFound(c, 'There is no such request');
    // It is the recipient who rejects; the sender can't take a request back this way.
    if (request.to !== account.id) return forbidden(c);
    if (!isOpenRequest(request)) return refusal(c, 'This request has been answered');
    // The status is set before the news goes out, so that the event carries the rejected request.
    request.requestStatus = 'REJECTED';
    tell(c, 'UpdatedMessage', request);
    // A host who can't come on the day that stays hands the booking on, or calls it off.
    const trip = request.change && findTrip(c, request.trip_id ?? '');
    // Requests for a custom trip have no change and end without touching a booking. An unconfirmed
    // trip, or one that has started, is left as it is.
    if (trip && trip.status === 'CONFIRMED' && !hasStarted(trip)) cancel(c, trip, 'host');
    return c.json<InboxMessage>(request);
  });
