import { KEYWORD_PARAM } from 'core/constants/search';
import type { SearchResult } from 'modules/search/search-store';

export interface HeaderTitle {
  text: string;
  /** Of the text table, for those who look after its texts. */
  translateKey?: string;
}

type Texts = Pick<SearchResult, 'title' | 'titleKeys' | 'seapage'>;

/** The words that a campaign's link wants to greet its guests with. */
export const getAdvertisedTitle = (search: string) => new URLSearchParams(search).get(KEYWORD_PARAM)?.replace(/<[^>]*>/g, '');

/** The words that greet a guest of a campaign: those of its link, else those of the results. */
export function getSeaHeaderTitle(
  { title, titleKeys, seapage }: Texts,
  { pathname, search }: Pick<Location, 'pathname' | 'search'>,
): HeaderTitle {
  const keyword = getAdvertisedTitle(search);
  if (keyword) return { text: keyword, translateKey: 'dynamic' };
  if (title && (pathname + search).includes('experiences')) return { text: title, translateKey: titleKeys[0] };
  return { text: seapage.titleLandingPageHeader, translateKey: seapage.titleLandingPageHeaderKeys[0] };
}

/** What stands over the results of a landing page. */
export const getResultsTitle = (
  result: Pick<SearchResult, 'title' | 'titleKeys' | 'titleAboveSearchResults' | 'titleAboveSearchResultsKeys'>,
): HeaderTitle =>
  result.titleAboveSearchResults
    ? { text: result.titleAboveSearchResults, translateKey: result.titleAboveSearchResultsKeys[0] }
    : { text: result.title, translateKey: result.titleKeys[0] };
