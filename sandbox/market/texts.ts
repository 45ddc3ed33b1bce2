import { kindOf } from '../data/kinds';

export type Texts = Readonly<Record<string, string>>;
const tables = import.meta.glob<Texts>('/resources/*.i18n.json', { import: 'default', eager: true });
export const english = tables['/resources/en.i18n.json']!;
export const tableOf = (language: string | null) => tables[`/resources/${language}.i18n.json`] ?? english;

/** "{name}" stays when there is nothing to put in. */
export const fill = (text: string, values: Readonly<Record<string, string | undefined>>) =>
  text.replace(/\{(\w+)\}/g, (whole, name: string) => values[name] ?? whole);

const titleCase = (name: string) => name.replace(/(^|[\s-])\p{L}/gu, (letter) => letter.toUpperCase());

/** Where the search looks, in the reader's language. */
export function placeName(query: URLSearchParams, texts: Texts) {
  const name = titleCase((query.get('location.city') || query.get('location.country') || '').replaceAll('-', ' '));
  const key = name.replaceAll(' ', '-');
  return texts[`Common.Cities.${key}`] ?? texts[`Common.Countries.${key}`] ?? name;
}

export function kindName(slug: string, texts: Texts) {
  const value = slug === 'city-tours' ? 'city-highlight-tours' : slug;
  return texts[`Experience.SubcategoryOrTag.${value}`] ?? kindOf(value)?.name ?? titleCase(value.replaceAll('-', ' '));
}
