import { useCallback, useEffect } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { isApiError } from 'core/http/api-client';
import type { Booking } from 'core/records/booking';
import type { Load } from 'core/store/load-entry';
import { useInbox } from 'modules/conversations/use-inbox';

const { LOADING, LOADED, FAILED, NOT_FOUND } = LOADING_STATUS;
const isClosed = (error: unknown) => isApiError(error) && (error.status === 403 || error.status === 404);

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
  const { fetchBooking } = actions.bookings;
  const retry = useCallback(() => void fetchBooking({ id }), [fetchBooking, id]);
  useEffect(retry, [retry]);

  const entry = bookings[id];
  const isOutdated = !!entry?.isOutdated;
  useEffect(() => {
    if (isOutdated) retry();
  }, [isOutdated, retry]);
  const isLost = isClosed(entry?.error);
  const load = { data: entry?.data ?? undefined, retry, isLost };
  if (load.data) return { ...load, status: LOADED };
  if (!entry?.error || entry.isLoading) return { ...load, status: LOADING };
  return { ...load, status: isLost ? NOT_FOUND : FAILED };
}
