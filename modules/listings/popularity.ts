/** How much guests ask for an itinerary, as the backend says it. */
export const RECOMMENDATION_POPULARITY = {
  VERY_HIGH: 'VeryHighPopularity',
  HIGH: 'HighPopularity',
  MEDIUM: 'MediumPopularity',
} as const;

const { VERY_HIGH, HIGH, MEDIUM } = RECOMMENDATION_POPULARITY;

const POPULARITY_LEVELS = {
  [VERY_HIGH]: { label: 'Very high', score: 5 },
  [HIGH]: { label: 'High', score: 4 },
  [MEDIUM]: { label: 'Medium', score: 3 },
};

/** A word that the program doesn't know counts as the highest. */
export const getPopularityLevel = (type?: string) =>
  POPULARITY_LEVELS[type as keyof typeof POPULARITY_LEVELS] ?? POPULARITY_LEVELS[VERY_HIGH];
