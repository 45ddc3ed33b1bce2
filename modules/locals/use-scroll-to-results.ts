import { useEffect, useRef } from 'react';
import { smoothly } from 'core/browser/prefers-reduced-motion';
import { browserHistory } from 'core/navigation/history';
import { countSelectedOptions, type LocalsSearchFilters } from 'modules/search/locals/locals-filters';

const NAVBAR = 80;

/**
 * Another search begins where its results do: who has scrolled past that line is brought back to it. The page itself
 * begins at its top, unless somebody comes back to it.
 */
export function useScrollToResults<Results extends HTMLElement>({ country, city, activeFilters }: LocalsSearchFilters) {
  const results = useRef<Results>(null);
  const isFirst = useRef(true);
  const count = countSelectedOptions(activeFilters);
  useEffect(() => {
    const line = results.current!.getBoundingClientRect().top + window.scrollY - NAVBAR;
    const isReturn = isFirst.current && browserHistory.action === 'POP';
    if (!isFirst.current && window.scrollY > line) window.scrollTo({ top: line, behavior: smoothly() });
    else if (!isReturn) window.scrollTo(0, 0);
    if (country) isFirst.current = false; // before, the address hasn't been read
  }, [country, city, count]);
  return results;
}
