import type { InboxMessage, RequestStatus } from 'core/records/message';
import type { Trip } from 'core/records/trip';

/** An entry of the conversation between the first guest and the first host. */
export interface Said {
  readonly by: 'guest' | 'host';
  readonly body?: string;
  /** The trip between the two that it is about, by its status. */
  readonly trip?: Trip['status'];
  /** What else the record carries. */
  readonly more?: Partial<InboxMessage>;
}

const says = (by: Said['by'], body: string): Said => ({ by, body, more: { isCensored: false } });
const guest = (body: string) => says('guest', body);
const host = (body: string) => says('host', body);

const asks = (requestStatus: RequestStatus, requestPeople: number, message: string, experience = true): Said => ({
  by: 'guest',
  ...(requestStatus === 'ACCEPTED' && { trip: 'PAIDPROPOSAL' }),
  more: {
    type: experience ? 'NewCustomTripRequestFromExperience' : 'NewCustomTripRequestClean',
    requestStatus,
    ...(experience && { experience: { title: 'Supplì at five, supper at eight' } }),
    parameters: { requestPeople, requestChildren: requestPeople > 3 ? 2 : 0, requestBudget: experience ? null : 85, message },
  },
});
const tells = (trip: Trip['status'], title: string, type: InboxMessage['type'] = 'TripChangeNotification'): Said => ({
  by: trip === 'UNCONFIRMED' || trip === 'CANCELLEDBYGUEST' ? 'guest' : 'host',
  trip,
  more: { type, title },
});

/** The oldest first. */
export const CONVERSATION: readonly Said[] = [
  guest('Hello Giulia! Does your supper tour work for somebody who runs from anchovies?'),
  host('Ciao Emma! It does. I eat yours.'),
  asks('EXPIRED', 2, 'Could we do it on a Monday, when the market is closed but we are there?'),
  host('Mondays I sleep, sorry. I should have answered sooner.'),
  asks('REJECTED', 12, 'There would be twelve of us. Is that mad?'),
  host('A little. My aunt’s kitchen holds eight, and only if two of them stand.'),
  asks('CANCELLED', 3, 'Three of us, one on crutches. Is there much walking?'),
  guest('Never mind, she has booked a massage instead.'),
  tells('CANCELLEDBYGUEST', 'Emma can’t make it'),
  guest('Flu, all of us. We’ll be back when we can taste again.'),
  tells('COMPLETED', 'Emma booked “Supplì at five, supper at eight”', 'ListedTripNotification'),
  {
    by: 'host',
    trip: 'COMPLETED',
    more: {
      change: 'CHANGEDATETIMEREQUEST',
      requestStatus: 'ACCEPTED',
      parameters: { message: 'The trams are on strike that evening. One day later?' },
    },
  },
  host('Wonderful. Bring an appetite and shoes that forgive you.'),
  { by: 'host', more: { type: 'SharedLocation', location: { lat: 41.8764, lng: 12.4747 } } },
  guest('Found the bench. There is a cat on it.'),
  host('That is Sora Lella. She was here first.'),
  guest('Thank you for last night. We have talked about nothing but the oxtail.'),
  { by: 'guest', trip: 'COMPLETED', more: { title: 'Emma wrote a review: “We went back the next day”', review_id: 'review' } },
  { by: 'host', more: { type: 'SharedExperience' } },
  host('If you come back: this one starts in the morning, so you could do both on one day.'),
  asks('ACCEPTED', 4, 'My parents are visiting. They would like your supper, with a place to sit every half hour.'),
  tells('PAIDPROPOSAL', 'Your offer was accepted', 'CustomTripNotification'),
  guest('They are already practising their Italian. It is not going well.'),
  tells('UNCONFIRMED', 'Emma asks for “Pantheon, pasta and a place to sit”', 'ListedTripNotification'),
  tells('CONFIRMED', 'Giulia has confirmed your booking'),
  { by: 'host', more: { type: 'SharedProfile' } },
  {
    by: 'host',
    trip: 'CONFIRMED',
    more: {
      change: 'CHANGEDATETIMEREQUEST',
      requestStatus: 'UNREAD',
      parameters: { message: 'The market closes early that day. Could we meet a day later, same time?' },
    },
  },
  asks('READ', 2, 'One more idea: could we see where you learnt to cook?', false),
  host('You could, if you don’t mind my mother. Let me ask her first.'),
  tells('PROPOSAL', 'Giulia has made you an offer', 'CustomTripNotification'),
  asks('UNREAD', 5, 'And one day with the children? They eat everything that is round.'),
  guest('No hurry with any of this. I know what your week looks like.'),
  host('See you at the bench!'),
];

/** What the guests of this week have asked, and the first host's answers. */
export const BEFORE_THE_TOUR: readonly (readonly [question: string, answer: string])[] = [
  ['Is it far to walk? My knee has opinions.', 'Ten minutes from table to table, and there is always a chair.'],
  ['We are two, and we eat everything. How do we find you?', 'Look for the yellow scarf. And come hungry!'],
  ['Our son is seven, and a critic.', 'Then he gets the first one out of the pan.'],
  ['Do we need tickets for the Pantheon?', 'I have them. Bring a hat.'],
];

/** How other guests begin. */
export const OPENINGS: readonly string[] = [
  'Hi Giulia, we land at noon. Is five o’clock brave or stupid?',
  'Hello! Two of us don’t drink. Is there something else in the glasses?',
  'Good evening, could you write down the name of the bakery once more?',
  'Is there a way to do this with a pram?',
  'We loved it. My husband now owns a pasta board.',
  'Do you also do this on Sundays?',
  'Hello Giulia, one coeliac, one vegetarian, one teenager. Any hope?',
  'Sorry for the short notice. Are you free tomorrow?',
];
