/** The key of a filter; requests name its options by it. */
export type FilterUid =
  | 'activityType.activity'
  | 'subcategory.items[]'
  | 'tags.items[]'
  | 'duration.items[]'
  | 'price.items[]'
  | 'instantconfirmation'
  | 'family-friendly'
  | 'cuisines.items'
  | 'languages.items[]'
  | 'keywords'
  | 'adults'
  | 'children'
  | 'date.from'
  | 'date.to'
  | 'other.transport_mode.items[]'
  | 'other.availability.items[]';

export interface FilterOption {
  /** Not unique: some tags share theirs. */
  id: number;
  /** In the language of the interface; empty for tags that only landing pages use. */
  name: string;
  /** As addresses have it, so percent-encoded where it isn't plain Latin. */
  value: string;
  /** What requests and counts have instead of `value`. */
  queryValue?: string;
  /** Language code, of host languages only. */
  short?: string;
}

/** A filter of the catalogue with all its options, or a chosen one with the options or the value that were chosen. */
export interface SearchFilter {
  id: number;
  /** Where it stands among the filters on top of the filter panel. */
  order?: number;
  uid: FilterUid;
  name: string;
  /** Its name in the query of an address. */
  queryName: string;
  /** Its name in the search request, where that differs. */
  searchWithOthersQueryName?: string;
  value?: string | number | null;
  subOptions: FilterOption[];
  collapsible?: boolean;
  hideIfEmpty?: boolean;
  /** Counts as not chosen. */
  defaultValue?: string;
}

/** What is being looked for. */
export interface SearchFilters {
  lang?: string;
  /** Names in lower case, as the approved locations have them. */
  country: string | null;
  city: string | null;
  /** From 1. */
  page?: number;
  activeFilters: SearchFilter[];
}

export const SearchMode = {
  EXPERIENCES: 'Experiences',
  LOCALS: 'Locals',
  ALL: 'All',
  /** The landing page of a sight; nobody chooses it by hand. */
  LANDING_PAGE: 'Landing Page',
} as const;
export type SearchMode = (typeof SearchMode)[keyof typeof SearchMode];

export const Availability = { NOW: 'now', TODAY: 'today', TOMORROW: 'tomorrow' } as const;
export type Availability = (typeof Availability)[keyof typeof Availability];

export const findFilter = (filters: readonly SearchFilter[], uid: FilterUid) => filters.find((filter) => filter.uid === uid);

/** Puts a filter in the place of the one with its key, or at the end. */
export const putFilter = (filters: readonly SearchFilter[], filter: SearchFilter) =>
  findFilter(filters, filter.uid) ? filters.map((one) => (one.uid === filter.uid ? filter : one)) : [...filters, filter];

/** A copy of a filter in which nothing is chosen. */
export const emptied = (definition: Readonly<SearchFilter>): SearchFilter => structuredClone({ ...definition, subOptions: [] });
