import Fuse from 'fuse.js';
import { formatCityName, formatCountryName } from './display-names';
import type { LocationSuggestion } from './location-suggestion';

const MOST = 7;

/** How far a name may be from what was typed. Short names with two letters in the wrong order count when nothing is closer. */
const THRESHOLDS = [0.3, 0.4];

/** Finds places by what somebody types, slips included, best match first. Names count in English and in the guest's language. */
export function createLocationSearch(locations: readonly LocationSuggestion[], names: readonly string[]) {
  const places = [
    ...locations.map((suggestion) => ({
      suggestion,
      names: [suggestion.city ?? '', formatCityName(suggestion.city)],
      countries: [suggestion.country ?? '', formatCountryName(suggestion.country)],
    })),
    ...names.map((place) => ({ suggestion: { place } as LocationSuggestion, names: [place], countries: [] })),
  ];
  const keys = [
    { name: 'names', weight: 3 },
    { name: 'countries', weight: 1 },
  ];
  const searches = THRESHOLDS.map((threshold) => new Fuse(places, { keys, threshold, ignoreDiacritics: true }));
  return (text: string) => {
    const name = text.split(',')[0]!.trim(); // what follows is the country
    for (const search of name ? searches : []) {
      const found = search.search(name, { limit: MOST });
      if (found.length > 0) return found.map(({ item }) => item.suggestion);
    }
    return [];
  };
}
