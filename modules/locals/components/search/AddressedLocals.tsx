/*
 * Stands between the address and a search for hosts, and hands the filters read from that address
 * to its children. An address without a place ends at NotFoundPage before any place is looked up.
 * With a place, the children are drawn unless the list of places has failed with nothing to show.
 */
import type { ReactNode } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useLocation } from 'core/navigation/router';
import { slugify } from 'core/text/slugify';
import { useFreshDates } from 'modules/locals/use-search-dates';
import { LoadFailed } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { useApprovedLocations } from 'modules/places/use-approved-locations';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { useLocalsSearchFilters } from 'modules/search/locals/use-locals-search-filters';
import { useShownPlace } from 'modules/search/use-shown-place';

interface Props {
  children: (filterObject: LocalsSearchFilters) => ReactNode;
}

/** Draws the search for hosts that the address asks for. Without a place it leads nowhere. */
export function AddressedLocals(props: Props) {
  // At least one character must follow the slash: /l/italy passes, /l/ does not. The pattern is
  // not anchored, so other segments may come first.
  const hasPlace = /\/(l|locals)\/./.test(useLocation().pathname);
  return hasPlace ? <AtPlace {...props} /> : <NotFoundPage />;
}

/**
 * A component of its own, because hooks cannot be called under a condition: these run just for
 * addresses with a place.
 */
function AtPlace({ children }: Props) {
  const places = useApprovedLocations();
  const filterObject = useLocalsSearchFilters();
  useFreshDates();
  useShownPlace(slugify(filterObject.country), slugify(filterObject.city));
  // A failure counts only while data is empty. Places already at hand are enough to go on with.
  if (places.status === LOADING_STATUS.FAILED && places.data.length === 0) return <LoadFailed isMain retry={places.retry} />;
  return children(filterObject);
}
