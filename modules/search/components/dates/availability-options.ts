/*
 * Reads from the counts of a search which quick choices to offer.
 */
import type { Facet } from 'core/records/hits';
import type { SearchFacets } from 'core/records/search';

const hasSome = (facet?: Facet) => !!facet?.buckets.some(({ key, doc_count }) => key === 'T' && doc_count > 0);

/** Which quick choices of a day find something. */
export function getAvailabilityOptions(aggregations?: Partial<SearchFacets>) {
  // A hit for now is enough to show the block, even without one for today.
  const showNow = hasSome(aggregations?.is_available_now);
  return { show: showNow || hasSome(aggregations?.is_available_today), showNow };
}
