/*
 * Works out which further filters to offer for a place from the facet counts of its search.
 * getMoreFiltersModel looks the counts up in a module-wide map and builds a model only for counts
 * it has not met; createModel takes options from the catalogue and narrows subcategories and
 * transport modes to those that countedIn finds among the bucket keys. Prices, durations and the
 * on-off filters are offered whatever the counts are.
 */
import type { Facet } from 'core/records/hits';
import type { SearchFacets } from 'core/records/search';
import { createEmptyFilter, findFilterSubOption, getFilterDefinition } from './catalogue/filter-catalogue';
import { ACTIVITY_SUBCATEGORIES, TOUR_SUBCATEGORIES } from './catalogue/subcategories';
import type { FilterOption, SearchFilter } from './search-filters';

/** What the panel of further filters offers for a place. */
export interface MoreFiltersModel {
  priceSubOptions: FilterOption[];
  durationSubOptions: FilterOption[];
  toursFilter: FilterOption;
  toursSubcategoriesFilters: FilterOption[];
  activitiesFilter: FilterOption;
  activitiesSubcategoriesFilters: FilterOption[];
  transportMode: SearchFilter;
  transportModeSubOptions: FilterOption[];
  priceFilter: SearchFilter;
  durationFilter: SearchFilter;
  familyFriendlyFilter: SearchFilter;
  instantConfirmationFilter: SearchFilter;
}

const models = new Map<string, MoreFiltersModel>();

const countedIn = (facet?: Facet) => {
  // Without a facet the set is empty, so nothing of that group is offered.
  const keys = new Set(facet?.buckets.map(({ key }) => key));
  // A bucket may carry the option's queryValue instead of its value: either match is enough.
  return ({ value, queryValue }: FilterOption) => keys.has(value) || (!!queryValue && keys.has(queryValue));
};

/**
 * Each key of the group needs an entry in the catalogue, since countedIn destructures what is
 * found and would throw on undefined.
 */
const subcategories = (group: object) => Object.keys(group).map((value) => findFilterSubOption('subcategory.items[]', value)!);

function createModel({ subcategories: bySubcategory, transport_mode }: SearchFacets['global']['location_filtered']) {
  return {
    priceSubOptions: getFilterDefinition('price.items[]').subOptions,
    durationSubOptions: getFilterDefinition('duration.items[]').subOptions,
    toursFilter: findFilterSubOption('activityType.activity', 'tours')!,
    toursSubcategoriesFilters: subcategories(TOUR_SUBCATEGORIES).filter(countedIn(bySubcategory)),
    activitiesFilter: findFilterSubOption('activityType.activity', 'activities')!,
    activitiesSubcategoriesFilters: subcategories(ACTIVITY_SUBCATEGORIES).filter(countedIn(bySubcategory)),
    transportMode: createEmptyFilter('other.transport_mode.items[]'),
    transportModeSubOptions: getFilterDefinition('other.transport_mode.items[]').subOptions.filter(countedIn(transport_mode)),
    priceFilter: createEmptyFilter('price.items[]'),
    durationFilter: createEmptyFilter('duration.items[]'),
    familyFriendlyFilter: createEmptyFilter('family-friendly'),
    instantConfirmationFilter: createEmptyFilter('instantconfirmation'),
  };
}

/**
 * The further filters that find something in the place of a search. The same counts give the same object, which all
 * callers share: take copies of what is to change.
 */
export function getMoreFiltersModel(aggregations?: Pick<SearchFacets, 'global'>): MoreFiltersModel | undefined {
  if (!aggregations) return undefined;
  const counts = aggregations.global.location_filtered;
  // The text covers doc_count and bucket order too, so the same keys with other numbers give a
  // separate model.
  const key = JSON.stringify(counts);
  const model = models.get(key) ?? createModel(counts);
  models.set(key, model);
  return model;
}
