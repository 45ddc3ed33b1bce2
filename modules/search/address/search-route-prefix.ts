import { OVERVIEW_LANDING_TEST } from 'core/experiments/ab-tests';
import { getVariant, setVariant } from 'core/experiments/experiments';
import { SearchMode, type SearchFilter } from '../search-filters';

const { id, variants } = OVERVIEW_LANDING_TEST;
const OVERVIEW = 1;

interface Question {
  searchMode: SearchMode;
  /** The chosen city isn't open yet. */
  isComingSoon?: boolean;
  /** On a phone, a whole place is shown as an overview, whatever the device has drawn. */
  forceOverview?: boolean;
  activeFilters?: readonly SearchFilter[];
}

/** The first word of a search's address. */
export function getSearchRoutePrefix({ searchMode, isComingSoon, forceOverview, activeFilters = [] }: Question) {
  if (searchMode === SearchMode.LANDING_PAGE) return 'experiences';
  if (isComingSoon) return searchMode === SearchMode.LOCALS ? 'locals' : 'experiences';
  const hasDate = activeFilters.some(({ uid, value }) => uid.startsWith('date.') && value);
  if (window.innerWidth < 768 && !hasDate && searchMode === SearchMode.ALL) {
    if (forceOverview) setVariant(id, OVERVIEW);
    if (forceOverview || getVariant(id, variants.length) === OVERVIEW) return 'overview';
  }
  return searchMode === SearchMode.LOCALS ? 'l' : 's';
}
