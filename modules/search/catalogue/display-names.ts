import { optionalText } from 'core/i18n/optional-text';
import { capitalized } from 'core/text/capitalized';
import { SUBCATEGORIES } from './subcategory-options';

const toSlug = (name: string) => name.trim().toLowerCase().replace(/\s+/g, '-');
const sentence = (slug: string) => capitalized(slug.replaceAll('-', ' '));

/** The name of a sub-category or of a tag, from its name in English or its slug. */
export function formatSubCategory(subCategory?: string | null) {
  const slug = toSlug(subCategory ?? '');
  const option = SUBCATEGORIES.find(({ value, queryValue }) => value === slug || queryValue === slug);
  return option?.name ?? optionalText(`Experience.SubcategoryOrTag.${slug}`, sentence(slug));
}

export function formatCuisineName(cuisine?: string | null) {
  const slug = toSlug(cuisine ?? '');
  return optionalText(`Experience.Cuisine.${slug}`, sentence(slug));
}

/** The name of a language in the language of the interface, from its own name. */
export function formatLanguageName(language?: string | null) {
  const name = sentence(language ?? '');
  return optionalText(`Common.Languages.${name}`, name);
}
