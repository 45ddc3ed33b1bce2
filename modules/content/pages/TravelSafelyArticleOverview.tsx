/*
 * Sets up the shared overview for documents of the article category, naming each entry by the
 * first line of meaning in its title field, not by its uid.
 */
import { lineOf } from 'core/content/rich-text';
import { useTranslation } from 'core/i18n/use-translation';
import { TravelSafelyOverview } from '../components/travel/TravelSafelyOverview';

/** All articles on travelling safely. */
export default function TravelSafelyArticleOverview() {
  const { t } = useTranslation();
  return (
    <TravelSafelyOverview
      category="article"
      headTitle="Article overview - Travel safely - Tavendi"
      title={t('TravelSafely.Articles.title')}
      nameOf={({ data }) => lineOf(data.title)}
    />
  );
}
