import { Translator } from 'core/i18n/translator';
import { applyFilters } from './apply-filters';
import { changesFor, toggleOption, toggleValue } from './more-filters-selection';
import { reportItem } from './report-filters';
import { Availability, type FilterOption, type FilterUid, type SearchFilter } from './search-filters';

/** Filters with a button of their own. */
const SHOWN_BESIDE: readonly FilterUid[] = ['adults', 'children', 'date.to', 'date.from', 'languages.items[]'];
const AVAILABILITY: FilterUid = 'other.availability.items[]';

const isFurther = ({ uid, value, subOptions }: SearchFilter) =>
  !SHOWN_BESIDE.includes(uid) && uid !== AVAILABILITY && (!!value || subOptions.length > 0);

/** How many further filters are chosen, each option for itself and all keywords as one. */
export const countFurtherFilters = (activeFilters: readonly SearchFilter[]) =>
  activeFilters.filter(isFurther).reduce((sum, { value, subOptions }) => sum + (value ? 1 : subOptions.length), 0);

export interface RemovableFilter {
  name: string;
  filter: SearchFilter;
  option?: FilterOption;
}

/** What can be taken from a search piece by piece. "Today" and "Tomorrow" stand on the button for dates. */
export const getRemovableFilters = (activeFilters: readonly SearchFilter[]): RemovableFilter[] =>
  activeFilters
    .filter(({ uid, value, subOptions }) => !SHOWN_BESIDE.includes(uid) && (value || subOptions.length))
    .flatMap((filter): RemovableFilter[] =>
      filter.subOptions.length
        ? filter.subOptions
            .filter(({ value }) => filter.uid !== AVAILABILITY || value === Availability.NOW)
            .map((option) => ({ name: option.name, filter, option }))
        : [{ name: filter.name, filter }],
    )
    .filter(({ name }) => name);

/** Searches without a filter, or without one of its options. */
export function toggleFilterItem({ filter, option }: RemovableFilter, activeFilters: readonly SearchFilter[]) {
  const value = filter.uid === 'keywords' ? 'keywords' : (option?.value ?? String(filter.value));
  reportItem('remove filter item subnavbar', value);
  const rest = option ? toggleOption(activeFilters, filter.uid, option.value) : toggleValue(activeFilters, filter);
  applyFilters({ filtersToAdd: changesFor(activeFilters, rest), replace: true });
}

export function getLanguageFilterText(filter?: SearchFilter) {
  const nr = filter?.subOptions.length ?? 0;
  if (!nr) return Translator.translateText('SearchPage.SearchResults.localSpeaks');
  return Translator.translateText(`SearchPage.LanguageFilter.${nr === 1 ? 'language' : 'languages'}`, { nr });
}
