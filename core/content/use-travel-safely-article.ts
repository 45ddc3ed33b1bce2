/*
 * Loads one article of the type 'travel_safely': the hook takes the language from useTranslation
 * and passes it with the uid to the question, whose state useLoad hands to the component.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { TravelSafelyData } from 'core/records/content';
import { answerOrFailure, getArticleByUid } from './cms-service';

const travelSafelyArticle = question((uid: string, language: string) =>
  answerOrFailure(getArticleByUid<TravelSafelyData>(uid, language, 'travel_safely')),
);

/** An article on safe travels, or what holds in one country. */
export function useTravelSafelyArticle(uid: string) {
  const { language } = useTranslation();
  return useLoad(travelSafelyArticle(uid, language));
}
