import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Booking } from 'core/records/booking';
import type { Load } from 'core/store/load-entry';
import { useFresh, useInbox } from 'modules/conversations/use-inbox';

const { INITIAL, LOADING, LOADED, NOT_FOUND } = LOADING_STATUS;

interface HeldBooking extends Load<Booking | undefined> {
  /** The backend no longer shows it to this account. What was read before may still be there. */
  isLost: boolean;
}

/**
 * A booking as the inbox holds it. Each view that appears has it read anew, and so has each return of the line or the window;
 * news of it arrive by themselves.
 */
export function useHeldBooking(id: string): HeldBooking {
  const { bookings, actions } = useInbox();
  const retry = () => void actions.bookings.fetchBooking({ id });
  useFresh((state) => state.bookings[id], retry, id);

  const { data, status } = bookings[id] ?? { data: undefined, status: INITIAL };
  const shown = data ? LOADED : status === INITIAL ? LOADING : status;
  return { data, status: shown, retry, isLost: status === NOT_FOUND };
}
