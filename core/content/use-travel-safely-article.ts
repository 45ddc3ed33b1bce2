import { useTranslation } from 'core/i18n/use-translation';
import { useLoad } from 'core/queries/use-load';
import type { TravelSafelyData } from 'core/records/content';
import { getArticleByUid } from './cms-service';

/** An article on safe travels, or what holds in one country. */
export function useTravelSafelyArticle(uid: string) {
  const { language } = useTranslation();
  return useLoad(['travel safely article', uid, language], () =>
    getArticleByUid<TravelSafelyData>(uid, language, 'travel_safely'),
  );
}
