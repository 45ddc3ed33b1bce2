/*
 * Holds the talk between Emma and Giulia, and the words of other guests who write to Giulia
 * before, after or instead of a tour. Days count from today, with those before it negative, so the
 * talk keeps its distance from the present. Entries don't hold trips or experiences but point to
 * them, by a trip's status or an experience's title. Short helpers build the usual kinds of entry:
 * plain messages, requests for a trip, notices about one, and wishes to move it. Rare kinds, such
 * as a shared location, are written out in full.
 */
import type { InboxMessage, RequestStatus } from 'core/records/message';
import type { Trip } from 'core/records/trip';

/** An entry of the conversation between the first guest and the first host. */
export interface Said {
  /**
   * Tells the side and not the person. Requests come from the guest and wishes to move a trip from
   * the host, so their helpers set it themselves; notices work it out from the trip's status.
   */
  readonly by: 'guest' | 'host';
  /** From today. */
  readonly day: number;
  /** On the clocks of Rome. */
  readonly time: string;
  /**
   * Missing where the entry isn't a plain message. A request or a wish to move keeps its words in
   * the parameters under more, a notice has a title there, and a shared profile or location has no
   * words at all.
   */
  readonly body?: string;
  /** The trip between the two that it is about, by its status. */
  readonly trip?: Trip['status'];
  /** The title of the experience that it is about. */
  readonly about?: string;
  /** What else the record carries. */
  readonly more?: Partial<InboxMessage>;
}

/**
 * Serves both as a reference, in about, and as text inside the titles of notices. It has to match
 * the title of the experience letter for letter, and keeping it in one place lets the two uses
 * change together.
 */
const SUPPER = 'Supplì at five, supper at eight';

/**
 * A plain message, marked as not censored. The other helpers leave that mark out, since their
 * entries have no body.
 */
const says = (by: Said['by'], day: number, time: string, body: string): Said => ({
  by,
  day,
  time,
  body,
  more: { isCensored: false },
});
/**
 * Fixes the speaker, so that the conversation below reads like a dialogue: guest(-1, '18:33', …)
 * is Emma, yesterday evening.
 */
const guest = (day: number, time: string, body: string) => says('guest', day, time, body);
const host = (day: number, time: string, body: string) => says('host', day, time, body);

/**
 * A request by the guest, about the supper unless told otherwise. To ask about no experience, pass
 * an empty string: undefined would bring the default back. The empty string then becomes undefined
 * in the entry, gives the "Clean" type and sets a budget of 85, where a request about an
 * experience has null. Parties of more than three get two children, so 4 and 12 people both have
 * 2, and 3 people none. An accepted request also points to the trip with status PAIDPROPOSAL, the
 * same one that the notice of the booking refers to.
 */
const asks = (
  day: number,
  time: string,
  requestStatus: RequestStatus,
  requestPeople: number,
  message: string,
  about: string | undefined = SUPPER,
): Said => ({
  by: 'guest',
  day,
  time,
  about: about || undefined,
  ...(requestStatus === 'ACCEPTED' && { trip: 'PAIDPROPOSAL' }),
  more: {
    type: about ? 'NewCustomTripRequestFromExperience' : 'NewCustomTripRequestClean',
    requestStatus,
    parameters: { requestPeople, requestChildren: requestPeople > 3 ? 2 : 0, requestBudget: about ? null : 85, message },
  },
});
/**
 * A notice about a trip. Who it comes from follows from the status: UNCONFIRMED, PAIDPROPOSAL and
 * CANCELLEDBYGUEST are put down to the guest, any other to the host. So Emma's request for the
 * Pantheon comes from her, and Giulia's offer, with PROPOSAL, from Giulia. A new status that stems
 * from the guest has to join that list. The type is that of a change unless given, as it is for
 * bookings and offers.
 */
const tells = (
  day: number,
  time: string,
  trip: Trip['status'],
  title: string,
  type: InboxMessage['type'] = 'TripChangeNotification',
): Said => ({
  by: ['UNCONFIRMED', 'PAIDPROPOSAL', 'CANCELLEDBYGUEST'].includes(trip) ? 'guest' : 'host',
  day,
  time,
  trip,
  more: { type, title },
});
/**
 * The host's wish for another date or time. It carries two separate states: that of the trip,
 * which finds it, and that of the request. The strike has COMPLETED with ACCEPTED, a move long
 * agreed for a tour that is over; the market has CONFIRMED with UNREAD, so the trip stands while
 * the guest has yet to answer.
 */
