/*
 * Gives a view one inbox list by name, with its ids, loading state and a way to fetch more. The
 * name picks both the slice of state and its fetch action, so the keys of fetchOf must match those
 * of the state.
 */
import { isPending, LOADING_STATUS } from 'core/constants/loading-status';
import type { InboxActions } from './inbox-actions';
import { FIRST_PAGE, nextPage, pageCovering } from './next-page';
import { useFresh, useInbox } from './use-inbox';

const { FAILED } = LOADING_STATUS;

const fetchOf = ({ chatContacts, actionsRequired, upcomingBookings, archivedBookings }: InboxActions) => ({
  chatContacts: chatContacts.fetchContacts,
  actionsRequired: actionsRequired.fetchActionsRequired,
  upcomingBookings: upcomingBookings.fetchUpcomingBookings,
  archivedBookings: archivedBookings.fetchArchivedBookings,
});
export type InboxListName = keyof ReturnType<typeof fetchOf>;

/** A list for the view that shows it: its ids, and how it goes on. */
export function useInboxList(name: InboxListName) {
  const { [name]: list, actions } = useInbox();
  const fetch = fetchOf(actions)[name];
  // With 23 bookings held, pageCovering asks for one page of 30; conversations begin again with
  // 10.
  const fetchFirst = () => void fetch(name === 'chatContacts' ? FIRST_PAGE : pageCovering(list));
  useFresh((state) => state[name], fetchFirst);
  // An unknown total counts as 0 here, so hasNextPage stays false until a total is known.
  const { status, data, total = 0 } = list;
  return {
    ids: data,
    total: list.total,
    isLoading: isPending(status),
    hasFailed: status === FAILED,
    hasNextPage: data.length < total,
    /** After a failure, it begins again. */
    fetchNextPage: () => (status === FAILED ? fetchFirst() : void fetch(nextPage(list))),
  };
}
