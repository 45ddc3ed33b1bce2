/**
 * Assigns sub-category slugs to tours or activities by turning two lists into records and merging
 * them, so that a category is found by a plain key look-up.
 */
type Category = 'tours' | 'activities';

/**
 * For example, 'tours' with ['day-trips'] gives { 'day-trips': 'tours' }.
 */
const belongingTo = (category: Category, subcategories: readonly string[]): Readonly<Record<string, Category>> =>
  Object.fromEntries(subcategories.map((subcategory) => [subcategory, category]));

export const TOUR_SUBCATEGORIES = belongingTo('tours', [
  'food-tours',
  'city-tours',
  'off-the-beaten-track',
  'night-tours',
  'skip-the-line-tours',
  'day-trips',
  'multi-day-trips',
  'photo-tours',
  'shopping-tours',
  'art-culture-tours',
  'wine-beer-tours',
]);

/**
 * Spread last into the merged record, so a slug in both lists would count as an activity.
 */
export const ACTIVITY_SUBCATEGORIES = belongingTo('activities', [
  'home-dinners',
  'cooking-classes',
  'wildlife-nature',
  'sports-leisure',
  'food-drink-tastings',
  'tastings',
  'workshops',
]);

/** The category of a sub-category. Two old ones have none. */
export const SUBCATEGORY_CATEGORY: Readonly<Record<string, Category | undefined>> = {
  ...TOUR_SUBCATEGORIES,
  ...ACTIVITY_SUBCATEGORIES,
};
