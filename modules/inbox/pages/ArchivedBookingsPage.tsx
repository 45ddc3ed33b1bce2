/*
 * Shows the list "archivedBookings" beside the details of one booking, behind the gate for
 * bookings.
 */
import { BookingDetail } from '../components/BookingDetail';
import { InboxGate } from '../components/InboxGate';
import { BookingList } from '../components/lists/BookingList';
import { MasterDetailLayout } from '../components/MasterDetailLayout';
import { lookupBookings } from '../contact-list-entry';
import { useInbox } from 'modules/conversations/use-inbox';
import { useInboxList } from 'modules/conversations/use-inbox-list';

/** What is over or has been called off. */
export default function ArchivedBookingsPage() {
  return (
    <InboxGate of="bookings">
      <MasterDetailLayout path="/archived-bookings" list="archivedBookings" Master={Bookings} Detail={BookingDetail} />
    </InboxGate>
  );
}

function Bookings() {
  const { ids, ...paging } = useInboxList('archivedBookings');
  // The list holds ids, the inbox state the records. An id whose record has no data yet is left
  // out, so fewer bookings than ids may be shown, in the order of the ids.
  return <BookingList action="archived-bookings" bookings={lookupBookings(ids, useInbox().bookings)} {...paging} />;
}
