import { useEffect } from 'react';
import { hub } from 'core/hub';
import { Translator } from 'core/i18n/translator';
import { useFluxStore } from 'core/store/bindings';
import type { Flux } from 'core/store/flux';

const placeOf = (flux: Flux) => {
  const { country, city, lang } = flux.store('FiltersStore').getFilters();
  return { country: country ?? '', city: city ?? '', lang: lang ?? Translator.getLanguageCode() };
};
const listOf = (flux: Flux) => flux.store('SearchStore').getFamilyFriendlyList(placeOf(flux));

/** The favourites of families at the place that is searched; asked for once in a run of the program. */
export function useFamilyList() {
  const list = useFluxStore(['SearchStore', 'FiltersStore'], listOf);
  useEffect(() => {
    const soon = setTimeout(() => {
      if (!listOf(hub.flux)) void hub.flux.actions.search.fetchFamilyFriendlyList(placeOf(hub.flux));
    });
    return () => clearTimeout(soon);
  }, []);
  return list;
}
