/*
 * Shows the list "upcomingBookings" beside the details of one booking. The left side joins the ids
 * of the list with the records in the inbox state and puts the profile card with them.
 */
import { BookingDetail } from '../components/BookingDetail';
import { InboxGate } from '../components/InboxGate';
import { BookingList } from '../components/lists/BookingList';
import { MasterDetailLayout } from '../components/MasterDetailLayout';
import { useProfileCard } from '../components/profile/use-profile-card';
import { lookupBookings } from '../contact-list-entry';
import { useInbox } from 'modules/conversations/use-inbox';
import { useInboxList } from 'modules/conversations/use-inbox-list';

/** What is to come, for guests and hosts. */
export default function BookingsPage() {
  return (
    <InboxGate of="bookings">
      <MasterDetailLayout path="/schedule" list="upcomingBookings" Master={Bookings} Detail={BookingDetail} />
    </InboxGate>
  );
}

function Bookings() {
  const profileCard = useProfileCard();
  const { ids, ...paging } = useInboxList('upcomingBookings');
  // Ids without a loaded record drop out here, so the list needs no placeholder for them and grows
  // as records arrive.
  const bookings = lookupBookings(ids, useInbox().bookings);
  return <BookingList profileCard={profileCard} action="schedule" bookings={bookings} {...paging} />;
}
