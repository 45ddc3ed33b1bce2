import { slugify } from 'core/text/slugify';
import { SUBCATEGORIES } from 'modules/search/catalogue/subcategory-options';

interface Category {
  country?: string | null;
  city?: string | null;
  /** "tours", "activities" */
  experienceType: string;
  /** As experiences have it. */
  subCategory: string;
}

/** The search for one kind of experience at a place. */
export function categorySearchPath({ country, city, experienceType, subCategory }: Category) {
  const place = country ? [slugify(country), slugify(city ?? '')] : [];
  // Addresses have another word for some kinds.
  const kind = SUBCATEGORIES.find(({ queryValue }) => queryValue === subCategory)?.value ?? subCategory;
  return `/s/${[...place, experienceType, kind]
    .filter(Boolean)
    .map((word) => `${word}/`)
    .join('')}`;
}
