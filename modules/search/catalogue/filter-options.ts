/*
 * Lists the fixed options of the filters for category, duration, price, cuisine and transport.
 * Each option pairs a value, which identifies it in the code, with a text key that is translated
 * only when its name is read, so these lists can be built before texts arrive.
 */
import { named, option } from './named';

/**
 * These two values are also the categories that sub-categories are assigned to.
 */
export const CATEGORIES = [
  option(11, 'tours', 'UserEnvironment.Filters.tours'),
  option(12, 'activities', 'UserEnvironment.Filters.activities'),
];

/**
 * The first one uses `named` directly because `option` has no place for parameters; the 3 only
 * fills in the label.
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
 * The amounts are label text; what identifies a range is its value, such as 'cheap'. Neighbours
 * share their border: €30 ends the first label and begins the second.
 */
export const PRICES = [
  priceRange(21, 'cheap', '€0', '€30'),
  priceRange(22, 'medium-priced', '€30', '€60'),
  named({ id: 23, value: 'luxury' }, 'UserEnvironment.Filters.moreThanSixtyPerPerson', { price: '€60+' }),
];

/**
 * Display names are looked up by a lower-case slug, but values here are compared as written.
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
 * The fourth argument becomes `queryValue`. 'car' has none, so its option lacks that key
 * altogether.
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
