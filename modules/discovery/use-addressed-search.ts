import { useEffect, useMemo, useRef } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { withLanguagePrefix } from 'core/navigation/paths';
import { useLocation } from 'core/navigation/router';
import { useFluxStore } from 'core/store/bindings';
import type { Load } from 'core/store/load-entry';
import { toDateString } from 'core/time/days';
import { useApprovedLocations } from 'modules/places/use-approved-locations';
import { recallGuestsAndDates } from 'modules/search/guests-and-dates';
import { searchLoads } from 'modules/search/search-flux';
import { readSearchAddress, type AddressedSearch } from './read-search-address';

/**
 * The search that the page's address asks for: an address means nothing before the places are known. The address is put
 * into its one form, and the search is shared with the navbar and the filters.
 */
export function useAddressedSearch(): Load<AddressedSearch | undefined> {
  const { pathname, search: query, key } = useLocation();
  const { language } = useTranslation();
  const places = useApprovedLocations();
  const arePlacesKnown = places.status === LOADING_STATUS.LOADED;
  /** Told anew to whoever comes back. */
  const today = useFluxStore(['FiltersStore'], () => toDateString(new Date()));

  const search = useMemo(
    () =>
      arePlacesKnown ? readSearchAddress(pathname + query, places.data, { activeFilters: recallGuestsAndDates() }) : undefined,
    // Texts of filters are in the language of the interface, and days of an address pass.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
    [arePlacesKnown, places.data, pathname, query, language, today],
  );

  /** A browser may write an address in its own way: each is put right once. */
  const putRight = useRef<string>(undefined);
  useEffect(() => {
    if (!arePlacesKnown || browserHistory.location.key !== key) return;
    const address = withLanguagePrefix(search?.address ?? '/', language);
    if (address === pathname + query || address === putRight.current) return;
    putRight.current = address;
    browserHistory.replace(address);
  }, [arePlacesKnown, search, pathname, query, key, language]);

  useEffect(() => {
    if (!search) return;
    hub.flux.actions.filters.setFilters(search.filters);
    searchLoads().setSorting(search.sorting);
  }, [search]);

  return { status: places.status, data: search, retry: places.retry };
}
