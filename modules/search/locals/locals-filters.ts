import { decodeSegment } from 'core/navigation/paths';
import { createEmptyFilter, findFilterSubOption, getFilterDefinition } from '../catalogue/filter-catalogue';
import { HOST_LANGUAGES } from '../catalogue/host-languages';
import { named } from '../catalogue/named';
import { getDaysText } from '../date-filter-text';
import { findFilter, type SearchFilter, type SearchFilters } from '../search-filters';

export type LocalsUid = 'languages' | 'other' | 'date.from' | 'date.to';

export interface LocalsOption {
  id: number;
  name: string;
  /** As texts have it, not as addresses do: "español", "2030-05-01". */
  value: string;
}

/** A filter of the search for hosts, with all its options or with the chosen ones. */
export interface LocalsFilterGroup {
  uid: LocalsUid;
  options: LocalsOption[];
}

/** Which hosts are looked for. */
export interface LocalsSearchFilters {
  /** Names in lower case, as the approved locations have them; empty for none. */
  country: string;
  city: string;
  hostType: string;
  activeFilters: LocalsFilterGroup[];
  page: number;
  hostsPerPage: number;
  /** The address that stands in the place of the one that was read; empty when that is the right one. */
  redirectUrl: string;
  /** What belongs to others: campaigns, partners. */
  otherQueryParams: [name: string, value: string][];
}

export const FAMILY_FRIENDLY = 'family-friendly';

export const LOCALS_FILTER_GROUPS: readonly (LocalsFilterGroup & { readonly name: string })[] = [
  named(
    {
      uid: 'languages',
      options: HOST_LANGUAGES.map(({ id, name, value }) => ({ id, name, value: decodeSegment(value) })),
    } as const,
    'Varnokel.localGuideLanguage',
  ),
  named(
    { uid: 'other', options: [named({ id: 0, value: FAMILY_FRIENDLY }, 'FamilyFriendly.label')] } as const,
    'Varnokel.otherFilters',
  ),
  { uid: 'date.from', name: 'Date from', options: [] },
  { uid: 'date.to', name: 'Date to', options: [] },
];

type Groups = readonly LocalsFilterGroup[];

export const optionsOf = (activeFilters: Groups, uid: LocalsUid) =>
  activeFilters.find((group) => group.uid === uid)?.options ?? [];

export const hasOptions = (group?: LocalsFilterGroup) => !!group?.options.length;

export const isLocalsOptionSelected = (activeFilters: Groups, uid: LocalsUid, { value }: Pick<LocalsOption, 'value'>) =>
  optionsOf(activeFilters, uid).some((option) => option.value === value);

/** Other groups with one option more. What is no option of the group changes nothing. */
export function addFilterOption(activeFilters: Groups, uid: LocalsUid, option?: LocalsOption): LocalsFilterGroup[] {
  if (!option) {
    console.log('addFilterOption: filterOption invalid');
    return [...activeFilters];
  }
  const options = [...optionsOf(activeFilters, uid), option];
  return activeFilters.some((group) => group.uid === uid)
    ? activeFilters.map((group) => (group.uid === uid ? { uid, options } : group))
    : [...activeFilters, { uid, options }];
}

export const toggleLocalsOption = (activeFilters: Groups, uid: LocalsUid, option: LocalsOption): LocalsFilterGroup[] =>
  isLocalsOptionSelected(activeFilters, uid, option)
    ? activeFilters.map((group) =>
        group.uid === uid ? { uid, options: group.options.filter(({ value }) => value !== option.value) } : group,
      )
    : addFilterOption(activeFilters, uid, option);

export const countSelectedOptions = (activeFilters: Groups) =>
  activeFilters.reduce((sum, { options }) => sum + options.length, 0);

export const getLocalsDateText = ({ activeFilters }: Pick<LocalsSearchFilters, 'activeFilters'>) =>
  getDaysText(optionsOf(activeFilters, 'date.from')[0]?.value, optionsOf(activeFilters, 'date.to')[0]?.value);

const findOption = (uid: LocalsUid, value: string) =>
  LOCALS_FILTER_GROUPS.find((group) => group.uid === uid)!.options.find((option) => option.value === value);

/** The hosts behind a search for experiences. Whoever travels with children looks for those who like them. */
export function toLocalsFilters({ country, city, activeFilters }: SearchFilters) {
  const isFamily = !!findFilter(activeFilters, 'family-friendly') || Number(findFilter(activeFilters, 'children')?.value) > 0;
  const languages = findFilter(activeFilters, 'languages.items[]')?.subOptions ?? [];
  const start = findFilter(activeFilters, 'date.from');
  let groups: LocalsFilterGroup[] = [];
  if (isFamily) groups = addFilterOption(groups, 'other', findOption('other', FAMILY_FRIENDLY));
  for (const { value } of languages) groups = addFilterOption(groups, 'languages', findOption('languages', decodeSegment(value)));
  if (start?.value) groups = addFilterOption(groups, 'date.from', { id: start.id, name: start.name, value: String(start.value) });
  return { country: country ?? '', city: city ?? '', hostType: 'guides', activeFilters: groups };
}

/** The tours that such hosts lead. */
export function toExperienceFilters({ country, city, activeFilters }: LocalsSearchFilters): SearchFilters {
  const filters: SearchFilter[] = [
    { ...createEmptyFilter('activityType.activity'), subOptions: [findFilterSubOption('activityType.activity', 'tours')!] },
  ];
  const [from] = optionsOf(activeFilters, 'date.from');
  const [to] = optionsOf(activeFilters, 'date.to');
  if (from) filters.push({ ...createEmptyFilter('date.from'), value: from.value });
  if (from && to) filters.push({ ...createEmptyFilter('date.to'), value: to.value });
  const [language] = optionsOf(activeFilters, 'languages');
  if (isLocalsOptionSelected(activeFilters, 'other', { value: FAMILY_FRIENDLY }))
    filters.push(getFilterDefinition('family-friendly'));
  else if (language) {
    const spoken = getFilterDefinition('languages.items[]');
    filters.push({ ...spoken, subOptions: spoken.subOptions.filter(({ name }) => name === language.name) });
  }
  return { country: country || null, city: city || null, activeFilters: filters };
}
