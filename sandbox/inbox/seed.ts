/*
 * Makes up the messages that an inbox holds at the start. Texts come from the data files, people
 * and trips from the seed of the trips, and the two are joined by their place in the lists, so
 * lists that belong together have to keep the same order. Times are counted back from today, which
 * keeps the conversations recent whenever the seed is made. Ids are derived from a name and an
 * index, and each kind of message has a name of its own to keep them apart. `createMessages` makes
 * the trips once and hands them to the helpers that have to refer to them.
 */
import type { InboxMessage } from 'core/records/message';
import { AFTER_THE_TOUR, ASKED_FOR_A_DAY, BEFORE_THE_TOUR, CONVERSATION, WISHES, type Said } from '../data/conversation';
import { HOST_IDS } from '../data/accounts';
import { DUTCH_LESSONS } from '../data/dutch-lessons';
import { GIULIAS_PAST, REQUESTS } from '../data/trips';
import { addDays, localTime, instantOf } from '../market/clock';
import { idOf } from '../market/ids';
import { market } from '../market/market';
import { ASKING, createTrips, EMMA, GIULIA, RETURNED, THIS_WEEK, WISHING } from '../trips/seed';

const MINUTE = 60 * 1000;
const HOUR = 60 * MINUTE;
/**
 * Message times go through this zone, except those of the lessons, which are counted back from the
 * present moment. The days that guests ask for are reckoned from today's date in UTC instead.
 */
const ROME = 'Europe/Rome';

/** A moment of a day from today, by the clocks of Rome. */
const momentOf = (day: number, time: string) => instantOf(ROME, `${addDays(localTime(ROME).day, day)}T${time}`);

/** When people write, who sleep at night. */
const DAYTIME = ['20:10', '08:25', '13:40', '18:05', '10:50', '21:30', '16:15'];

/** An entry with the ids that its text can't know. */
function toMessage(said: Said, i: number, trips: ReturnType<typeof createTrips>): InboxMessage {
  const { by, day, time, body = '', trip: status, about, more } = said;
  const [from, to] = by === 'guest' ? [EMMA, GIULIA] : [GIULIA, EMMA];
  // The first trip of these two with the wanted status. An entry about a review also needs a trip
  // that has one: Emma has two completed tours with Giulia, and only the older one was reviewed.
  // An entry without a status finds no trip and gets no trip fields.
  const trip = trips
    .filter(({ guestId, hostId }) => guestId === EMMA && hostId === GIULIA)
    .find((one) => one.status === status && (!more?.review_id || one.review));
  // Found by its exact title. If no offer has that title, the message simply goes without an
  // experience, and nothing fails.
  const experience = about && market().offers.find((offer) => offer.experience.title === about)?.experience;
  const { parameters, type, requestStatus } = more ?? {};
  // Only an entry with both a type and a request status is given a date to ask for; the parameters
  // of others are passed on as they are.
  const isOfferRequest = !!requestStatus && !!type;
  const wanted = addDays(new Date().toISOString().slice(0, 10), 20 + i);
  // The order of the spreads matters. `more` comes after the defaults, so an entry may set its own
  // status, and before the looked-up values, so that the real id of the review replaces the one in
  // the text. A `requestDate` among the entry's own parameters likewise wins over the computed
  // one. Without further word, all but the last two entries count as read.
  return {
    id: idOf(`message/${i}`),
    from,
    to,
    body,
    created_at: momentOf(day, time),
    status: i < CONVERSATION.length - 2 ? 'READ' : 'UNREAD',
    ...more,
    ...(parameters && { parameters: isOfferRequest ? { requestDate: `${wanted}T17:00`, ...parameters } : parameters }),
    ...(type === 'SharedProfile' && { profile_id: GIULIA }),
    ...(experience && { experience_id: experience.id, experience: { title: experience.title } }),
    ...(trip && { trip_id: trip.id, trip_status: trip.status, guest_id: trip.guestId }),
    ...(more?.review_id && { review_id: trip?.review?.id }),
  };
}

type Guest = (typeof THIS_WEEK)[number];

/** The first words of somebody who waits for the first host. */
const opening = (name: string, { id }: Guest, i: number, daysAgo: number): InboxMessage => ({
  id: idOf(`${name}/${i}`),
  from: id,
  to: GIULIA,
  body: '',
  created_at: momentOf(-daysAgo, DAYTIME[i % DAYTIME.length]!),
  status: i % 5 === 0 ? 'UNREAD' : 'READ',
});

