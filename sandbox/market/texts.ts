import { withPreposition } from 'core/text/preposition';
import { kindOf } from '../data/kinds';
import { LANGUAGES } from '../data/languages';

export type Texts = Readonly<Record<string, string>>;
const files = import.meta.glob<string>('/resources/*.i18n.json', { query: '?raw', import: 'default', eager: true });
const tables = new Map<string, Texts>();

/** A language's texts, read when somebody first asks for them. */
export function tableOf(language: string | null): Texts {
  const name = files[`/resources/${language}.i18n.json`] ? language! : 'en';
  const table = tables.get(name) ?? (JSON.parse(files[`/resources/${name}.i18n.json`]!) as Texts);
  tables.set(name, table);
  return table;
}

/** "{name}" stays when there is nothing to put in. */
export const fill = (text: string, values: Readonly<Record<string, string | undefined>>, language: string | null) =>
  text.split(/(?=\{\w+\})|(?<=\{\w+\})/).reduce((before, part) => {
    const value = part.startsWith('{') ? values[part.slice(1, -1)] : undefined;
    return value === undefined ? before + part : withPreposition(before, value, language ?? 'en');
  }, '');

const titleCase = (name: string) => name.replace(/(^|[\s-])\p{L}/gu, (letter) => letter.toUpperCase());

/** A city or country in the reader's language. */
export function nameOfPlace(place: string, texts: Texts) {
  const name = titleCase(place.replaceAll('-', ' '));
  const key = name.replaceAll(' ', '-');
  return texts[`Common.Cities.${key}`] ?? texts[`Common.Countries.${key}`] ?? name;
}

/** Where the search looks, in the reader's language. */
export const placeName = (query: URLSearchParams, texts: Texts) =>
  nameOfPlace(query.get('location.city') || query.get('location.country') || '', texts);

/** A sub-category or tag in the reader's language. */
export function kindName(slug: string, texts: Texts) {
  const value = slug === 'city-tours' ? 'city-highlight-tours' : slug;
  const filter = value.replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase());
  return (
    texts[`Experience.SubcategoryOrTag.${value}`] ??
    texts[`UserEnvironment.Filters.${filter}`] ??
    kindOf(value)?.name ??
    titleCase(value.replaceAll('-', ' '))
  );
}

/** A language in the reader's language, from its own name in any case. */
export const languageName = (name: string, texts: Texts) => {
  const known = Object.values(LANGUAGES).find((own) => own.toLowerCase() === name.toLowerCase()) ?? name;
  return texts[`Common.Languages.${known.charAt(0).toUpperCase()}${known.slice(1)}`] ?? known;
};
