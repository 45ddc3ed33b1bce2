import { browserHistory } from 'core/navigation/history';
import { LocalsSearchPathCompiler } from 'modules/search/locals/locals-address';
import type { LocalsFilterGroup } from 'modules/search/locals/locals-filters';
import { useLocalsSearchFilters } from 'modules/search/locals/use-locals-search-filters';

/** The search behind a filter's dialog, and the way to search on with another choice for that filter. */
export function useFilterChoice() {
  const filterObject = useLocalsSearchFilters();
  const { country, city } = filterObject;
  const choose = (group: LocalsFilterGroup) => {
    const activeFilters = [...filterObject.activeFilters.filter(({ uid }) => uid !== group.uid), group];
    browserHistory.push(`/l${LocalsSearchPathCompiler.compile({ country, city, activeFilters })}`);
  };
  return { filterObject, choose };
}
