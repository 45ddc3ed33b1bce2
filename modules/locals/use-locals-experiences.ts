/*
 * Asks the experience search for the first page of a place and keeps five hits at most. Of the
 * filters, the languages go along by their names in lower case, and family friendliness only when
 * it is chosen.
 */
import { searchWithOthers } from 'core/api/search';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import {
  FAMILY_FRIENDLY,
  isLocalsOptionSelected,
  optionsOf,
  type LocalsSearchFilters,
} from 'modules/search/locals/locals-filters';

const MOST = 5;
const experiencesFound = question(searchWithOthers);

/** The first experiences of the place where hosts are looked for. */
export function useLocalsExperiences({ country, city, activeFilters }: LocalsSearchFilters) {
  const { language } = useTranslation();
  const query = {
    page: 1,
    adults: 4,
    'location.country': country,
    lang: language,
    'location.city': city,
    'other.familyfriendly': isLocalsOptionSelected(activeFilters, 'other', { value: FAMILY_FRIENDLY }) ? 'true' : undefined,
    'languages.items[]': optionsOf(activeFilters, 'languages').map(({ name }) => name.toLowerCase()),
  };
  // Without a country nothing is asked. An answer never goes stale by age.
  const load = useLoad(experiencesFound(query), { enabled: !!country, staleTime: Infinity });
  // Callers get a list in any case: it is empty while loading, after a failure without data and
  // when the answer has no hits.
  return { ...load, data: load.data?.all?.hits?.hits?.slice(0, MOST) ?? [] };
}