const wantsToMove = (day: number, time: string, trip: Trip['status'], requestStatus: RequestStatus, message: string): Said => ({
  by: 'host',
  day,
  time,
  trip,
  more: { change: 'CHANGEDATETIMEREQUEST', requestStatus, parameters: { message } },
});

/** The oldest first. */
export const CONVERSATION: readonly Said[] = [
  guest(-204, '18:10', 'Hello Giulia! Does your supper tour work for somebody who runs from anchovies?'),
  host(-204, '19:25', 'Ciao Emma! It does. I eat yours.'),
  asks(-202, '08:40', 'EXPIRED', 2, 'Could we do it at noon? Our train leaves at four.'),
  guest(-201, '09:15', 'We have moved the train. It will be the Pantheon first, and your supper next time.'),
  {
    by: 'guest',
    day: -189,
    time: '10:20',
    trip: 'COMPLETED',
    more: { title: 'Emma wrote a review: “We went back the next day”', review_id: 'review' },
  },
  host(-189, '12:05', 'Then the artichokes have done their work.'),
  asks(-140, '18:15', 'REJECTED', 12, 'There would be twelve of us. Is that mad?'),
  host(-140, '19:30', 'A little. My aunt’s kitchen holds eight, and only if two of them stand.'),
  asks(-75, '13:20', 'CANCELLED', 3, 'Three of us, one on crutches. Is there much walking?'),
  guest(-75, '15:45', 'Never mind, she has booked a massage instead.'),
  tells(-62, '08:30', 'CANCELLEDBYGUEST', `Emma can’t make it to “${SUPPER}”`),
  guest(-62, '08:34', 'Flu, all of us. We’ll be back when we can taste again.'),
  host(-62, '09:50', 'Broth, bed and no heroics. I’ll keep you a supplì.'),
  tells(-27, '11:00', 'COMPLETED', `Emma booked “${SUPPER}”`, 'ListedTripNotification'),
  wantsToMove(-20, '09:30', 'COMPLETED', 'ACCEPTED', 'The trams are on strike that evening. One day later?'),
  host(-13, '18:00', 'Wonderful. Bring an appetite and shoes that forgive you.'),
  { by: 'host', day: -13, time: '18:02', more: { type: 'SharedLocation', location: { lat: 41.8878, lng: 12.4702 } } },
  guest(-12, '16:52', 'Found the fountain. There is a cat on it.'),
  host(-12, '16:54', 'That is Sora Lella. She was here first.'),
  guest(-11, '10:30', 'Thank you for last night. We have talked about nothing but the artichokes.'),
  { by: 'host', day: -11, time: '12:10', about: "Grandmother's kitchen in Testaccio", more: { type: 'SharedExperience' } },
  host(-11, '12:12', 'If you come back: we also cook at ten in the morning, so you could do both on one day.'),
  asks(-9, '18:20', 'ACCEPTED', 4, 'My parents are visiting. They would like your supper, with a place to sit every half hour.'),
  tells(-9, '19:40', 'PAIDPROPOSAL', `Emma booked “${SUPPER}”`, 'ListedTripNotification'),
  guest(-9, '20:05', 'They are already practising their Italian. It is not going well.'),
  tells(-7, '17:30', 'UNCONFIRMED', 'Emma asks for “Pantheon, pasta and a place to sit”', 'ListedTripNotification'),
  tells(-7, '18:15', 'CONFIRMED', `Giulia has confirmed “${SUPPER}”`),
  { by: 'host', day: -7, time: '18:20', more: { type: 'SharedProfile' } },
  wantsToMove(-5, '09:40', 'CONFIRMED', 'UNREAD', 'The market closes early that day. Could we meet a day later, same time?'),
  asks(-4, '13:10', 'READ', 2, 'One more idea: could we see where you learnt to cook?', ''),
  host(-4, '14:45', 'You could, if you don’t mind my mother. Let me ask her first.'),
  tells(-3, '10:15', 'PROPOSAL', 'Giulia has made an offer: “A market, a tram and a long lunch”', 'CustomTripNotification'),
  asks(-1, '18:30', 'UNREAD', 5, 'And one day with the children? They eat everything that is round.'),
  guest(-1, '18:33', 'No hurry with any of this. I know what your week looks like.'),
  host(-1, '20:10', 'See you at the fountain!'),
];

/** What the guests of this week have asked, and the first host's answers. */
export const BEFORE_THE_TOUR: readonly (readonly [question: string, answer: string])[] = [
  ['Is it far to walk? My knee has opinions.', 'Ten minutes from table to table, and there is always a chair.'],
  ['We are two, and we eat everything. How do we find you?', 'Look for the yellow scarf. And come hungry!'],
  ['Our son is seven, and a critic.', 'Then he gets the first one out of the pan.'],
  ['Do we need tickets for the Pantheon?', 'I have them. Bring a hat.'],
];