/** What a guest has booked, and the words that were sent along with it. */
function request(guest: Guest, i: number, trips: ReturnType<typeof createTrips>): InboxMessage[] {
  // The words are as old as the booking: the first guest wrote 2 days ago, the next one 3.
  // `REQUESTS` is made from `ASKED_FOR_A_DAY`, so one index fits both, but neither may be shorter
  // than `ASKING`.
  const words = opening('request', guest, i, REQUESTS[i]!.booked!);
  // Each of these guests must have an unconfirmed trip among the seeded ones, or reading its id
  // below throws.
  const trip = trips.find(({ guestId, status }) => guestId === guest.id && status === 'UNCONFIRMED')!;
  // Takes over sender, receiver and status from the words, but needs an id of its own and is a
  // minute older, so that the words follow the booking: 20:09 and 20:10 for the first guest.
  const booking: InboxMessage = {
    ...words,
    id: idOf(`booked/${i}`),
    created_at: words.created_at - MINUTE,
    type: 'ListedTripNotification',
    title: `${guest.firstName} asks for “${REQUESTS[i]!.title}”`,
    trip_id: trip.id,
    trip_status: trip.status,
    guest_id: guest.id,
  };
  return [booking, { ...words, body: ASKED_FOR_A_DAY[i]!.says, isCensored: false }];
}

/**
 * A wish has an empty body, as what the guest says travels in the parameters. Its `requestStatus`
 * makes it an open request, whatever the `status` says about its having been read. `WISHES` needs
 * an entry for each guest in `WISHING`.
 */
function wish(guest: Guest, i: number): InboxMessage {
  const { people, children = 0, budget, says } = WISHES[i]!;
  // Each guest wants another day: the first one 27 days from now, the second 28.
  const day = addDays(new Date().toISOString().slice(0, 10), 27 + i);
  const parameters = {
    requestDate: `${day}T17:00` as const,
    requestPeople: people,
    requestChildren: children,
    requestBudget: budget,
    message: says,
  };
  return { ...opening('wish', guest, i, 3 + i), type: 'NewCustomTripRequestClean', requestStatus: 'UNREAD', parameters };
}

/** A guest says something, and has an answer within two hours. */
const exchange = (name: string, { id }: Guest, i: number, day: number, texts: readonly string[]): InboxMessage[] =>
  texts.map((body, at) => ({
    id: idOf(`${name}/${i}/${at}`),
    from: at ? GIULIA : id,
    to: at ? id : GIULIA,
    body,
    created_at: momentOf(day, DAYTIME[i % DAYTIME.length]!) + at * (50 + i * 7) * MINUTE,
    status: 'READ',
    isCensored: false,
  }));

/** A word a day, and its answer some hours later. */
function lesson(body: string, i: number): InboxMessage {
  // Noor has the even entries and Emma the odd ones, so the texts have to alternate between word
  // and answer. Turning the list round makes a new one.
  const people = [HOST_IDS.noor, EMMA];
  const [from, to] = i % 2 ? people.toReversed() : people;
  // Entries are 12 hours apart, oldest first, and the last one is 12 + 50 = 62 hours old. A longer
  // list therefore begins earlier and still ends at the same distance from now.
  return {
    id: idOf(`lesson/${i}`),
    from: from!,
    to: to!,
    body,
    created_at: Date.now() - (DUTCH_LESSONS.length - i) * 12 * HOUR - 50 * HOUR,
    status: 'READ',
    isCensored: false,
  };
}

/**
 * The order of the groups doesn't decide what is shown first, as conversations are sorted by time;
 * it only settles which of two messages from the same moment counts as the later. Thanks arrive
 * two days after the tour: the latest one was 20 days ago, so its guest writes 18 days ago.
 * `RETURNED` and `GIULIAS_PAST` have to be at least as long as `AFTER_THE_TOUR`, and
 * `BEFORE_THE_TOUR` as long as `THIS_WEEK`.
 */
export function createMessages(): InboxMessage[] {
  const trips = createTrips();
  return [
    ...CONVERSATION.map((said, i) => toMessage(said, i, trips)),
    ...ASKING.flatMap((guest, i) => request(guest, i, trips)),
    ...WISHING.map(wish),
    ...THIS_WEEK.flatMap((guest, i) => exchange('arrangement', guest, i, -2, BEFORE_THE_TOUR[i]!)),
    ...AFTER_THE_TOUR.flatMap((texts, i) => exchange('thanks', RETURNED[i]!, i, GIULIAS_PAST[i]!.days + 2, texts)),
    ...DUTCH_LESSONS.map(lesson),
  ];
}
