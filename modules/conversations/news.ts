import { authorizeChannel } from 'core/api/messages';
import type { InboxMessage } from 'core/records/message';
import { listenTo } from 'platform/realtime';
import { classifyMessage } from './conversation';
import type { Inbox } from './inbox';
import { FIRST_PAGE } from './next-page';

/** Brings what an event concerns up to date. Of a trip it may tell no more than the id. */
export function takeNews({ read, dispatch, actions }: Inbox, accountId: string, news: Partial<InboxMessage>) {
  const { contacts, bookings, chatContacts, actionsRequired } = read();
  const { from, to, trip_id, requestStatus } = news;
  const isOwn = from === accountId; // written in another window, or not yet known to have arrived
  const contactId = isOwn ? to : from;
  const message = news as InboxMessage;
  const isKnown = !!contactId && !!contacts[contactId];
  if (isKnown && isOwn) dispatch({ type: 'MESSAGES:SEND_MESSAGE_SUCCESS', payload: classifyMessage(message) });
  else if (isKnown) dispatch({ type: 'MESSAGES:NEW_MESSAGE', payload: message });

  // Whoever is known from an open conversation alone still has to come into the list.
  const isListed = isKnown && (!chatContacts.meta || chatContacts.data.includes(contactId));
  const changesWhatWaits = !!(trip_id || requestStatus) && !!actionsRequired.meta;
  if (!isListed) void actions.chatContacts.fetchContacts(FIRST_PAGE);
  if (!isKnown || changesWhatWaits) void actions.actionsRequired.fetchActionsRequired(FIRST_PAGE);
  if (trip_id && bookings[trip_id]) void actions.bookings.fetchBooking({ id: trip_id });
  if (trip_id || Object.keys(news).length === 1) void actions.upcomingBookings.fetchUpcomingBookings(FIRST_PAGE);
}

/** Reads again what is on show, as nobody tells of what happened while nobody listened. */
function catchUp({ read, dispatch, actions }: Inbox) {
  const { chatContacts, actionsRequired, upcomingBookings } = read();
  if (chatContacts.meta) void actions.chatContacts.fetchContacts(FIRST_PAGE);
  if (actionsRequired.meta) void actions.actionsRequired.fetchActionsRequired(FIRST_PAGE);
  if (upcomingBookings.meta) void actions.upcomingBookings.fetchUpcomingBookings(FIRST_PAGE);
  dispatch({ type: 'MESSAGES:OUTDATED' });
}

/** Keeps an account's inbox up to date until the returned function is called. */
export function listenForNews(inbox: Inbox, accountId: string) {
  const wake = () => document.visibilityState === 'visible' && catchUp(inbox);
  document.addEventListener('visibilitychange', wake);
  const stop = listenTo(`private-${accountId}`, authorizeChannel, {
    events: ['NewMessage', 'UpdatedMessage', 'TripUpdate'],
    onEvent: (_event, payload) => takeNews(inbox, accountId, payload as Partial<InboxMessage>),
    onListening: () => catchUp(inbox),
  });
  return () => {
    document.removeEventListener('visibilitychange', wake);
    stop();
  };
}
