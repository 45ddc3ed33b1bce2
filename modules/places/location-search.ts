import Fuse from 'fuse.js';
import { formatCityName, formatCountryName } from './display-names';
import type { LocationSuggestion } from './location-suggestion';

const MOST = 7;

/** How far a name may be from what was typed, as a share of it. */
const NEAR = 0.3;
/** Two letters of six in the wrong order. They count when nothing is nearer, and the text is long enough to mean something. */
const FURTHER = 0.34;
const LONG = 6;

type Search = (name: string) => LocationSuggestion[];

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
  const index = Fuse.createIndex(keys, places);
  const [near, further] = [NEAR, FURTHER].map((threshold) => {
    const fuse = new Fuse(places, { keys, threshold, ignoreDiacritics: true }, index);
    return (name: string) => fuse.search(name, { limit: MOST }).map(({ item }) => item.suggestion);
  }) as [Search, Search];
  return (text: string) => {
    const name = text.split(',')[0]!.trim(); // what follows is the country
    const found = name ? near(name) : [];
    return found.length || name.length < LONG ? found : further(name);
  };
}
