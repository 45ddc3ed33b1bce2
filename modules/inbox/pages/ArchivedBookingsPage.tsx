import { useEffect } from 'react';
import { BookingDetail } from '../components/BookingDetail';
import { InboxGate } from '../components/InboxGate';
import { BookingList } from '../components/lists/BookingList';
import { MasterDetailLayout } from '../components/MasterDetailLayout';
import { lookupBookings } from '../contact-list-entry';
import { FIRST_PAGE, nextPageOf } from 'modules/conversations/next-page';
import { useInbox } from 'modules/conversations/use-inbox';

/** What is over or has been called off. */
export default function ArchivedBookingsPage() {
  return (
    <InboxGate of="bookings">
      <MasterDetailLayout path="/archived-bookings" list="archivedBookings" Master={Bookings} Detail={BookingDetail} />
    </InboxGate>
  );
}

function Bookings() {
  const { archivedBookings, bookings, actions } = useInbox();
  const { fetchArchivedBookings } = actions.archivedBookings;
  useEffect(() => void fetchArchivedBookings(FIRST_PAGE), [fetchArchivedBookings]);
  return (
    <BookingList
      action="archived-bookings"
      bookings={lookupBookings(archivedBookings.data, bookings)}
      {...nextPageOf(archivedBookings, fetchArchivedBookings)}
    />
  );
}
