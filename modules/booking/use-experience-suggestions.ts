import { SuggestionsApi } from 'core/api/experiences';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';

const suggestions = question(SuggestionsApi.getById);

/** What else guests of an experience liked. Asked for once. */
export function useExperienceSuggestions(experienceId = '') {
  const { language } = useTranslation();
  return useLoad(suggestions(experienceId, language), { staleTime: Infinity, enabled: !!experienceId });
}
