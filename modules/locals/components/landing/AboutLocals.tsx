import type { HostSearchResult } from 'core/records/host';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { LocalsReviewsBlock } from '../search/LocalsReviewsBlock';
import { LocalsReading } from './LocalsReading';
import { LocalsVideoBlock } from './LocalsVideoBlock';

/** What there is to see and to read about the hosts of a place, below all of them. */
export default function AboutLocals(landing: { filterObject: LocalsSearchFilters; found: HostSearchResult }) {
  return (
    <>
      <LocalsVideoBlock {...landing} />
      <LocalsReviewsBlock hosts={landing.found.results.hits.hits} />
      <LocalsReading {...landing} />
    </>
  );
}
