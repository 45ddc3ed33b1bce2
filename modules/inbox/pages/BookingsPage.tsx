import { useEffect } from 'react';
import { BookingDetail } from '../components/BookingDetail';
import { InboxGate } from '../components/InboxGate';
import { BookingList } from '../components/lists/BookingList';
import { MasterDetailLayout } from '../components/MasterDetailLayout';
import { useProfileCard } from '../components/profile/use-profile-card';
import { lookupBookings } from '../contact-list-entry';
import { FIRST_PAGE, nextPageOf } from 'modules/conversations/next-page';
import { useInbox } from 'modules/conversations/use-inbox';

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
  const { upcomingBookings, bookings, actions } = useInbox();
  const { fetchUpcomingBookings } = actions.upcomingBookings;
  useEffect(() => void fetchUpcomingBookings(FIRST_PAGE), [fetchUpcomingBookings]);
  return (
    <BookingList
      profileCard={profileCard}
      action="schedule"
      bookings={lookupBookings(upcomingBookings.data, bookings)}
      {...nextPageOf(upcomingBookings, fetchUpcomingBookings)}
    />
  );
}
