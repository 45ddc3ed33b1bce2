import { authorizeChannel, getContacts } from 'core/api/messages';
import { watchReturns } from 'core/browser/watch-returns';
import type { InboxMessage } from 'core/records/message';
import { listenTo } from 'platform/realtime';
import { classifyMessage } from './conversation';
import type { Inbox } from './inbox';
import { FIRST_PAGE, pageCovering } from './next-page';

/** Brings what an event concerns up to date: a message, or a trip, of which it may tell no more than the id. */
export function applyNews({ read, dispatch, actions }: Inbox, accountId: string, news: Partial<InboxMessage>) {
  const { contacts, bookings, chatContacts, actionsRequired, upcomingBookings } = read();
  const { id, from, to, trip_id, requestStatus } = news;
  const isOwn = from === accountId; // written in another window, or not yet known to have arrived
  const contactId = isOwn ? to : from;
  const message = news as InboxMessage;
  const isKnown = !!contactId && !!contacts[contactId];
  if (id && isKnown && isOwn) dispatch({ type: 'MESSAGES:SEND_MESSAGE_SUCCESS', payload: classifyMessage(message) });
  else if (id && isKnown) dispatch({ type: 'MESSAGES:NEW_MESSAGE', payload: message });

  // Whoever is known from an open conversation alone still has to come into the list.
  const isListed = isKnown && (chatContacts.total === undefined || chatContacts.data.includes(contactId));
  const changesWhatWaits = !!(trip_id || requestStatus) && actionsRequired.total !== undefined;
  if (!isListed) void actions.chatContacts.fetchContacts(FIRST_PAGE);
  else if (trip_id) void actions.chatContacts.fetchBookings({ contactId });
  if (!isKnown || changesWhatWaits) void actions.actionsRequired.fetchActionsRequired(FIRST_PAGE);
  if (trip_id && bookings[trip_id]) void actions.bookings.fetchBooking({ id: trip_id });
  if (trip_id || Object.keys(news).length === 1) {
    void actions.upcomingBookings.fetchUpcomingBookings(pageCovering(upcomingBookings));
  }
}

/** Whether the liveliest conversation stands as it does here. It tells of changed bookings, too. */
async function isUpToDate({ read }: Inbox) {
  const [newest] = (await getContacts({ page: 1, pageSize: 1 })).data;
  const held = newest && read().contacts[newest.id]?.data;
  return held?.last?.id === newest?.last?.id && held?.unread === newest?.unread;
}

/** How often somebody looks for news who doesn't hear of them, or whose latest request found nobody. */
const SILENCE = 20_000;

/** Inboxes that stayed while the session of their account was over. */
const kept = new WeakSet<Inbox>();

/** Keeps an account's inbox up to date until the returned function is called. */
export function listenForNews(inbox: Inbox, accountId: string) {
  /** Nobody tells of what happened while nobody listened. */
  const catchUp = () => {
    if (!document.hidden) inbox.dispatch({ type: 'OUTDATED' });
  };
  // What was refused for want of a session needs another look, too.
  if (kept.has(inbox)) catchUp();
  kept.add(inbox);
  let hasBegun = false;
  async function listen() {
    // What was read while the line was first being made is only seconds old.
    const isFresh = !hasBegun && (await isUpToDate(inbox).catch(() => false));
    hasBegun = true;
    if (!isFresh) catchUp();
  }
  const line = listenTo(`private-${accountId}`, authorizeChannel, {
    events: ['NewMessage', 'UpdatedMessage', 'TripUpdate'],
    onEvent: (_event, payload) => applyNews(inbox, accountId, payload as Partial<InboxMessage>),
    onListening: () => void listen(),
  });
  let hasBroken = false;
  const noteBreak = () => {
    hasBroken = true;
  };
  const looking = setInterval(() => {
    if (line.isHeard() && !hasBroken) return;
    hasBroken = false;
    catchUp();
  }, SILENCE);
  window.addEventListener('Bad Connection', noteBreak);
  const unwatch = watchReturns(catchUp);
  return () => {
    clearInterval(looking);
    unwatch();
    window.removeEventListener('Bad Connection', noteBreak);
    line.leave();
  };
}
