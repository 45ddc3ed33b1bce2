import { isUnavailable } from 'core/http/is-unavailable';
import { LOADING_STATUS, type LoadingStatus } from 'core/constants/loading-status';
import { isMissing } from 'core/http/api-client';
import type { Booking, BookingList } from 'core/records/booking';
import type { ContactProfile, InboxMessage, MessageThread, ThreadPage } from 'core/records/message';
import type { LoadEntry } from 'core/store/load-entry';
import { EMPTY_CONVERSATION, messagesReducer, type Conversations, type ConversationState } from './conversation';
import type { InboxAction } from './inbox-action';

/** The ids of a list that grows page by page, in the order of the screen. */
export interface InboxListState extends LoadEntry<readonly string[]> {
  /** How many there are, once it is known. */
  total?: number;
}

/** Another account with which this one has a conversation. */
export interface InboxContact extends MessageThread {
  contact?: ContactProfile & { id: string };
  firstActionableBooking?: Partial<Booking> & { id: string };
}

export interface InboxContactEntry extends LoadEntry<InboxContact | undefined> {
  /** `total` bookings with each other, and the ids of the up to three that matter most. */
  bookingsInfo?: { total: number; bookings: readonly string[] };
}

export interface InboxState {
  upcomingBookings: InboxListState;
  archivedBookings: InboxListState;
  /** Contacts that wait for this account to do something. */
  actionsRequired: InboxListState;
  chatContacts: InboxListState;
  contacts: Readonly<Record<string, InboxContactEntry>>;
  messages: Conversations;
  bookings: Readonly<Record<string, LoadEntry<Booking | undefined>>>;
}

const { INITIAL, LOADING, LOADED, FAILED, NOT_FOUND } = LOADING_STATUS;
const EMPTY_LIST: InboxListState = { status: INITIAL, data: [] };
const UNASKED = { status: INITIAL, data: undefined };

export const INITIAL_INBOX_STATE: InboxState = {
  upcomingBookings: EMPTY_LIST,
  archivedBookings: EMPTY_LIST,
  actionsRequired: EMPTY_LIST,
  chatContacts: EMPTY_LIST,
  contacts: {},
  messages: {},
  bookings: {},
};

/** The backend sends these numbers as text now and then. */
const whole = (value: number | string | undefined) => parseInt(String(value), 10);
const idsOf = (items: readonly { id: string }[]) => items.map(({ id }) => id);
const united = (first: readonly string[], then: readonly string[]) => [...new Set([...first, ...then])];

type ListArea = 'ACTIONS_REQUIRED' | 'UPCOMING_BOOKINGS' | 'ARCHIVED_BOOKINGS' | 'CONTACTS';

/** A first page takes the place of the list: what is no longer in it has gone elsewhere. Further pages are added. */
function listReducer(list: InboxListState, action: InboxAction, area: ListArea): InboxListState {
  if (action.type === 'OUTDATED') return { ...list, status: INITIAL };
  if (action.type === `${area}:FETCHING`) return { ...list, status: LOADING };
  if (action.type === `${area}:FETCHING_ERROR`) return { ...list, status: FAILED };
  if (action.type !== `${area}:FETCHING_SUCCESS`) return list;
  const { data: items, meta } = (action.payload as { result: BookingList | ThreadPage }).result;
  const isFirst = !(whole(meta?.page) > 1);
  const data = isFirst ? idsOf(items) : united(list.data, idsOf(items));
  // Nothing more came: this is the end, whatever the backend counts.
  const isAll = !isFirst && data.length === list.data.length;
  return { status: LOADED, data, total: isAll ? data.length : whole(meta?.totalHits) || data.length };
}

/**
 * Contacts stay, and whoever has news comes first. A first page of nothing but news may leave some out: then the others are
 * read anew as well.
 */
