/** Tiers of the tours that are designed centrally and led by many hosts. */
export const ItineraryTier = {
  FOOD: 'food',
  ATTRACTIONS: 'attractions',
  DAY_TRIPS: 'day-trips',
  CITY: 'city',
} as const;

/** What such a tour is about, by the name that hosts see. */
export const ItineraryConcept = {
  DAY_TRIP_FOOD: 'Day Trip Food & Drink',
  LAYOVER_CITY_WALK: 'Layover City walk',
  BREAKFAST: 'Breakfast tour',
  LAYOVER: 'Layover',
  FAST_FOOD: 'Fast Food',
  STL_COMBINATION: 'Skip the Line - Combination',
  TASTE_TRAIL: 'Taste Trail',
  YOUR_FOODIE_WAY: 'Your Foodie Way',
  /** Landmarks and secret corners. */
  LSC: 'LSC',
  EVENING_BITES: 'Evening Bites',
  OFF_THE_BEATEN_TRACK: 'Off the Beaten Track',
  FOOD_WITH_KIDS: 'Food with Kids',
  FOOD_CULTURE: 'Food & Culture',
  DAY_TRIP_AREA: 'Day Trip Area-Region',
  VIP_GOURMET_TOUR: 'VIP Gourmet Tour',
  BIKE_BITES: 'Bike & Bites',
  FIRST_STEPS: 'First Steps',
  TAVENDI_THREESIXTY: 'Tavendi 360',
  DAY_TRIP_OTHER_CITY: 'Day Trip Neighbouring City',
  STL_SECRET_CORNERS: 'Skip the Line + Secret Corners',
  OPEN_ROUTE: 'Open Route',
  STL_EXPRESS: 'Skip the Line Express',
  CITY_BY_BIKE: 'City by Bike',
  CITY_BY_NIGHT: 'City by Night',
  DAY_TRIP_ATTRACTION: 'Day Trip Attraction',
  STL_BY_NIGHT: 'Skip the Line by Night',
  CULTURE_OF_CITY: 'Culture of City',
  STL_FOR_EARLY_BIRDS: 'Skip the Line for Early Birds',
  HISTORY_OF_CITY: 'History of City',
  CROSS_CITY: 'Cross City (Traveling independently)',
  CITY_WITH_KIDS: 'City with Kids',
} as const;
