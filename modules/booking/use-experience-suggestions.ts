import { SuggestionsApi } from 'core/api/experiences';
import { useTranslation } from 'core/i18n/use-translation';
import { useLoad } from 'core/queries/use-load';

/** What else guests of an experience liked. Asked for once. */
export function useExperienceSuggestions(experienceId?: string) {
  const { language } = useTranslation();
  return useLoad(['suggestions', experienceId, language], () => SuggestionsApi.getById(experienceId!, language), {
    staleTime: Infinity,
    enabled: !!experienceId,
  });
}
