/*
 * Loads the articles of one category: the question unwraps `results`, so callers get the bare
 * list, and the hook passes useLoad a stale time.
 */
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { TravelSafelyData } from 'core/records/content';
import { answerOrFailure, getTravelSafelyArticles } from './cms-service';

/**
 * In milliseconds: 10 * 60,000 = 600,000, ten minutes.
 */
const A_WHILE = 10 * 60_000;

const travelSafelyArticles = question(async (category: TravelSafelyData['category']) => {
  const { results } = await answerOrFailure(getTravelSafelyArticles(category));
  return results;
});

/** The articles on travelling safely, or what holds in each country. */
export const useTravelSafelyArticles = (category: TravelSafelyData['category']) =>
  useLoad(travelSafelyArticles(category), { staleTime: A_WHILE });