function chatContactsReducer(list: InboxListState, action: InboxAction, contacts: Contacts): InboxListState {
  const after = listReducer(list, action, 'CONTACTS');
  if (action.type !== 'CONTACTS:FETCHING_SUCCESS') return after;
  const isJoined = action.payload.result.data.some(({ id, last }) => contacts[id]?.data?.last?.id === last?.id);
  return isJoined ? { ...after, data: united(after.data, list.data) } : after;
}

type Contacts = InboxState['contacts'];

/** Whether everything up to a thread's last message has been read here: the list may be older than that. */
function isReadHere({ data }: ConversationState, { id, last }: MessageThread) {
  const newest = data.find(({ message }) => message.from === id)?.message;
  return newest?.status === 'READ' && !!last && last.created_at <= data[0]!.message.created_at;
}

function withThreads(contacts: Contacts, { data, relations }: ThreadPage, conversations: Conversations): Contacts {
  const entries = data.map((thread): [string, InboxContactEntry] => {
    const { id, firstActionableBooking } = thread;
    const contact = relations.find((related) => related._type === 'contact' && related.id === id);
    const booking = relations.find((related) => related._type === 'booking' && related.id === firstActionableBooking?.id);
    const joined: InboxContact = {
      ...thread,
      unread: isReadHere(conversations[id] ?? EMPTY_CONVERSATION, thread) ? 0 : thread.unread,
      contact: contact as InboxContact['contact'],
      firstActionableBooking: booking as InboxContact['firstActionableBooking'],
    };
    return [id, { ...contacts[id], data: joined, status: LOADED }];
  });
  return entries.length ? { ...contacts, ...Object.fromEntries(entries) } : contacts;
}

/** A message becomes its thread's last one, unless it is an older one that has changed. Whoever reads it has read them all. */
function withLastMessage(contacts: Contacts, message: InboxMessage, contactId: string, conversations: Conversations): Contacts {
  const entry = contacts[contactId];
  const thread = entry?.data;
  if (!thread) return contacts;
  const { last, unread = 0 } = thread;
  const isFromContact = message.from === contactId;
  const isRead = isFromContact && message.status === 'READ';
  const withThread = (change: Partial<InboxContact>) => ({
    ...contacts,
    [contactId]: { ...entry, data: { ...thread, ...change } },
  });
  if (last && message.created_at < last.created_at) {
    const before = conversations[contactId]?.data.find((held) => held.message.id === message.id);
    const isJustRead = isRead && before?.message.status !== 'READ' && last.from !== contactId;
    return isJustRead ? withThread({ unread: 0 }) : contacts;
  }
  const isNew = isFromContact && message.id !== last?.id;
  return withThread({ unread: isRead ? 0 : unread + Number(isNew), last: message });
}

function contactsReducer(contacts: Contacts, action: InboxAction, conversations: Conversations): Contacts {
  switch (action.type) {
    case 'ACTIONS_REQUIRED:FETCHING_SUCCESS':
    case 'CONTACTS:FETCHING_SUCCESS':
      return withThreads(contacts, action.payload.result, conversations);
    case 'CONTACT:FETCHING_SUCCESS': {
      const { result } = action.payload;
      return withThreads(contacts, { ...result, data: result.data.slice(0, 1) }, conversations);
    }
    case 'CONTACT:FETCHING': {
      const { contactId } = action.payload;
      return { ...contacts, [contactId]: { ...UNASKED, ...contacts[contactId], status: LOADING } };
    }
    case 'CONTACT:FETCHING_ERROR': {
      const { contactId, error } = action.payload;
      const status = isMissing(error) ? NOT_FOUND : FAILED;
      return { ...contacts, [contactId]: { ...UNASKED, ...contacts[contactId], status } };
    }
    case 'CONTACTS:FETCHING_BOOKINGS_SUCCESS': {
      const { data, relations } = action.payload.result;
      const entries = data.map(({ contact, total, firstActionable, firstUpcoming, lastModified }) => {
        const named = [firstActionable, firstUpcoming, lastModified];
        const bookings = relations.filter(({ _type, id }) => _type === 'booking' && named.includes(id)).map(({ id }) => id);
        return [contact, { ...UNASKED, ...contacts[contact], bookingsInfo: { total, bookings } }] as const;
      });
      return { ...contacts, ...Object.fromEntries(entries) };
    }
    case 'MESSAGES:NEW_MESSAGE':
      return withLastMessage(contacts, action.payload, action.payload.from, conversations);
    case 'MESSAGES:SEND_MESSAGE_SUCCESS':
      return withLastMessage(contacts, action.payload.message, action.payload.message.to, conversations);
    case 'MESSAGES:MARK_AS_READ': {
      const entry = contacts[action.payload.contactId];
      if (!entry?.data) return contacts;
      return { ...contacts, [action.payload.contactId]: { ...entry, data: { ...entry.data, unread: 0 } } };
    }
    default:
      return contacts;
  }
}

