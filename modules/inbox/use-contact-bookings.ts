/*
 * Loads the bookings page by page and joins the pages into one list, with the state of loading
 * beside it.
 */
import { getAccountBookings } from 'core/api/bookings';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { questionInPages, useLoadPages } from 'core/queries/use-load-pages';

const PAGE_SIZE = 5;
const bookingsWith = questionInPages((accountId: string, page: number) =>
  getAccountBookings({ accountId, page, pageSize: PAGE_SIZE }),
);

/** What the account and a contact have booked with each other, read anew whenever a view asks. */
export function useContactBookings(accountId: string) {
  const { data: pages = [], status, isLoadingMore, loadMore } = useLoadPages(bookingsWith(accountId), { fresh: true });
  // Keyed by id, because a booking that moves from page 1 to page 2 between two requests comes
  // twice. It keeps its first place in the list and takes the later data.
  const bookings = new Map(pages.flatMap(({ data }) => data).map((booking) => [booking.id, booking]));
  return {
    data: [...bookings.values()],
    isLoading: status === LOADING_STATUS.LOADING || isLoadingMore,
    hasFailed: status === LOADING_STATUS.FAILED,
    totalHits: Number(pages.at(-1)?.meta?.totalHits) || 0,
    fetchNextPage: loadMore,
  };
}
