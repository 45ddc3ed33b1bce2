import { useLoad } from 'core/queries/use-load';
import type { TravelSafelyData } from 'core/records/content';
import { getTravelSafelyArticles } from './cms-service';

const A_WHILE = 10 * 60_000;

/** The articles on travelling safely, or what holds in each country. */
export const useTravelSafelyArticles = (category: TravelSafelyData['category']) =>
  useLoad(
    ['travel safely', category],
    async () => {
      const answer = await getTravelSafelyArticles(category);
      if (!answer) throw new Error('The content service has no answer');
      return answer.results;
    },
    { staleTime: A_WHILE },
  );
