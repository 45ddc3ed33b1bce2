import { useEffect } from 'react';
import { hub } from 'core/hub';
import { useApprovedLocations } from 'modules/places/use-approved-locations';
import { readPlace } from './address/read-place';

/** Lets the bar and the filters know of the place that a page is about, named as in its address. */
export function useShownPlace(...names: (string | undefined)[]) {
  const { data: places } = useApprovedLocations();
  const words = names.join('/');
  useEffect(() => {
    const { country, city } = readPlace(words.split('/'), places);
    const shown = hub.flux.store('FiltersStore').getFilters();
    if (!country || (shown.country === country && shown.city === city)) return;
    hub.flux.actions.filters.setLocation({ country, city });
  }, [words, places]);
}
