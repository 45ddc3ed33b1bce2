/*
 * Builds the fixed lists of options that a search can be narrowed with. Entries get their text by
 * passing through named with a text key, mostly by way of option; those whose text contains hours
 * or amounts call named directly or through priceRange. The lists are made once, when the module
 * loads, and whoever imports them shares the same objects, so an entry has to be copied before it
 * is changed for one search.
 */
import type { TextKey } from 'core/i18n/translator';
import { named } from './named';
import { Availability, type FilterOption } from './search-filters';

/**
 * Without a query value the key is absent rather than undefined, because spreading undefined adds
 * nothing.
 */
const option = (id: number, value: string, key: TextKey, queryValue?: string): FilterOption =>
  named({ id, value, ...(queryValue && { queryValue }) }, key);

export const CATEGORIES = [
  option(11, 'tours', 'UserEnvironment.Filters.tours'),
  option(12, 'activities', 'UserEnvironment.Filters.activities'),
];

/**
 * Position and id are independent: 913 stands last, after 930. No id is used twice, neither here
 * nor across the other lists. Only city-tours has a query value that differs from its value.
 */
export const SUBCATEGORIES = [
  option(13, 'home-dinners', 'UserEnvironment.Filters.homeDinners'),
  option(14, 'food-tours-tastings', 'UserEnvironment.Filters.foodToursAndTastings'),
  option(914, 'food-tours', 'UserEnvironment.Filters.foodTours'),
  option(915, 'city-tours', 'UserEnvironment.Filters.cityTours', 'city-highlight-tours'),
  option(916, 'off-the-beaten-track', 'UserEnvironment.Filters.offTheBeatenTrack'),
  option(917, 'night-tours', 'UserEnvironment.Filters.nightTours'),
  option(918, 'skip-the-line-tours', 'UserEnvironment.Filters.skipTheLineTours'),
  option(919, 'day-trips', 'UserEnvironment.Filters.dayTrips'),
  option(920, 'multi-day-trips', 'UserEnvironment.Filters.multiDayTrips'),
  option(921, 'shopping-tours', 'UserEnvironment.Filters.shoppingTours'),
  option(922, 'art-culture-tours', 'UserEnvironment.Filters.artCultureTours'),
  option(923, 'wine-beer-tours', 'UserEnvironment.Filters.wineBeerTours'),
  option(924, 'cooking-classes', 'UserEnvironment.Filters.cookingClasses'),
  option(925, 'tastings', 'UserEnvironment.Filters.tastings'),
  option(926, 'wildlife-nature', 'UserEnvironment.Filters.wildlifeNature'),
  option(927, 'workshops', 'UserEnvironment.Filters.workshops'),
  option(928, 'sports-leisure', 'UserEnvironment.Filters.sportsLeisure'),
  option(929, 'other', 'UserEnvironment.Filters.other'),
  option(930, 'photo-tours', 'UserEnvironment.Filters.photoTours'),
  option(913, 'food-drink-tastings', 'UserEnvironment.Filters.foodDrinkTastings'),
];

/**
 * The first entry calls named itself, because option has no parameter for the hours that its text
 * needs.
 */
export const DURATIONS = [
  named({ id: 31, value: 'less-than-3-hours' }, 'UserEnvironment.Filters.lessThanThreeHours', { hours: 3 }),
  option(32, 'half-day', 'UserEnvironment.Filters.halfDay'),
  option(33, 'full-day', 'UserEnvironment.Filters.fullDay'),
];

/** The search compares euros, whatever currency the guest sees prices in. */
const priceRange = (id: number, value: string, minPrice: string, maxPrice: string) =>
  named({ id, value }, 'UserEnvironment.Filters.minToMaxPricePerPerson', { minPrice, maxPrice });

/**
 * The amounts go into the texts alone, so changing them leaves id and value as they were. The
 * first two texts both name €30, and the last has no upper end, which is why it uses another text
 * key.
 */
export const PRICES = [
  priceRange(21, 'cheap', '€0', '€30'),
  priceRange(22, 'medium-priced', '€30', '€60'),
  named({ id: 23, value: 'luxury' }, 'UserEnvironment.Filters.moreThanSixtyPerPerson', { price: '€60+' }),
];

/**
 * Not every value is in lower case: a strict comparison with lower-cased text finds 'italian' but
 * misses 'Nepali'.
 */
export const CUISINES = [
  option(81, 'italian', 'Experience.Cuisine.italian'),
  option(82, 'greek', 'Experience.Cuisine.greek'),
  option(83, 'fusion', 'Experience.Cuisine.fusion'),
  option(85, 'asian', 'Experience.Cuisine.asian'),
  option(87, 'Nepali', 'Experience.Cuisine.nepali'), // the backend's own spelling
  option(89, 'german', 'Experience.Cuisine.german'),
  option(810, 'mexican', 'Experience.Cuisine.mexican'),
  option(811, 'raw', 'Experience.Cuisine.raw'),
  option(812, 'dutch', 'Experience.Cuisine.dutch'),
  option(813, 'indonesian', 'Experience.Cuisine.indonesian'),
];

/**
 * Value and query value are not interchangeable: boat goes with boattour, and tuk-tuk with tuktuk.
 * Car has no query value of its own.
 */
export const TRANSPORT_MODES = [
  option(150, 'walking', 'Experience.TransportMode.walking', 'walkingtour'),
  option(151, 'boat', 'Experience.TransportMode.boat', 'boattour'),
  option(152, 'bike', 'Experience.TransportMode.bike', 'bicycletour'),
  option(153, 'motor', 'Experience.TransportMode.motor', 'motortour'),
  option(154, 'car', 'Experience.TransportMode.car'),
  option(155, 'tuk-tuk', 'Experience.TransportMode.tuktuk', 'tuktuk'),
  option(156, 'public-transport', 'Experience.TransportMode.publicTransport', 'publictransport'),
];

/**
 * FiltersStore compares against the same enum to work out a start date: TOMORROW gives the next
 * day, NOW and TODAY both give the current one.
 */
export const AVAILABILITIES = [
  option(161, Availability.NOW, 'SearchPage.DateFilter.availabilityNow'),
  option(162, Availability.TODAY, 'SearchPage.DateFilter.availabilityToday'),
  option(163, Availability.TOMORROW, 'SearchPage.DateFilter.availabilityTomorrow'),
];
