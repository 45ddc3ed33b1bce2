/*
 * Holds the types of what can happen to the inbox. A single map ties each action's name to its
 * payload, and the union of actions is derived from it, so a new entry in the map is enough to
 * make a new action. Reducers such as messagesReducer switch on the name and get the matching
 * payload type. The import from conversation runs both ways but carries types alone, so no cycle
 * remains at run time.
 */
import type { Booking, BookingList, BookingsOfContacts } from 'core/records/booking';
import type { ChatPage, InboxMessage, ThreadPage } from 'core/records/message';
import type { ClassifiedMessage } from './conversation';

/** What each action carries. */
interface InboxPayloads {
  'ACTIONS_REQUIRED:FETCHING': { page: number };
  'ACTIONS_REQUIRED:FETCHING_SUCCESS': { result: ThreadPage };
  'ACTIONS_REQUIRED:FETCHING_ERROR': { error: unknown };
  'UPCOMING_BOOKINGS:FETCHING': void;
  'UPCOMING_BOOKINGS:FETCHING_SUCCESS': { result: BookingList };
  'UPCOMING_BOOKINGS:FETCHING_ERROR': { error: unknown };
  'ARCHIVED_BOOKINGS:FETCHING': void;
  'ARCHIVED_BOOKINGS:FETCHING_SUCCESS': { result: BookingList };
  'ARCHIVED_BOOKINGS:FETCHING_ERROR': { error: unknown };
  'CONTACTS:FETCHING': { page: number };
  'CONTACTS:FETCHING_SUCCESS': { result: ThreadPage };
  'CONTACTS:FETCHING_ERROR': { error: unknown };
  'CONTACTS:FETCHING_BOOKINGS_SUCCESS': { result: BookingsOfContacts };
  'CONTACT:FETCHING': { contactId: string };
  'CONTACT:FETCHING_SUCCESS': { result: ThreadPage };
  'CONTACT:FETCHING_ERROR': { contactId: string; error: unknown };
  'BOOKING:FETCHING': { id: string };
  'BOOKING:FETCHING_SUCCESS': { id: string; result: { data: Booking } };
  'BOOKING:FETCHING_ERROR': { id: string; error: unknown };
  /** The booking went to another host. */
  'BOOKING:TRANSFER': { id: string; newHostId: string };
  'MESSAGES:FETCHING': { contactId: string };
  'MESSAGES:FETCHING_SUCCESS': { contactId: string; from?: number; result: ChatPage };
  'MESSAGES:FETCHING_ERROR': { contactId: string; error: unknown };
  'MESSAGES:SEND_MESSAGE': ClassifiedMessage;
  'MESSAGES:SEND_MESSAGE_SUCCESS': Pick<ClassifiedMessage, 'type' | 'message' | 'tempId'>;
  'MESSAGES:SEND_MESSAGE_ERROR': { to: string; tempId: string; error: unknown };
  'MESSAGES:NEW_MESSAGE': InboxMessage;
  'MESSAGES:MARK_AS_READ': { contactId: string };
  /** For a while nobody listened: anything may have changed. It stays here, and who shows it has it read again. */
  OUTDATED: void;
}

/**
 * The mapped type makes one object type per name, and indexing it by all names joins them into a
 * union: 'CONTACT:FETCHING' gives a type whose payload is { contactId: string }.
 */
export type InboxAction = {
  /**
   * Names mapped to void may leave the payload out, so { type: 'OUTDATED' } is complete; for the
   * others it is required.
   */
  [Type in keyof InboxPayloads]: InboxPayloads[Type] extends void
    ? { type: Type; payload?: undefined }
    : { type: Type; payload: InboxPayloads[Type] };
}[keyof InboxPayloads];

export type InboxDispatch = (action: InboxAction) => void;
