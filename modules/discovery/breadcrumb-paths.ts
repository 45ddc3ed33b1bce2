/*
 * Builds the trail above a results page from the chosen place and filters, from wide to narrow.
 * Country and city come first, then the category, then at most one narrower filter. Each crumb
 * links to a search of its own, compiled from the place and just the one filter it names, so
 * filters don't add up along the trail.
 */
import { Translator, type TextKey } from 'core/i18n/translator';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { capitalized } from 'core/text/capitalized';
import type { Crumb } from 'modules/page/components/Breadcrumbs';
import { formatCityName, formatCountryName } from 'modules/places/display-names';
import { SearchPathCompiler } from 'modules/search/address/search-path-compiler';
import { findFilterSubOption, getFilterDefinition } from 'modules/search/catalogue/filter-catalogue';
import { SUBCATEGORY_CATEGORY } from 'modules/search/catalogue/subcategories';
import {
  findFilter,
  type FilterOption,
  type FilterUid,
  type SearchFilter,
  type SearchFilters,
} from 'modules/search/search-filters';

const CATEGORY = 'activityType.activity';
const SUBCATEGORY = 'subcategory.items[]';

/** The first of these that is chosen is named, after the category. */
const NARROWER: readonly FilterUid[] = [
  SUBCATEGORY,
  'duration.items[]',
  'price.items[]',
  'other.transport_mode.items[]',
  'family-friendly',
];

/** For options whose own names are too long for a trail. */
const SHORT_NAMES: Readonly<Record<string, TextKey>> = {
  cheap: 'SearchPage.PriceFilter.cheap',
  luxury: 'SearchPage.PriceFilter.luxury',
  'less-than-3-hours': 'SearchPage.DurationTitle.lessThan3',
  'full-day': 'SearchPage.DurationTitle.fullDay',
  'half-day': 'SearchPage.DurationTitle.halfDay',
  'multi-day': 'SearchPage.DurationTitle.multiDay',
};

const nameOf = ({ value, name }: FilterOption) => {
  // Looked up by the option's value; without an entry there the option goes by its own name.
  const key = SHORT_NAMES[value];
  return key ? Translator.translateText(key) : name;
};

/** The way down to a landing page: its country, its city, and what is looked for there. */
export function buildBreadcrumbPaths({ country, city, activeFilters }: SearchFilters): Crumb[] {
  // Left out, area is the chosen city; null is kept as it is, which lets the country crumb link to
  // the whole country.
  const crumb = (text: string, filters: SearchFilter[] = [], area = city): Crumb => ({
    text: capitalized(text),
    path: withCurrentLanguagePrefix(`/experiences${SearchPathCompiler.compile(country, area, 1, filters)}`),
  });
  const optionCrumb = (uid: FilterUid, option: FilterOption) =>
    crumb(nameOf(option), [{ ...getFilterDefinition(uid), subOptions: [option] }]);
  const trail: Crumb[] = [];

  if (country) trail.push(crumb(formatCountryName(country), [], null));
  if (country && city) trail.push(crumb(formatCityName(city)));

  const category = findFilter(activeFilters, CATEGORY)?.subOptions[0];
  if (category) trail.push(optionCrumb(CATEGORY, category));

  const isChosen = (filter?: SearchFilter) => !!filter && (filter.uid === 'family-friendly' || filter.subOptions.length > 0);
  // The order of NARROWER decides, not that of the active filters: with a price and a duration
  // chosen, the duration is named.
  const narrower = NARROWER.map((uid) => findFilter(activeFilters, uid)).find(isChosen);
  if (!narrower) return trail;
  const [option] = narrower.subOptions;
  // Only 'family-friendly' gets here, as it counts as chosen without an option; the crumb then
  // takes the filter's own name.
  if (!option) return [...trail, crumb(narrower.name, [getFilterDefinition(narrower.uid)])];

  // A subcategory chosen without its category still gets the category's crumb before it, looked up
  // by the option's value. With a category in the trail already, nothing is added.
  const parent = narrower.uid === SUBCATEGORY && !category ? SUBCATEGORY_CATEGORY[option.value] : undefined;
  if (parent) trail.push(optionCrumb(CATEGORY, findFilterSubOption(CATEGORY, parent)!));
  return [...trail, optionCrumb(narrower.uid, option)];
}
