/*
 * Turns the current address into search filters once the approved locations are usable, and
 * replaces an address that readLocalsAddress wants written differently.
 */
import { useEffect, useMemo } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { useApprovedLocations } from 'modules/places/use-approved-locations';
import { NO_LOCALS_FILTERS, getLocalsBasePath, readLocalsAddress } from './locals-address';

/** The search for hosts that the address asks for. Until the places are known it is `NO_LOCALS_FILTERS`. */
export function useLocalsSearchFilters() {
  const { pathname, search, key } = useLocation();
  const { status, data: places } = useApprovedLocations();
  const isReadable = status === LOADING_STATUS.LOADED || places.length > 0;
  const filters = useMemo(
    () => (isReadable ? readLocalsAddress(pathname, search, places) : NO_LOCALS_FILTERS),
    [isReadable, pathname, search, places],
  );
  useEffect(() => {
    // When the history has moved on since this render, its key differs, and replacing would
    // overwrite the newer entry.
    if (!filters.redirectUrl || browserHistory.location.key !== key) return;
    browserHistory.replace(getLocalsBasePath(pathname).slice(0, -1) + filters.redirectUrl);
  }, [filters, pathname, key]);
  // The constant goes out during a redirect too, and useLocalsSearch holds back on exactly that
  // object.
  return filters.redirectUrl ? NO_LOCALS_FILTERS : filters;
}