/** Guests who have asked for a day with the first host, and still wait for her yes. */
export const ASKED_FOR_A_DAY: readonly { adults: number; children?: number; time: string; says: string }[] = [
  { adults: 2, time: '10:00', says: 'Hi Giulia, we land at eight. Is ten o’clock brave or stupid?' },
  { adults: 2, children: 1, time: '11:00', says: 'Is there a way to do this with a pram? It’s a wide one.' },
  { adults: 4, time: '11:00', says: 'One coeliac, one vegetarian, two teenagers. Any hope?' },
  { adults: 2, time: '10:00', says: 'My wife wants ruins, I want lunch. After forty years we would like both.' },
  { adults: 3, time: '11:00', says: 'hey! ok if we skip the churches?? we’re doing florence after' },
  { adults: 1, time: '10:00', says: 'It will be just me. I walk fast and eat slowly.' },
  { adults: 2, time: '11:00', says: 'Dear Ms Ferri, my husband uses a stick and will deny it. Please plan a bench.' },
  { adults: 5, time: '10:00', says: 'Five colleagues, one free afternoon, no slides.' },
  { adults: 2, children: 2, time: '11:00', says: 'Ours are six and nine and follow anybody who knows where the cats live.' },
  { adults: 2, time: '10:00', says: 'Do you get the tickets, or shall I? I like to have things settled.' },
  { adults: 3, time: '11:00', says: 'It’s for Mum’s seventieth and she knows nothing. Please write, don’t ring!' },
  { adults: 2, time: '10:00', says: 'Third time in Rome, and we have never once sat down. Help.' },
];

/** Guests who would like an offer made for them. `people` counts the children, `budget` is for each. */
export const WISHES: readonly { people: number; children?: number; budget: number; says: string }[] = [
  { people: 4, budget: 60, says: 'Two couples, one birthday. Is there something like a cake that isn’t one?' },
  { people: 2, budget: 90, says: 'I want to ask him a question, with a view and without a crowd. Can you keep a secret?' },
  { people: 3, budget: 55, says: 'We’re training as cooks. Could we see a kitchen before it opens?' },
  { people: 2, budget: 45, says: 'any chance of a tour for people who hate tours' },
  { people: 6, children: 3, budget: 50, says: 'Three of us are under ten and have drawn their own treasure map.' },
  { people: 2, budget: 120, says: 'My grandfather was born in Garbatella. I have a photograph of the door.' },
  { people: 5, budget: 65, says: 'Good morning. We sing. Is there a church that would let us, for ten minutes?' },
  { people: 1, budget: 80, says: 'I write crime novels. Where in Rome would you hide somebody?' },
  { people: 4, budget: 70, says: 'First the market, then the stove? My father will pretend to know everything.' },
  { people: 2, budget: 75, says: 'No wine, no meat, and a great love of long lunches.' },
  { people: 3, budget: 60, says: 'One of us is blind. She would like a Rome to smell, touch and taste.' },
  { people: 2, budget: 100, says: 'Our last trip before the baby. Slowly, please.' },
];

/** What those who came along last have written two days later, and the first host's answers. */
export const AFTER_THE_TOUR: readonly (readonly [words: string, answer: string])[] = [
  ['Home again. Our own town has no benches at all, I had never noticed.', 'Write to your mayor. Mention my name.'],
  [
    'Which counter was the one with the long string of cheese? We have to tell my sister.',
    'The second. Tell her to pull slowly.',
  ],
  ['The picture of my father with the artichoke is now framed.', 'As it should be. He fought well.'],
  ['Five people, and for once nobody complained. How did you do that?', 'Lunch at noon. It has never failed.'],
  ['I tried the fried cod at home. The smoke alarm sends its regards.', 'Less flour, colder water, open window!'],
  ['Did one of us leave a green umbrella at the last stop?', 'It’s here, and it has had a gelato. I’ll post it.'],
  [
    'What was the name of the place where we had lunch? My brother lands on Friday.',
    'Tell me when, I’ll ask them for the good table.',
  ],
  ['We all order two flavours now. Nobody here understands why.', 'Then you are Romans. My condolences.'],
  ['We told everybody about you. I’m afraid some of them will write.', 'Let them come. Not all at once.'],
  ['Thank you for the chairs, the shade and the patience.', 'Thank you for walking as slowly as I like to.'],
];
