import type { Booking, BookingList } from 'core/records/booking';
import type { ListMeta } from 'core/records/list-reply';
import type { ContactProfile, InboxMessage, MessageThread, ThreadPage } from 'core/records/message';
import { messagesReducer, type Conversations, type ConversationState } from './conversation';
import type { InboxAction } from './inbox-action';

/** A paged list of ids. */
export interface InboxListState {
  loading: boolean;
  error: unknown;
  /** In the order of the screen. */
  data: readonly string[];
  /** Of the page that came last. Before the first one has come, it holds at most the page that was asked for. */
  meta?: { page: number; pageSize?: number; totalHits?: number; totalPages?: number } | null;
}

/** Another account with which this one has a conversation. */
export interface InboxContact extends MessageThread {
  contact?: ContactProfile & { id: string };
  firstActionableBooking?: Partial<Booking> & { id: string };
}

export interface InboxContactEntry {
  data?: InboxContact;
  isLoading: boolean;
  error: unknown;
  /** `total` bookings with each other, and the ids of the up to three that matter most. */
  bookingsInfo?: { total: number; bookings: readonly string[] };
}

export interface InboxBookingEntry {
  data: Booking | null;
  isLoading: boolean;
  error: unknown;
  /** It may have changed while nobody listened. */
  isOutdated?: boolean;
}

export interface InboxState {
  upcomingBookings: InboxListState;
  archivedBookings: InboxListState;
  /** Contacts that wait for this account to do something. */
  actionsRequired: InboxListState;
  chatContacts: InboxListState;
  contacts: Readonly<Record<string, InboxContactEntry>>;
  messages: Conversations;
  bookings: Readonly<Record<string, InboxBookingEntry>>;
}

const EMPTY_LIST: InboxListState = { loading: false, error: null, data: [], meta: null };
export const EMPTY_BOOKING_ENTRY: InboxBookingEntry = { data: null, isLoading: false, error: null };

export const INITIAL_INBOX_STATE: InboxState = {
  upcomingBookings: EMPTY_LIST,
  archivedBookings: EMPTY_LIST,
  actionsRequired: EMPTY_LIST,
  chatContacts: { loading: false, error: null, data: [] },
  contacts: {},
  messages: {},
  bookings: {},
};

/** The backend sends these numbers as text now and then. */
const whole = (value: number | string | undefined) => parseInt(String(value), 10);
const metaOf = (meta: ListMeta | undefined) =>
  meta && {
    page: whole(meta.page),
    pageSize: whole(meta.pageSize),
    totalHits: whole(meta.totalHits),
    totalPages: whole(meta.totalPages),
  };
const idsOf = (items: readonly { id: string }[]) => items.map(({ id }) => id);
const united = (first: readonly string[], then: readonly string[]) => [...new Set([...first, ...then])];

const asking = (list: InboxListState, page: number): InboxListState => ({
  ...list,
  loading: true,
  error: null,
  meta: { ...list.meta, page },
});
/** The page that didn't come is the one to ask for next. */
const failed = (list: InboxListState, error: unknown): InboxListState => ({
  ...list,
  loading: false,
  error,
  ...(list.meta && { meta: { ...list.meta, page: list.meta.page - 1 } }),
});
const arrived = (data: readonly string[], meta: ListMeta | undefined): InboxListState => ({
  loading: false,
  error: null,
  data,
  meta: metaOf(meta),
});

function actionsRequiredReducer(list: InboxListState, action: InboxAction): InboxListState {
  switch (action.type) {
    case 'ACTIONS_REQUIRED:FETCHING':
      return asking(list, action.payload.page);
    case 'ACTIONS_REQUIRED:FETCHING_SUCCESS':
      return arrived(idsOf(action.payload.result.data), action.payload.result.meta);
    case 'ACTIONS_REQUIRED:FETCHING_ERROR':
      return failed(list, action.payload.error);
    default:
      return list;
  }
}

function chatContactsReducer(list: InboxListState, action: InboxAction): InboxListState {
  switch (action.type) {
    case 'CONTACTS:FETCHING':
      return asking(list, action.payload.page);
    case 'CONTACTS:FETCHING_SUCCESS': {
      const { data, meta } = action.payload.result;
      const isFirstPage = whole(meta?.page) === 1;
      return arrived(isFirstPage ? united(idsOf(data), list.data) : united(list.data, idsOf(data)), meta);
    }
    case 'CONTACTS:FETCHING_ERROR':
      return failed(list, action.payload.error);
    default:
      return list;
  }
}

function bookingListReducer(
  list: InboxListState,
  action: InboxAction,
  area: 'UPCOMING_BOOKINGS' | 'ARCHIVED_BOOKINGS',
): InboxListState {
  if (action.type === `${area}:FETCHING`) return { ...list, loading: true, error: null };
  if (action.type === `${area}:FETCHING_SUCCESS`) {
    const { data, meta } = (action.payload as { result: BookingList }).result;
    return arrived(united(list.data, idsOf(data)), meta);
  }
  if (action.type === `${area}:FETCHING_ERROR`) {
    return { ...list, loading: false, error: (action.payload as { error: unknown }).error };
  }
  return list;
}

type Contacts = InboxState['contacts'];

