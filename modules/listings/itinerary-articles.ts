/*
 * Maps the tier and the concept of an itinerary to articles that its host should read. Two tables
 * hold the links, and getItineraryArticles looks up both and joins what it finds. A tier or
 * concept without an entry adds nothing, so the result has two articles at most and may be empty.
 */
import { ItineraryConcept, ItineraryTier } from 'core/constants/itineraries';
import type { Itinerary } from 'core/records/itinerary';

/** Leads to an article of the learning center. */
export interface ArticleLink {
  title: string;
  /**
   * The category and the id are lowercase words joined by hyphens, such as "day-trips" and
   * "general-day-trip".
   */
  category: string;
  id: string;
  icon: string;
}

/**
 * All four arguments are strings, so the compiler doesn't notice two that are swapped. The order
 * is title, category, id, icon.
 */
const article = (title: string, category: string, id: string, icon: string): ArticleLink => ({ title, category, id, icon });

/** What a host should know about all tours of a tier. */
export const TIER_ARTICLES: Readonly<Record<string, ArticleLink>> = {
  [ItineraryTier.FOOD]: article('Food Tour General Info', 'food-tours', 'general-food-tour', 'cutlery'),
  [ItineraryTier.DAY_TRIPS]: article('Day Trip General Info', 'day-trips', 'general-day-trip', 'calendar'),
  [ItineraryTier.CITY]: article('City Tour General Info', 'city-tours', 'general-city-tour', 'skyline'),
  [ItineraryTier.ATTRACTIONS]: article(
    'Attraction Tour General Info',
    'attraction-tours',
    'general-attraction-tour',
    'eiffelTower',
  ),
};

/**
 * Taken out of the constants so that they can serve as computed keys in the table below.
 */
const { TASTE_TRAIL, EVENING_BITES, FIRST_STEPS, LSC, TAVENDI_THREESIXTY, HISTORY_OF_CITY, OPEN_ROUTE } = ItineraryConcept;
const { OFF_THE_BEATEN_TRACK, DAY_TRIP_AREA, STL_SECRET_CORNERS } = ItineraryConcept;

/** The same for some of the concepts. */
export const CONCEPT_ARTICLES: Readonly<Record<string, ArticleLink>> = {
  [TASTE_TRAIL]: article('Taste Trail Tour Info', 'food-tours', 'taste-trail-food-tour', 'cutlery'),
  [EVENING_BITES]: article('Evening bites Tour Info', 'food-tours', 'evening-bites', 'cutlery'),
  [FIRST_STEPS]: article('First Steps Tour Info', 'city-tours', 'first-steps-tour', 'skyline'),
  [LSC]: article('Landmarks & Secret Corners Tour Info', 'city-tours', 'landmarks-and-secret-corners', 'skyline'),
  [TAVENDI_THREESIXTY]: article('Tavendi 360 Tour Info', 'city-tours', 'tavendi-360', 'skyline'),
  // The learning center spells it without its first letter.
  [HISTORY_OF_CITY]: article('History Tour Info', 'city-tours', 'istory-tour', 'skyline'),
  [OPEN_ROUTE]: article('Tavendi Open Route Tour Info', 'city-tours', 'open-route', 'skyline'),
  [OFF_THE_BEATEN_TRACK]: article('Off the Beaten Path Tour Info', 'city-tours', 'off-the-beaten-path', 'skyline'),
  [DAY_TRIP_AREA]: article('Day Trip to Area/Region Info', 'day-trips', 'day-trip-to-area', 'calendar'),
  [STL_SECRET_CORNERS]: article(
    'Skip the Line & Secret Corners Info',
    'attraction-tours',
    'skip-the-line-and-secret-corners',
    'eiffelTower',
  ),
};

/**
 * Gives a list of one article or none, so the caller can spread it without a check. Object.hasOwn
 * ignores inherited names: "constructor" finds nothing, where a plain lookup would return a
 * function. A Taste Trail itinerary of the food tier gets "general-food-tour" and then
 * "taste-trail-food-tour"; with a concept that isn't in the table it gets the first alone.
 */
const articleOf = (articles: Readonly<Record<string, ArticleLink>>, name: string) =>
  Object.hasOwn(articles, name) ? [articles[name]!] : [];

/** What to read before leading an itinerary: first of its tier, then of its concept. */
export const getItineraryArticles = ({ tier, concept }: Pick<Itinerary, 'tier' | 'concept'>) => [
  ...articleOf(TIER_ARTICLES, tier),
  ...articleOf(CONCEPT_ARTICLES, concept),
];
