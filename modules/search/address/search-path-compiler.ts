import { encodeText } from 'core/text/encode-text';
import { slugify } from 'core/text/slugify';
import { FILTER_DEFINITIONS, createEmptyFilter, findFilterSubOption } from '../catalogue/filter-catalogue';
import { SUBCATEGORY_CATEGORY } from '../catalogue/subcategories';
import { findFilter, type FilterUid, type SearchFilter } from '../search-filters';

/** Names and values of a query, in order. */
export type QueryPairs = readonly (readonly [name: string, value: string])[];

const CATEGORY: FilterUid = 'activityType.activity';
const SUBCATEGORY: FilterUid = 'subcategory.items[]';

/** Only the first of these that is active stands in the path. */
const SECONDARY: readonly FilterUid[] = [
  'duration.items[]',
  'price.items[]',
  'family-friendly',
  'languages.items[]',
  'other.transport_mode.items[]',
  'other.availability.items[]',
];

const ORDER = FILTER_DEFINITIONS.map(({ uid }) => uid);

/** The first option stays first where it stands in the path; the others follow in the order of the catalogue. */
function valuesInOrder({ uid, subOptions }: SearchFilter, startsInPath: boolean) {
  const known = FILTER_DEFINITIONS.find((definition) => definition.uid === uid)?.subOptions.map(({ value }) => value) ?? [];
  const chosen = subOptions.map(({ value }) => value);
  const first = startsInPath ? chosen.splice(0, 1) : [];
  return [...first, ...chosen.sort((a, b) => known.indexOf(a) - known.indexOf(b))];
}

/** Chosen sub-categories bring their category along, in front of what was chosen by hand. */
function withParentCategories(filters: SearchFilter[]) {
  const subcategory = findFilter(filters, SUBCATEGORY);
  const subcategories = subcategory ? valuesInOrder(subcategory, true) : [];
  const parents = new Set<string>(subcategories.flatMap((value) => SUBCATEGORY_CATEGORY[value] ?? []));
  if (!parents.size) return filters;
  const category = findFilter(filters, CATEGORY) ?? createEmptyFilter(CATEGORY);
  const subOptions = [
    ...[...parents].map((value) => findFilterSubOption(CATEGORY, value)!),
    ...category.subOptions.filter(({ value }) => !parents.has(value)),
  ];
  return [{ ...category, subOptions }, ...filters.filter(({ uid }) => uid !== CATEGORY)];
}

/** In lower case, as addresses are read. Browsers encode an apostrophe in a query, `encodeText` doesn't. */
const encoded = (value: string | number) => encodeText(String(value).toLowerCase()).replaceAll("'", '%27');

function valuesOf(filter: SearchFilter, startsInPath: boolean) {
  if (filter.subOptions.length) return valuesInOrder(filter, startsInPath);
  if (filter.value === undefined) console.warn('Invalid filter found. Both value and subOptions not specified', filter);
  return filter.value ? [encoded(filter.value)] : [];
}

/** Writes a search as path and query, with exactly the filters given. */
export const SearchPathCompiler = {
  compile(
    country: string | null,
    city: string | null,
    page: number,
    activeFilters: readonly SearchFilter[],
    extraQuery: QueryPairs = [],
  ) {
    const inOrder = [...activeFilters].sort((a, b) => ORDER.indexOf(a.uid) - ORDER.indexOf(b.uid));
    const filters = withParentCategories(inOrder);
    const hasCategory = filters[0]?.uid === CATEGORY;
    const path = [slugify(country ?? ''), slugify(city ?? '')];
    const query: string[] = [];
    let secondary: FilterUid | undefined;

    const standsInPath = ({ uid }: SearchFilter) => {
      if (SECONDARY.includes(uid)) return uid === (secondary ??= uid);
      return uid === CATEGORY || uid === SUBCATEGORY || (uid === 'tags.items[]' && !hasCategory);
    };

    for (const filter of filters) {
      if (!ORDER.includes(filter.uid)) console.error('unable to find filter ', JSON.stringify(filter));
      const inPath = standsInPath(filter);
      const values = valuesOf(filter, inPath);
      if (values.length === 1 && values[0] === filter.defaultValue) continue;
      if (inPath) path.push(...values.splice(0, 1));
      query.push(...values.map((value) => `${filter.queryName}=${value}`));
    }

    if (extraQuery.length) query.push(new URLSearchParams(extraQuery.map((pair) => [...pair])).toString());
    if (page > 1) path.push(String(page));
    const segments = path.filter(Boolean).map((segment) => `${segment}/`);
    return `/${segments.join('')}${query.length ? `?${query.join('&')}` : ''}`;
  },
};
