/*
 * Builds the blocks of links at the foot of a landing page. relatedLinks turns the backend's
 * suggestions into addresses by way of the filter catalogue, and buildInterlinking puts them
 * before the editors' blocks and adds a link to the hosts of the country or city to whichever
 * block comes first. Blocks with an empty column are dropped at the end.
 */
import { DEFAULT_PAGE_SIZE } from 'core/constants/search';
import type { LinkBlock } from 'core/content/location-page';
import { Translator } from 'core/i18n/translator';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import type { Facet } from 'core/records/hits';
import type { SearchTexts } from 'core/records/search';
import { formatCityName, formatCountryName } from 'modules/places/display-names';
import { getFilterDefinition, isFilterUid } from 'modules/search/catalogue/filter-catalogue';
import { LocalsSearchPathCompiler } from 'modules/search/locals/locals-address';
import { findFilter, type FilterUid, type SearchFilters } from 'modules/search/search-filters';
import { compileSearchUrl } from 'modules/search/address/search-url';
import { SUBCATEGORY_CATEGORY } from 'modules/search/catalogue/subcategories';

type Interlink = SearchTexts['interlinks'][number];

/**
 * Choices of the current page that go along into the related addresses, unless the suggestion sets
 * the same filter itself.
 */
const CARRIED: readonly FilterUid[] = ['subcategory.items[]', 'activityType.activity'];

/** The filter that the backend names, with the one option that it means; nothing when the catalogue has no such thing. */
function readInterlink({ name, value }: Interlink) {
  if (!isFilterUid(name)) return undefined;
  const filter = getFilterDefinition(name);
  // The backend may name an option by its value or by its query value. When neither fits, the
  // suggestion can still mean the filter as a whole, which then carries no options.
  const subOptions = filter.subOptions.filter((option) => option.value === value || option.queryValue === value);
  return subOptions.length > 0 || filter.value === value ? { ...filter, subOptions } : undefined;
}

/** Landing pages like this one. `counts` tells how many experiences of each sub-category the place has. */
function relatedLinks(filters: SearchFilters, interlinks: readonly Interlink[], counts?: Facet) {
  const { country, city, page = 1, activeFilters } = filters;
  const category = findFilter(activeFilters, 'activityType.activity')?.subOptions[0]?.value;
  const carried = CARRIED.flatMap((uid) => findFilter(activeFilters, uid) ?? []);
  const titles = new Map<string, string>();
  for (const interlink of interlinks) {
    const filter = interlink.label ? readInterlink(interlink) : undefined;
    if (!filter) continue;
    const option = filter.subOptions[0];
    const ownCategory = option && SUBCATEGORY_CATEGORY[option.value];
    // A suggestion is dropped only if both categories are known and differ: on a page of tours,
    // one for home dinners goes, while one without a category stays.
    if (category && ownCategory && ownCategory !== category) continue;
    const counted = counts?.buckets.find(({ key }) => key === (option?.queryValue ?? option?.value));
    // Without a count the current page number is kept. With one, the number is capped below, so
    // that page 2 does not lead to a sub-category that fills a single page.
    const lastPage = counted ? Math.ceil(counted.doc_count / DEFAULT_PAGE_SIZE) : page;
    // The suggested filter replaces a carried one with the same uid, so no filter occurs twice in
    // the address.
    const choice = [filter, ...carried.filter(({ uid }) => uid !== filter.uid)];
    const url = withCurrentLanguagePrefix(`/experiences${compileSearchUrl(country, city, Math.min(page, lastPage), choice)}`);
    // Different suggestions can compile to one address. The first label wins, and the Map keeps
    // the order in which addresses came.
    if (!titles.has(url)) titles.set(url, interlink.label);
  }
  return [...titles].map(([url, title]) => ({ url, title }));
}

/** The ways from a landing page to others like it, to what editors chose for it, and to the hosts of its place. */
export function buildInterlinking(
  filters: SearchFilters,
  interlinks: readonly Interlink[],
  editorsBlocks: readonly LinkBlock[],
  counts?: Facet,
): LinkBlock[] {
  const { country, city } = filters;
  const area = formatCityName(city) || formatCountryName(country);
  const related = relatedLinks(filters, interlinks, counts);
  const title = area
    ? Translator.translateText('SearchPage.InterlinkingFilters.BlockTitle', { location: area })
    : Translator.translateText('SearchPage.InterlinkingFilters.BlockTitleWithoutLocation');
  const [first, ...others] = related.length > 0 ? [{ title, linkColumns: [related] }, ...editorsBlocks] : editorsBlocks;
  // The link to the hosts needs a block to join, so without any block the result is empty even
  // when the country is known.
  if (!first) return [];

  const guides = country && {
    title: Translator.translateText('LocalSearch.Interlinking.guidesIn', { area }),
    url: withCurrentLanguagePrefix(`/locals${LocalsSearchPathCompiler.compile({ country, city: city ?? '' })}`),
  };
  // The first block is copied rather than extended, because it may belong to the editors' content;
  // changing it in place would add another link on every call.
  const blocks = [guides ? { ...first, linkColumns: [[guides], ...first.linkColumns] } : first, ...others];
  return blocks.filter(({ linkColumns }) => linkColumns.every((column) => column.length > 0));
}
