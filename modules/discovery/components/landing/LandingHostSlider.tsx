/*
 * Picks the hosts out of the found experiences and hands at most ten of them to the slider, along
 * with the filters.
 */
import { useMemo } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import { getResultHosts } from 'modules/discovery/result-hosts';
import { findFilter, type SearchFilters } from 'modules/search/search-filters';
import { HostSlider } from '../hosts/HostSlider';

interface Props {
  experiences: readonly SearchHit<Experience>[];
  filters: SearchFilters;
  hasMoreResultsBelow?: boolean;
}

/** The people who lead what was found; those who speak the guest's language come first. */
export function LandingHostSlider({ experiences, filters, hasMoreResultsBelow }: Props) {
  const { language } = useTranslation();
  // A language chosen as a filter wins over the language of the page. If several are chosen, only
  // the first counts.
  const spoken = findFilter(filters.activeFilters, 'languages.items[]')?.subOptions[0]?.short ?? language;
  // Worked out again whenever another array is passed, even if it holds the same experiences.
  const hosts = useMemo(() => getResultHosts(experiences, spoken), [experiences, spoken]);
  return <HostSlider hosts={hosts} filters={filters} limit={10} hasMoreResultsBelow={hasMoreResultsBelow} />;
}
