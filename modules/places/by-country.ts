import { Translator } from 'core/i18n/translator';
import { capitalized } from 'core/text/capitalized';
import { formatCountryName } from './display-names';
import type { KnownLocation } from './locations-store';

export interface CountryLocations {
  /** As guests read it above its places. */
  name: string;
  country: string;
  locations: readonly KnownLocation[];
}

/** The countries by their names, each with its places in the order given. A place that is there twice counts once. */
export function byCountry(locations: readonly KnownLocation[]): CountryLocations[] {
  const countries = new Map<string, Map<string, KnownLocation>>();
  for (const location of locations) {
    const places = countries.get(location.country) ?? new Map<string, KnownLocation>();
    if (!places.has(location.area)) places.set(location.area, location);
    countries.set(location.country, places);
  }
  const list = [...countries].map(([country, places]) => ({
    name: capitalized(formatCountryName(country)),
    country,
    locations: [...places.values()],
  }));
  return list.sort((a, b) => a.name.localeCompare(b.name, Translator.getLanguageCode()));
}
