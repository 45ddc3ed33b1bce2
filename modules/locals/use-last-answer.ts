import { useState } from 'react';
import type { HostFacets, LocalsPageContent } from 'core/records/host';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { placeNameOf } from './place-name';

interface Answer {
  content: LocalsPageContent;
  aggregates: HostFacets | null;
}

/** What is known of a place while it is searched anew: header and filters stay as they were until the answer is there. */
export function useLastAnswer({ content, aggregates }: Answer, filterObject: LocalsSearchFilters, isSearching: boolean) {
  const place = placeNameOf(filterObject);
  const [settled, setSettled] = useState({ place, content, aggregates });
  if (isSearching && settled.place === place) return settled;
  if (settled.place !== place || settled.content !== content || settled.aggregates !== aggregates) {
    setSettled({ place, content, aggregates });
  }
  return { content, aggregates };
}