type Bookings = InboxState['bookings'];

const withBookings = (bookings: Bookings, records: readonly Booking[]): Bookings =>
  records.length ? { ...bookings, ...Object.fromEntries(records.map((data) => [data.id, { data, status: LOADED }])) } : bookings;

/** A booking that is closed stays so until the backend shows it again. */
const unlessClosed = (entry: Bookings[string], status: LoadingStatus) =>
  entry.status === NOT_FOUND ? entry : { ...entry, status };

function bookingsReducer(bookings: Bookings, action: InboxAction): Bookings {
  switch (action.type) {
    case 'UPCOMING_BOOKINGS:FETCHING_SUCCESS':
    case 'ARCHIVED_BOOKINGS:FETCHING_SUCCESS':
      return withBookings(bookings, action.payload.result.data);
    case 'CONTACTS:FETCHING_BOOKINGS_SUCCESS':
      return withBookings(
        bookings,
        action.payload.result.relations.filter(({ _type }) => _type === 'booking'),
      );
    case 'BOOKING:FETCHING':
      return { ...bookings, [action.payload.id]: unlessClosed(bookings[action.payload.id] ?? UNASKED, LOADING) };
    case 'BOOKING:FETCHING_SUCCESS':
      return withBookings(bookings, [action.payload.result.data]);
    case 'BOOKING:FETCHING_ERROR': {
      const { id, error } = action.payload;
      return { ...bookings, [id]: { ...UNASKED, ...bookings[id], status: isUnavailable(error) ? NOT_FOUND : FAILED } };
    }
    case 'OUTDATED':
      return Object.fromEntries(Object.entries(bookings).map(([id, entry]) => [id, unlessClosed(entry, INITIAL)]));
    case 'BOOKING:TRANSFER': {
      const { id, newHostId } = action.payload;
      const entry = bookings[id];
      return entry?.data ? { ...bookings, [id]: { ...entry, data: { ...entry.data, host_id: newHostId } } } : bookings;
    }
    default:
      return bookings;
  }
}

/** Every action is offered to every part; what doesn't change stays the same value. */
export function inboxReducer(state: InboxState, action: InboxAction): InboxState {
  return {
    upcomingBookings: listReducer(state.upcomingBookings, action, 'UPCOMING_BOOKINGS'),
    archivedBookings: listReducer(state.archivedBookings, action, 'ARCHIVED_BOOKINGS'),
    actionsRequired: listReducer(state.actionsRequired, action, 'ACTIONS_REQUIRED'),
    chatContacts: chatContactsReducer(state.chatContacts, action, state.contacts),
    contacts: contactsReducer(state.contacts, action, state.messages),
    messages: messagesReducer(state.messages, action),
    bookings: bookingsReducer(state.bookings, action),
  };
}

/** What the badge says: the unread messages of all listed contacts. */
export const countUnreadMessages = ({ data }: InboxListState, contacts: Contacts) =>
  data.reduce((sum, id) => sum + (contacts[id]?.data?.unread ?? 0), 0);
