import type { Party } from 'modules/experience/use-price-per-person';
import type { SearchFilters } from 'modules/search/search-filters';
import type { SearchResult } from 'modules/search/search-store';

/** What both kinds of landing pages draw. */
export interface LandingProps {
  result: SearchResult;
  filters: SearchFilters;
  party: Party;
}
