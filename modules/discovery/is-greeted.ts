import { MARKETING_PARAMS } from 'core/constants/search';
import type { SearchResult } from 'modules/search/search-store';
import type { SearchFilters } from 'modules/search/search-filters';
import { isFamilySearch } from './is-family-search';

interface Place {
  pathname: string;
  search: string;
}

export const isOnExperiencesUrl = ({ pathname, search }: Place) => (pathname + search).includes('experiences');

/** Guests who come from a campaign are greeted with the words and the picture that brought them. That is the page's main heading. */
export function isGreeted({ seapage }: Pick<SearchResult, 'seapage'>, filters: SearchFilters, place: Place) {
  const query = new URLSearchParams(place.search);
  const isCampaign = MARKETING_PARAMS.some((name) => query.has(name)) || isOnExperiencesUrl(place);
  return isCampaign && !isFamilySearch(filters) && !!(seapage.title && seapage.image && seapage.subtitle);
}
