/*
 * Reads the family list for the searched place from the search store and, after the first render,
 * has it fetched if it isn't there. Reading and fetching both go through placeOf, so they agree on
 * the defaults for a missing country, city or language.
 */
import { useEffect } from 'react';
import { hub } from 'core/hub';
import { Translator } from 'core/i18n/translator';
import { useFluxStore, useLateStore } from 'core/store/bindings';
import { searchLoads, searchStore } from 'modules/search/search-flux';
import type { SearchFilters } from 'modules/search/search-filters';

const placeOf = ({ country, city, lang }: SearchFilters) => ({
  country: country ?? '',
  city: city ?? '',
  lang: lang ?? Translator.getLanguageCode(),
});

/** The favourites of families at the place that is searched; asked for once in a run of the program. */
export function useFamilyList() {
  const filters = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getFilters());
  const list = useLateStore(searchStore, (store) => store.getFamilyFriendlyList(placeOf(filters)));
  useEffect(() => {
    const soon = setTimeout(() => {
      // Read again when the timer fires, as the filters may have changed since the render.
      const place = placeOf(hub.flux.store('FiltersStore').getFilters());
      if (!searchStore().getFamilyFriendlyList(place)) void searchLoads().fetchFamilyFriendlyList(place);
    });
    return () => clearTimeout(soon);
  }, []);
  return list;
}
