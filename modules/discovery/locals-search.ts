import { decodeSegment } from 'core/navigation/paths';
import { slugify } from 'core/text/slugify';
import { findFilter, type SearchFilters } from 'modules/search/search-filters';
import { SUBCATEGORY_CATEGORY } from 'modules/search/catalogue/subcategories';

/** The search for hosts that fits a search for experiences: its address, and for whom or in which language it is. */
export function toLocalsSearch({ country, city, activeFilters }: SearchFilters) {
  const isForFamilies =
    !!findFilter(activeFilters, 'family-friendly') || Number(findFilter(activeFilters, 'children')?.value) > 0;
  const languages = findFilter(activeFilters, 'languages.items[]')?.subOptions ?? [];
  const words = languages.map(({ value }) => decodeSegment(value));
  const path = [slugify(country ?? ''), slugify(city ?? ''), 'guides', isForFamilies ? 'family-friendly' : words.shift()];
  const query = words.map((word) => ['languages', word]);
  const day = findFilter(activeFilters, 'date.from')?.value;
  if (day) query.push(['date.from', String(day)]);
  return {
    address: `/l/${path.filter(Boolean).join('/')}/${query.length ? `?${new URLSearchParams(query)}` : ''}`,
    isForFamilies,
    language: languages[0]?.name,
  };
}

/** Whether the hosts behind these results are offered as a search of their own. */
export function canSearchLocals({ country, city, activeFilters }: SearchFilters) {
  const categories = findFilter(activeFilters, 'activityType.activity')?.subOptions ?? [];
  const subcategories = findFilter(activeFilters, 'subcategory.items[]')?.subOptions;
  return (
    !!(country || city) &&
    !categories.some(({ value }) => value === 'activities') &&
    (!subcategories || subcategories.some(({ value }) => SUBCATEGORY_CATEGORY[value] === 'activities'))
  );
}
