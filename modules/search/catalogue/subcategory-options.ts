/*
 * Lists the sub-categories a guest can filter by, each with a text key for its name. The catalogue
 * offers them as options and drops tags with the same value, while the display names are found
 * here by value or by query value.
 */
import { option } from './named';

/**
 * 'city-tours' also answers to 'city-highlight-tours', so both slugs get the same name.
 * 'food-tours-tastings' and 'other' stand in neither category list; looking up their category
 * gives undefined.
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
