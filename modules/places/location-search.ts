import Fuse from 'fuse.js';
import { formatCityName, formatCountryName } from './display-names';
import type { LocationSuggestion } from './location-suggestion';

const MOST = 7;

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
  const fuse = new Fuse(places, {
    keys: [
      { name: 'names', weight: 3 },
      { name: 'countries', weight: 1 },
    ],
    threshold: 0.3,
    ignoreDiacritics: true,
  });
  return (text: string) => {
    const [name = ''] = text.split(','); // what follows is the country
    return name.trim() ? fuse.search(name.trim(), { limit: MOST }).map(({ item }) => item.suggestion) : [];
  };
}
