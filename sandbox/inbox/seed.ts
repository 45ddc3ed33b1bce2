import type { InboxMessage } from 'core/records/message';
import { BEFORE_THE_TOUR, CONVERSATION, OPENINGS, type Said } from '../data/conversation';
import { HOST_IDS } from '../data/accounts';
import { DUTCH_LESSONS } from '../data/dutch-lessons';
import { addDays } from '../market/clock';
import { idOf } from '../market/ids';
import { market } from '../market/market';
import { VISITORS } from '../trips/people';
import { createTrips, EMMA, GIULIA, THIS_WEEK, WAITING } from '../trips/seed';

const HOUR = 60 * 60 * 1000;

/** An entry with the ids that its text can't know. */
function toMessage({ by, body = '', trip: status, more }: Said, i: number, trips: ReturnType<typeof createTrips>): InboxMessage {
  const [from, to] = by === 'guest' ? [EMMA, GIULIA] : [GIULIA, EMMA];
  const trip = trips
    .filter(({ guestId, hostId }) => guestId === EMMA && hostId === GIULIA)
    .find((one) => one.status === status && (!more?.review_id || one.review));
  const experience_id = market().offers.find(({ experience }) => experience.hosts.some(({ id }) => id === GIULIA))?.experience.id;
  const { parameters, type, requestStatus } = more ?? {};
  const isOfferRequest = !!requestStatus && !!type;
  const day = addDays(new Date().toISOString().slice(0, 10), 20 + i);
  const createdAt = Date.now() - (CONVERSATION.length - i) * 31 * HOUR;
  return {
    id: idOf(`message/${i}`),
    from,
    to,
    body,
    created_at: createdAt,
    status: i < CONVERSATION.length - 2 ? 'READ' : 'UNREAD',
    ...more,
    ...(parameters && { parameters: isOfferRequest ? { requestDate: `${day}T17:00`, ...parameters } : parameters }),
    ...(type === 'SharedProfile' && { profile_id: GIULIA }),
    ...((type === 'SharedExperience' || more?.experience) && { experience_id }),
    ...(trip && { trip_id: trip.id, trip_status: trip.status, guest_id: trip.guestId }),
    ...(more?.review_id && { review_id: trip?.review?.id }),
  };
}

/** One line of somebody who writes to the first host; every second one of those who wait wants an offer. */
function opening({ id }: { id: string }, i: number): InboxMessage {
  const text = OPENINGS[i % OPENINGS.length]!;
  const wantsOffer = i >= 12 && i < WAITING.length;
  const day = addDays(new Date().toISOString().slice(0, 10), 15 + i);
  return {
    id: idOf(`opening/${i}`),
    from: id,
    to: GIULIA,
    body: wantsOffer ? '' : text,
    created_at: Date.now() - (i * 7 + 40) * HOUR,
    status: i % 5 === 0 ? 'UNREAD' : 'READ',
    ...(wantsOffer
      ? {
          type: 'NewCustomTripRequestClean',
          requestStatus: 'UNREAD',
          parameters: {
            requestDate: `${day}T17:00`,
            requestPeople: 2 + (i % 3),
            requestChildren: 0,
            requestBudget: 70,
            message: text,
          },
        }
      : { isCensored: false }),
  };
}

/** A guest of this week asks something, and has an answer a day later. */
const arrangement = ({ id }: { id: string }, i: number): InboxMessage[] =>
  BEFORE_THE_TOUR[i]!.map((body, at) => ({
    id: idOf(`arrangement/${i}/${at}`),
    from: at ? GIULIA : id,
    to: at ? id : GIULIA,
    body,
    created_at: Date.now() - (96 + i * 9 - at * 31) * HOUR,
    status: 'READ',
    isCensored: false,
  }));

/** A word a day, and its answer some hours later. */
function lesson(body: string, i: number): InboxMessage {
  const people = [HOST_IDS.noor, EMMA];
  const [from, to] = i % 2 ? people.toReversed() : people;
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

export function createMessages(): InboxMessage[] {
  const trips = createTrips();
  return [
    ...CONVERSATION.map((said, i) => toMessage(said, i, trips)),
    ...VISITORS.slice(0, 34).map(opening),
    ...THIS_WEEK.flatMap(arrangement),
    ...DUTCH_LESSONS.map(lesson),
  ];
}
