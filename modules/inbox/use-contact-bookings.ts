import { useCallback, useEffect, useReducer, useRef } from 'react';
import { getAccountBookings } from 'core/api/bookings';
import type { Booking, BookingList } from 'core/records/booking';

interface ContactBookings {
  /** In the order in which they came. */
  data: readonly Booking[];
  isLoading: boolean;
  error?: unknown;
  page: number;
  totalHits: number;
}

type Action =
  | { type: 'FETCHING' }
  | { type: 'FETCHING_ERROR'; error: unknown }
  | { type: 'FETCHING_SUCCESS'; result: BookingList };

const NONE: ContactBookings = { data: [], isLoading: false, page: 0, totalHits: 0 };
const PAGE_SIZE = 5;
const whole = (value: number | string | undefined) => parseInt(String(value), 10) || 0;

function contactBookingsReducer(state: ContactBookings, action: Action): ContactBookings {
  switch (action.type) {
    case 'FETCHING':
      return { ...state, isLoading: true, error: undefined };
    case 'FETCHING_ERROR':
      return { ...state, isLoading: false, error: action.error };
    case 'FETCHING_SUCCESS': {
      const { data, meta } = action.result;
      const known = new Set(state.data.map(({ id }) => id));
      return {
        data: [...state.data, ...data.filter(({ id }) => !known.has(id))],
        isLoading: false,
        page: whole(meta?.page),
        totalHits: whole(meta?.totalHits),
      };
    }
  }
}

/** What the account and a contact have booked with each other, read anew whenever a view asks. */
export function useContactBookings(accountId: string) {
  const [bookings, dispatch] = useReducer(contactBookingsReducer, NONE);
  const isGone = useRef(false);
  const fetchPage = useCallback(
    async (page: number) => {
      dispatch({ type: 'FETCHING' });
      try {
        const result = await getAccountBookings({ accountId, page, pageSize: PAGE_SIZE });
        if (!isGone.current) dispatch({ type: 'FETCHING_SUCCESS', result });
      } catch (error) {
        if (!isGone.current) dispatch({ type: 'FETCHING_ERROR', error });
      }
    },
    [accountId],
  );
  useEffect(() => {
    isGone.current = false;
    void fetchPage(1);
    return () => {
      isGone.current = true;
    };
  }, [fetchPage]);
  return { ...bookings, fetchNextPage: () => void fetchPage(bookings.page + 1) };
}
