import { accountCache } from 'core/browser/storage-cache';
import type { DateString } from 'core/time/days';
import { normalizeDateRange } from './guests-and-dates';
import { findFilter, type FilterUid, type SearchFilter, type SearchFilters } from './search-filters';

export interface RecentSearch {
  country: string;
  city: string | null;
  adults?: SearchFilter['value'];
  children?: SearchFilter['value'];
  /** Empty when none was chosen. */
  dateFrom: DateString | '';
  dateTo: DateString | '';
  familyFriendly: boolean;
}

const KEY = 'recent_searches';
const MOST = 3;

/** The last searches on this device, newest first, without those whose days are over. */
export function readRecentSearches(): RecentSearch[] {
  try {
    return (accountCache.get<RecentSearch[]>(KEY) ?? []).flatMap((search) => {
      if (!search.country) return [];
      if (!search.dateFrom) return [search];
      const dates = normalizeDateRange(search.dateFrom, search.dateTo);
      return dates.dateFrom ? [{ ...search, ...dates }] : [];
    });
  } catch {
    accountCache.remove(KEY); // it holds something else
    return [];
  }
}

/** Puts a search in front of the others; the last one for the same place gives way. */
export function addRecentSearch(recent: readonly RecentSearch[], { country, city, activeFilters }: SearchFilters) {
  const valueOf = (uid: FilterUid) => findFilter(activeFilters, uid)?.value;
  const search = {
    country: country!,
    city,
    adults: valueOf('adults'),
    children: valueOf('children'),
    dateFrom: String(valueOf('date.from') ?? ''),
    dateTo: String(valueOf('date.to') ?? ''),
    familyFriendly: !!findFilter(activeFilters, 'family-friendly'),
  };
  const others = recent.filter((other) => other.city !== city || other.country !== country);
  const kept = [search, ...others].slice(0, MOST);
  accountCache.set(KEY, kept);
  return kept;
}
