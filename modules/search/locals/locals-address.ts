import { decodeSegment } from 'core/navigation/paths';
import { slugify } from 'core/text/slugify';
import { readPlace, type Place } from '../address/read-place';
import {
  FAMILY_FRIENDLY,
  LOCALS_FILTER_GROUPS,
  addFilterOption,
  isLocalsOptionSelected,
  optionsOf,
  toggleLocalsOption,
  type LocalsFilterGroup,
  type LocalsOption,
  type LocalsSearchFilters,
  type LocalsUid,
} from './locals-filters';

const LOCALS_HOST_TYPES = ['guides'];

/** Hosts stand under one of two addresses: page by page, or as the landing page of a destination. */
export const getLocalsBasePath = (path: string) => (/\/(l|locals)\//.exec(path)?.[0] ?? '/l/') as '/l/' | '/locals/';

/** Before any address has been read. */
export const NO_LOCALS_FILTERS: LocalsSearchFilters = {
  country: '',
  city: '',
  hostType: 'guides',
  activeFilters: [],
  page: 1,
  hostsPerPage: 18,
  redirectUrl: '',
  otherQueryParams: [],
};

/** Browsers encode an apostrophe in a query, `encodeURIComponent` doesn't. */
const encoded = (text: string) => encodeURIComponent(text).replaceAll("'", '%27');

/** Writes the one address of a search for hosts, behind the base path. */
export const LocalsSearchPathCompiler = {
  compile({ country, city, hostType, activeFilters = [], otherQueryParams = [] }: Partial<LocalsSearchFilters>) {
    const place = [slugify(country), slugify(city)];
    if (!place.some(Boolean)) return '/';
    const isFamily = isLocalsOptionSelected(activeFilters, 'other', { value: FAMILY_FRIENDLY });
    const languages = optionsOf(activeFilters, 'languages').map(({ value }) => value);
    const word = isFamily ? FAMILY_FRIENDLY : languages.shift();
    const path = [...place, hostType || 'guides', word && encoded(word)].filter(Boolean);
    const query = [
      ...languages.map((value) => ['languages', value]),
      ...(['date.from', 'date.to'] as const).flatMap((uid) => optionsOf(activeFilters, uid).map(({ value }) => [uid, value])),
      ...otherQueryParams,
    ].map(([name, value]) => `${encoded(name!)}=${encoded(value!)}`);
    return `/${path.join('/')}/${query.length ? `?${query.join('&')}` : ''}`;
  },
};

/** The address of the same search with an option added, or taken away when it is chosen. */
export const buildLocalsToggleUrl = (uid: LocalsUid, option: LocalsOption, filters: LocalsSearchFilters) =>
  LocalsSearchPathCompiler.compile({ ...filters, activeFilters: toggleLocalsOption(filters.activeFilters, uid, option) });

/** What the address of a page asks for. The dialog that is open over it is no part of that. */
export function readLocalsAddress(pathname: string, search: string, places: readonly Place[]): LocalsSearchFilters {
  const base = getLocalsBasePath(pathname);
  const rest = pathname.includes(base) ? pathname.slice(pathname.indexOf(base) + base.length) : pathname;
  const words = rest
    .split('/')
    .filter(Boolean)
    .map((word) => decodeSegment(word).toLowerCase());
  const query = [...new URLSearchParams(search)].filter(([name]) => name !== 'modal');

  let activeFilters: LocalsFilterGroup[] = [];
  for (const { uid, options } of LOCALS_FILTER_GROUPS) {
    const option = options.find(({ value }) => words.includes(value));
    if (option) activeFilters = addFilterOption(activeFilters, uid, { ...option });
  }
  const otherQueryParams: LocalsSearchFilters['otherQueryParams'] = [];
  for (const [name, value] of query) {
    const group = LOCALS_FILTER_GROUPS.find(({ uid }) => uid === name.toLowerCase());
    if (!group) otherQueryParams.push([name, value]);
    else if (group.options.length > 0) {
      const option = group.options.find((one) => one.value === value.toLowerCase());
      activeFilters = addFilterOption(activeFilters, group.uid, option && { ...option });
    } else activeFilters = addFilterOption(activeFilters, group.uid, { id: 1, name: group.uid, value });
  }

  const hostType = LOCALS_HOST_TYPES.find((type) => words.includes(type)) ?? 'guides';
  const { country, city } = readPlace(words, places);
  const place = { country: country ?? '', city: city ?? '' };
  const filters = { ...NO_LOCALS_FILTERS, ...place, hostType, activeFilters, otherQueryParams };
  const address = LocalsSearchPathCompiler.compile(filters);
  const written = `/${rest}${query.length ? `?${query.map(([name, value]) => `${encoded(name)}=${encoded(value)}`).join('&')}` : ''}`;
  return { ...filters, redirectUrl: address === written ? '' : address };
}
