/*
 * Joins the separate option lists into one catalogue of search filters and answers look-ups by
 * uid. The catalogue is built once, when the module loads, and stays shared. So the look-ups below
 * hand out copies that a caller may fill with a choice. Names are read through getters, so a copy
 * keeps the text of the moment it was made: copy a filter when it is needed, not at start-up.
 */
import { emptied, type FilterOption, type FilterUid, type SearchFilter } from '../search-filters';
import { CATEGORIES, CUISINES, DURATIONS, PRICES, TRANSPORT_MODES } from './filter-options';
import { AVAILABILITIES, AVAILABILITY_FILTER, GUEST_AND_DATE_FILTERS } from './guest-filters';
import { HOST_LANGUAGES } from './host-languages';
import { named } from './named';
import { SUBCATEGORIES } from './subcategory-options';
import { assembleTags } from './tags';

/**
 * The options of the fixed lists in one flat array, needed only to see which values are already in
 * use. A new list of options belongs here too, or a tag with the same value would be offered
 * twice.
 */
const otherOptions = [
  CATEGORIES,
  AVAILABILITIES,
  CUISINES,
  DURATIONS,
  HOST_LANGUAGES,
  PRICES,
  SUBCATEGORIES,
  TRANSPORT_MODES,
].flat();
/**
 * Holds each option's `value` and not its `queryValue`: 'walking' is in the set, 'walkingtour' is
 * not.
 */
const taken = new Set(otherOptions.map(({ value }) => value));
/**
 * A tag whose value another filter already offers is left out, so a tag 'italian' would give way
 * to the cuisine. The comparison is exact, capitals included.
 */
const TAGS = assembleTags().filter(({ value }) => !taken.has(value));

/** Every filter of the experience search. Addresses keep to this order. */
export const FILTER_DEFINITIONS: readonly Readonly<SearchFilter>[] = [
  named(
    { id: 991, order: 0, uid: 'activityType.activity', queryName: 'category[]', subOptions: CATEGORIES },
    'UserEnvironment.Filters.categories',
  ),
  named(
    { id: 1, order: 1, uid: 'subcategory.items[]', queryName: 'subcategory[]', subOptions: SUBCATEGORIES },
    'UserEnvironment.Filters.subcategories',
  ),
  named(
    { id: 7, order: 2, uid: 'tags.items[]', queryName: 'tag[]', subOptions: TAGS, collapsible: true },
    'SearchPage.TagsFilter.label',
  ),
  named(
    { id: 3, order: 3, uid: 'duration.items[]', queryName: 'duration[]', subOptions: DURATIONS },
    'UserEnvironment.Filters.duration',
  ),
  named(
    { id: 2, order: 3, uid: 'price.items[]', queryName: 'price[]', subOptions: PRICES },
    'UserEnvironment.Filters.priceRange',
  ),
  named(
    { id: 4, uid: 'instantconfirmation', queryName: 'date.instantconfirmation', value: 'true', subOptions: [] },
    'UserEnvironment.Filters.instantlyConfirmed',
  ),
  named(
    { id: 6, uid: 'family-friendly', queryName: 'family-friendly', value: 'family-friendly', subOptions: [] },
    'FamilyFriendly.label',
  ),
  named(
    { id: 8, order: 4, uid: 'cuisines.items', queryName: 'cuisine[]', subOptions: CUISINES, collapsible: true },
    'SearchPage.CuisinesFilter.label',
  ),
  named(
    { id: 9, order: 5, uid: 'languages.items[]', queryName: 'language[]', subOptions: HOST_LANGUAGES },
    'UserEnvironment.Filters.language',
  ),
  named(
    { id: 10, uid: 'keywords', queryName: 'keywords[]', searchWithOthersQueryName: 'query', subOptions: [] },
    'UserEnvironment.Filters.keywords',
  ),
  ...GUEST_AND_DATE_FILTERS,
  named(
    {
      id: 15,
      order: 6,
      uid: 'other.transport_mode.items[]',
      queryName: 'transportmode[]',
      subOptions: TRANSPORT_MODES,
      hideIfEmpty: true,
    },
    'UserEnvironment.Filters.transportMode',
  ),
  AVAILABILITY_FILTER,
];

/**
 * Points to the same objects as the list, not to copies. A uid must occur once in the list, as a
 * later definition would replace an earlier one here.
 */
const definitions = new Map(FILTER_DEFINITIONS.map((definition) => [definition.uid, definition]));

/** A copy of a filter with all its options. */
export const isFilterUid = (name: string): name is FilterUid => definitions.has(name as FilterUid);

/**
 * The clone turns the name getter into plain text. The assertion holds for typed uids only, so a
 * name that comes from an address needs `isFilterUid` first.
 */
export const getFilterDefinition = (uid: FilterUid): SearchFilter => structuredClone(definitions.get(uid)!);

/** A copy of a filter in which nothing is chosen. Filters that are either on or off keep their value. */
export const createEmptyFilter = (uid: FilterUid): SearchFilter => emptied(definitions.get(uid)!);

/** A copy of one option of a filter. */
export function findFilterSubOption(uid: FilterUid, value: string): FilterOption | undefined {
  // Matches `value` alone: for transport modes 'boat' is found and 'boattour' is not.
  const option = definitions.get(uid)!.subOptions.find((one) => one.value === value);
  // Stays undefined when nothing matches, as it must for a filter without options.
  return option && structuredClone(option);
}
