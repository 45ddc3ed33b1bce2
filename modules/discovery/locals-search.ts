import { LocalsSearchPathCompiler } from 'modules/search/locals/locals-address';
import { FAMILY_FRIENDLY, isLocalsOptionSelected, optionsOf, toLocalsFilters } from 'modules/search/locals/locals-filters';
import { findFilter, type SearchFilters } from 'modules/search/search-filters';
import { SUBCATEGORY_CATEGORY } from 'modules/search/catalogue/subcategories';

/** The search for hosts that fits a search for experiences: its address, and for whom or in which language it is. */
export function toLocalsSearch(filters: SearchFilters) {
  const locals = toLocalsFilters(filters);
  return {
    address: `/l${LocalsSearchPathCompiler.compile(locals)}`,
    isForFamilies: isLocalsOptionSelected(locals.activeFilters, 'other', { value: FAMILY_FRIENDLY }),
    language: optionsOf(locals.activeFilters, 'languages')[0]?.name,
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
