import { Translator } from 'core/i18n/translator';
import { capitalized } from 'core/text/capitalized';
import { SUBCATEGORIES } from 'modules/search/catalogue/subcategory-options';

/** Words with a capital each, from a name or a slug. */
const wordsOf = (name: string) =>
  name
    .split(/[\s-]+/)
    .filter(Boolean)
    .map(capitalized);

/** The text of a key that is made from data: no table is missing anything when it doesn't have it. */
const textOf = (key: string, otherwise: string) =>
  Translator.singleton.translations[key] ? Translator.translateText(key) : otherwise;

const placeName = (kind: 'Cities' | 'Countries', name: string | null | undefined) => {
  const words = wordsOf(name ?? '');
  return textOf(`Common.${kind}.${words.join('-')}`, words.join(' '));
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

const toSlug = (name: string) => name.trim().toLowerCase().replace(/\s+/g, '-');
const sentence = (slug: string) => capitalized(slug.replaceAll('-', ' '));

/** The name of a sub-category or of a tag, from its name in English or its slug. */
export function formatSubCategory(subCategory?: string | null) {
  const slug = toSlug(subCategory ?? '');
  const option = SUBCATEGORIES.find(({ value, queryValue }) => value === slug || queryValue === slug);
  return option?.name ?? textOf(`Experience.SubcategoryOrTag.${slug}`, sentence(slug));
}

export function formatCuisineName(cuisine?: string | null) {
  const slug = toSlug(cuisine ?? '');
  return textOf(`Experience.Cuisine.${slug}`, sentence(slug));
}

/** The name of a language in the language of the interface, from its own name. */
export function formatLanguageName(language?: string | null) {
  const name = sentence(language ?? '');
  return textOf(`Common.Languages.${name}`, name);
}

/** Every card tells a duration: the browser's own number formats take a phone a tenth of a second to make. */
const formatNumber = (n: number) =>
  String(Math.round(n * 100) / 100).replace('.', Translator.getLanguageCode() === 'en' ? '.' : ',');

/** How long something takes: "2 days", "2.5 hours", "40 minutes". */
export function formatDuration(hours: number, days = 0) {
  const isOne = (n: number) => n === 1 || (n < 2 && Translator.getLanguageCode() === 'fr'); // "1,5 heure"
  const part = (n: number, unit: 'nDay' | 'nHour' | 'nMinute') =>
    n ? [Translator.translateText(`Experience.Duration.${unit}${isOne(n) ? '' : 's'}`, { n: formatNumber(n) })] : [];
  const minutes = Math.round(hours * 60);
  const hasMinutes = minutes < 60 || minutes % 30 !== 0;
  const rest = hasMinutes ? minutes % 60 : 0;
  return [...part(days, 'nDay'), ...part((minutes - rest) / 60, 'nHour'), ...part(rest, 'nMinute')].join(' ');
}
