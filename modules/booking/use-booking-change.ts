import { useChange } from 'core/queries/use-change';
import { useInbox } from 'modules/conversations/use-inbox';

/**
 * Runs one change of a booking at a time. When it fails, the booking is read again before anything is said: the change may
 * have been made, and only its answer got lost. Then the record tells so, and there is nobody left to show the error.
 */
export function useBookingChange(id: string) {
  const { fetchBooking } = useInbox().actions.bookings;
  return useChange<() => Promise<unknown>>({
    async send(change) {
      try {
        await change();
      } catch (failure) {
        await fetchBooking({ id });
        throw failure;
      }
    },
  });
}
