import { LoadFailed } from 'modules/page/components/Loaded';
import { NextPage } from '../NextPage';
import { ListSkeleton } from './ListSkeleton';

export interface Paging {
  isLoading: boolean;
  hasFailed: boolean;
  hasNextPage: boolean;
  fetchNextPage: () => void;
}

interface Props extends Paging {
  of: 'contacts' | 'bookings';
  /** So many are there. */
  count: number;
}

/** What stands below the rows of a list: more of them, or why there are none. */
export function ListEnd({ of, count, ...paging }: Props) {
  if (count > 0) return <NextPage {...paging} />;
  if (paging.isLoading) return <ListSkeleton of={of} />;
  return paging.hasFailed && <LoadFailed isMain retry={paging.fetchNextPage} />;
}
