/*
 * Asks for a booking by its id and shows it from the inbox's shared state, where the answer is
 * expected to appear.
 */
import { format } from 'date-fns';
import { useEffect } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useDateText } from 'core/i18n/date-text';
import { BookingStatus } from 'modules/booking/components/BookingStatus';
import { Loaded } from 'modules/page/components/Loaded';
import { getBookingStart } from '../booking-start';
import { useInbox } from '../use-inbox';

/** How a booking stands. */
export function BookingDetailsContainer({ bookingId }: { bookingId: string }) {
  const { bookings, actions } = useInbox();
  const { fetchBooking } = actions.bookings;
  // 'void' drops the call's result, because React would take a returned value for a cleanup
  // function.
  useEffect(() => void fetchBooking({ id: bookingId }), [bookingId, fetchBooking]);
  const writeDate = useDateText();
  // Before the first answer there is no entry, and the empty object makes that count as loading.
  const { data, error } = bookings[bookingId] ?? {};
  // An error comes first: a booking with both data and an error counts as failed.
  const status = error ? LOADING_STATUS.FAILED : data ? LOADING_STATUS.LOADED : LOADING_STATUS.LOADING;
  return (
    <Loaded from={{ status, data }} retry={() => void fetchBooking({ id: bookingId })}>
      {(booking) => (
        <>
          <h1>{booking.title}</h1>
          <BookingStatus booking={booking} />
          <p>
            {writeDate(getBookingStart(booking), 'weekday')}, {format(getBookingStart(booking), 'HH:mm')}
          </p>
        </>
      )}
    </Loaded>
  );
}
