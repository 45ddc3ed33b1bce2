import type { KnownLocation } from './locations-store';

/** A place that can be searched for: a city, a whole country, or a sight or region by its name. */
export interface LocationSuggestion {
  /** Names in lower case. */
  city?: string | null;
  country?: string | null;
  /** Stands in place of city and country. */
  place?: string;
  /** Metres from here. */
  distanceTo?: number;
  /** There are no hosts yet. */
  isComingSoon?: boolean;
}

/** Whether a city is known, but not open yet. */
export const isComingSoon = (locations: readonly KnownLocation[], { city, country }: LocationSuggestion) =>
  !!city && !!country && locations.some((known) => known.isComingSoon && known.area === city && known.country === country);

export const isSamePlace = (one: LocationSuggestion, other: LocationSuggestion) =>
  (['city', 'country', 'place'] as const).every((part) => (one[part] ?? '').toLowerCase() === (other[part] ?? '').toLowerCase());
