import { useMemo } from 'react';
import type { Booking } from 'core/records/booking';
import type { InboxContact, InboxState } from 'modules/conversations/inbox-state';
import { useInbox } from 'modules/conversations/use-inbox';

/** A contact as the lists show them. */
export interface ContactListEntry extends Partial<InboxContact> {
  /** `total` bookings with each other, and those of them that matter most. Nothing until they are known. */
  bookingsInfo?: { total: number; bookings: readonly Booking[] };
}

/** The records that there are for some ids, in their order. */
export const lookupBookings = (ids: readonly string[], bookings: InboxState['bookings']) =>
  ids.flatMap((id) => bookings[id]?.data ?? []);

export const joinContactsWithBookings = (
  ids: readonly string[],
  contacts: InboxState['contacts'],
  bookings: InboxState['bookings'],
): ContactListEntry[] =>
  ids.map((id) => {
    const { data, bookingsInfo } = contacts[id] ?? {};
    return {
      ...data,
      bookingsInfo: bookingsInfo && { ...bookingsInfo, bookings: lookupBookings(bookingsInfo.bookings, bookings) },
    };
  });

/** The contacts of a list. They stay the same while only messages change. */
export function useContactEntries(ids: readonly string[]) {
  const { contacts, bookings } = useInbox();
  return useMemo(() => joinContactsWithBookings(ids, contacts, bookings), [ids, contacts, bookings]);
}
