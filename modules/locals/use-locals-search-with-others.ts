import { searchHostsWithOthers } from 'core/api/hosts';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { toHostQuery } from 'modules/search/locals/use-locals-search';

const hostsWithOthers = question(searchHostsWithOthers);

/** The first hosts who fit, and others elsewhere in the country. The same question is asked once. */
export function useLocalsSearchWithOthers(filterObject: LocalsSearchFilters) {
  const { language } = useTranslation();
  const query = { ...toHostQuery(filterObject, language), 'date.from': undefined, 'date.to': undefined };
  return useLoad(hostsWithOthers(query), { enabled: !!filterObject.country, staleTime: Infinity });
}
