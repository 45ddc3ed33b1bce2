import { optionalText } from 'core/i18n/optional-text';
import { capitalized } from 'core/text/capitalized';

/** Words with a capital each, from a name or a slug. */
const wordsOf = (name: string) =>
  name
    .split(/[\s-]+/)
    .filter(Boolean)
    .map(capitalized);

const placeName = (kind: 'Cities' | 'Countries', name: string | null | undefined) => {
  const words = wordsOf(name ?? '');
  return optionalText(`Common.${kind}.${words.join('-')}`, words.join(' '));
};

/** The name of a city as guests read it, from its name or slug; empty without one. */
export const formatCityName = (city?: string | null) => placeName('Cities', city);

export const formatCountryName = (country?: string | null) => placeName('Countries', country);

/** "city, country" as guests read it, or the one that is there. A name of its own goes before both. */
export const formatLocationName = (city?: string | null, country?: string | null, override = '') =>
  override || [formatCityName(city), formatCountryName(country)].filter(Boolean).join(', ') || undefined;

/** "city, country" unchanged, for logs and events. */
export const joinCityCountry = (city?: string | null, country?: string | null) =>
  [city, country].filter(Boolean).join(', ') || undefined;
