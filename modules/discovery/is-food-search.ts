import { FOOD_SUBCATEGORIES } from 'core/constants/search';
import { findFilter, type SearchFilters } from 'modules/search/search-filters';

/** A search for something to eat or drink. */
export const isFoodSearch = ({ activeFilters }: Pick<SearchFilters, 'activeFilters'>) =>
  !!findFilter(activeFilters, 'subcategory.items[]')?.subOptions.some(({ value }) =>
    FOOD_SUBCATEGORIES.some((food) => food === value),
  );