/** Whether everything up to a thread's last message has been read here: the list may be older than that. */
function isReadHere(conversation: ConversationState | undefined, { id, last }: MessageThread) {
  const newest = conversation?.messages.find(({ message }) => message.from === id)?.message;
  return newest?.status === 'READ' && !!last && last.created_at <= conversation!.messages[0]!.message.created_at;
}

function withThreads(contacts: Contacts, { data, relations }: ThreadPage, conversations: Conversations): Contacts {
  const entries = data.map((thread): [string, InboxContactEntry] => {
    const { id, firstActionableBooking } = thread;
    const contact = relations.find((related) => related._type === 'contact' && related.id === id);
    const booking = relations.find((related) => related._type === 'booking' && related.id === firstActionableBooking?.id);
    const joined: InboxContact = {
      ...thread,
      unread: isReadHere(conversations[id], thread) ? 0 : thread.unread,
      contact: contact as InboxContact['contact'],
      firstActionableBooking: booking as InboxContact['firstActionableBooking'],
    };
    return [id, { ...contacts[id], data: joined, isLoading: false, error: null }];
  });
  return entries.length ? { ...contacts, ...Object.fromEntries(entries) } : contacts;
}

/** A message becomes its thread's last one, unless it is an older one that has changed. Whoever reads it has read them all. */
function withLastMessage(contacts: Contacts, message: InboxMessage, contactId: string): Contacts {
  const entry = contacts[contactId];
  const thread = entry?.data;
  if (!thread || message.created_at < (thread.last?.created_at ?? 0)) return contacts;
  const isNew = message.id !== thread.last?.id && message.from === contactId;
  const unread = message.from === contactId && message.status === 'READ' ? 0 : (thread.unread ?? 0) + Number(isNew);
  return { ...contacts, [contactId]: { ...entry, data: { ...thread, unread, last: message } } };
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
      return { ...contacts, [contactId]: { ...contacts[contactId], isLoading: true, error: null } };
    }
    case 'CONTACT:FETCHING_ERROR': {
      const { contactId, error } = action.payload;
      return { ...contacts, [contactId]: { ...contacts[contactId], isLoading: false, error } };
    }
    case 'CONTACTS:FETCHING_BOOKINGS_SUCCESS': {
      const { data, relations } = action.payload.result;
      const entries = data.map(({ contact, total, firstActionable, firstUpcoming, lastModified }) => {
        const named = [firstActionable, firstUpcoming, lastModified];
        const bookings = relations.filter(({ _type, id }) => _type === 'booking' && named.includes(id)).map(({ id }) => id);
        const before = contacts[contact] ?? { isLoading: false, error: null };
        return [contact, { ...before, bookingsInfo: { total, bookings } }] as const;
      });
      return { ...contacts, ...Object.fromEntries(entries) };
    }
    case 'MESSAGES:NEW_MESSAGE':
      return withLastMessage(contacts, action.payload, action.payload.from);
    case 'MESSAGES:SEND_MESSAGE_SUCCESS':
      return withLastMessage(contacts, action.payload.message, action.payload.message.to);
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
  records.length
    ? { ...bookings, ...Object.fromEntries(records.map((data) => [data.id, { data, isLoading: false, error: null }])) }
    : bookings;

function bookingsReducer(bookings: Bookings, action: InboxAction): Bookings {
  const overlaid = (id: string, change: Partial<InboxBookingEntry>): Bookings => ({
    ...bookings,
    [id]: { ...EMPTY_BOOKING_ENTRY, ...bookings[id], ...change },
  });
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
      return overlaid(action.payload.id, { isLoading: true, isOutdated: false });
    case 'BOOKING:FETCHING_SUCCESS':
      return withBookings(bookings, [action.payload.result.data]);
    case 'BOOKING:FETCHING_ERROR':
      return overlaid(action.payload.id, { isLoading: false, error: action.payload.error });
    case 'BOOKING:TRANSFER': {
      const { id, newHostId } = action.payload;
      const data = bookings[id]?.data;
      return data ? overlaid(id, { data: { ...data, host_id: newHostId } }) : bookings;
    }
    case 'MESSAGES:OUTDATED':
      return Object.fromEntries(Object.entries(bookings).map(([id, entry]) => [id, { ...entry, isOutdated: true }]));
    default:
      return bookings;
  }
}

/** Every action is offered to every part; what doesn't change stays the same value. */
export function inboxReducer(state: InboxState, action: InboxAction): InboxState {
  return {
    upcomingBookings: bookingListReducer(state.upcomingBookings, action, 'UPCOMING_BOOKINGS'),
    archivedBookings: bookingListReducer(state.archivedBookings, action, 'ARCHIVED_BOOKINGS'),
    actionsRequired: actionsRequiredReducer(state.actionsRequired, action),
    chatContacts: chatContactsReducer(state.chatContacts, action),
    contacts: contactsReducer(state.contacts, action, state.messages),
    messages: messagesReducer(state.messages, action),
    bookings: bookingsReducer(state.bookings, action),
  };
}

/** What the badge says: the unread messages of all listed contacts. */
export const countUnreadMessages = ({ data }: InboxListState, contacts: Contacts) =>
  data.reduce((sum, id) => sum + (contacts[id]?.data?.unread ?? 0), 0);
