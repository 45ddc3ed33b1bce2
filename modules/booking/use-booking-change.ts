import { useRef, useState } from 'react';
import { failureText } from 'core/i18n/failure-text';
import { useInbox } from 'modules/conversations/use-inbox';

/**
 * Runs one change of a booking at a time. When it fails, the booking is read again before anything is said: the change may
 * have been made, and only its answer got lost. Then the record tells so, and there is nobody left to show the error.
 */
export function useBookingChange(id: string) {
  const { fetchBooking } = useInbox().actions.bookings;
  const isBusy = useRef(false);
  const [state, setState] = useState<{ isRunning: boolean; error?: string }>({ isRunning: false });

  async function run(change: () => Promise<unknown>) {
    if (isBusy.current) return;
    isBusy.current = true;
    setState({ isRunning: true });
    try {
      await change();
      setState({ isRunning: false });
    } catch (failure) {
      await fetchBooking({ id });
      setState({ isRunning: false, error: failureText(failure) });
    } finally {
      isBusy.current = false;
    }
  }
  return { ...state, run };
}
