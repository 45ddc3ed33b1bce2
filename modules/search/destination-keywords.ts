import { createEmptyFilter, findFilterSubOption } from './catalogue/filter-catalogue';
import { DESTINATION_KEYWORDS, DESTINATION_NAMES, type Sight } from './destination-names';
import { GUESTS_AND_DATES } from './remembered-search';
import type { SearchFilter, SearchFilters } from './search-filters';

const keywords = (value: string): SearchFilter => ({ ...createEmptyFilter('keywords'), value });

function tagged(value: string): SearchFilter {
  const option = findFilterSubOption('tags.items[]', value);
  return option ? { ...createEmptyFilter('tags.items[]'), subOptions: [option] } : keywords(value);
}

/** Searches for one of the names, with the guests and dates of the search before. */
const searchFor =
  (name: string, place: Sight | null) =>
  (filters: SearchFilters): SearchFilters => ({
    ...filters,
    country: place?.country ?? null,
    city: place?.city ?? null,
    activeFilters: [
      ...filters.activeFilters.filter(({ uid }) => GUESTS_AND_DATES.some((kept) => kept === uid)),
      place ? tagged(place.tag) : keywords(name),
    ],
  });

const searches = new Map(DESTINATION_NAMES.map((name) => [name, searchFor(name, DESTINATION_KEYWORDS[name]!)]));

/** Turns filters into a search for one of the names: always the same function for the same name. */
export const applyDestinationKeyword = (name: string) => searches.get(name)!;
