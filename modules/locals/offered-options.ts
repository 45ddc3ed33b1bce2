import type { HostFacets } from 'core/records/host';
import { LOCALS_FILTER_GROUPS, type LocalsOption, type LocalsUid } from 'modules/search/locals/locals-filters';

const FACETS: Partial<Record<LocalsUid, keyof HostFacets>> = { languages: 'languages', other: 'family_friendly' };

/** The options of a filter that at least one host has, those of most hosts first. */
export function offeredOptions(uid: LocalsUid, facets: HostFacets | null): LocalsOption[] {
  const facet = FACETS[uid];
  const buckets = (facet && facets?.[facet]?.buckets) ?? [];
  /** Friendly hosts are counted under a number. */
  const countOf = ({ value }: LocalsOption) => buckets.find(({ key }) => key === 1 || key === value)?.doc_count ?? 0;
  const { options } = LOCALS_FILTER_GROUPS.find((group) => group.uid === uid)!;
  return options.filter((option) => countOf(option) > 0).sort((a, b) => countOf(b) - countOf(a));
}
